/*
 * Answers each address as it came; no copy is made here.
 */
import type * as phone from './readable-file';

export const getReadableFile: typeof phone.getReadableFile = async (uri) => uri;
