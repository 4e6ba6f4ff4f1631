import { gunzipSync, gzipSync, strFromU8, strToU8 } from 'fflate';

/** Packs a text for a crash report: gzip, written in base64. */
export const compressData = (text: string) => btoa(strFromU8(gzipSync(strToU8(text)), true));

/** Unpacks the text of a crash report. */
export const decompressData = (packed: string) => strFromU8(gunzipSync(strToU8(atob(packed), true)));
