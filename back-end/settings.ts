/*
 * Looks up remote configuration by key in the store, supplies its first values, and gives
 * signed-in users an address to upload to. That address leads to the server's `PUT uploads` route.
 */
import { requireUser, type Context } from './context';
import { issueUpload } from './uploads';

export interface SettingData {
  remoteConfig: { key: string; value: string }[];
}

export function seedSettings(): SettingData {
  const pages = [
    { id: 'sample', title: '샘플 페이지' },
    { id: 'sample-2', title: '샘플 페이지 2' },
  ];
  return {
    remoteConfig: [
      { key: 'test_content_viewer_page_ids', value: JSON.stringify(pages) },
      { key: 'feature_delivery', value: 'true' },
      { key: 'feature_letter', value: 'true' },
    ],
  };
}

export const settings = {
  Query: {
    // Values are text, even lists and switches, so the reader parses them. An unknown key gives
    // undefined.
    remoteConfig: (_: unknown, { key }: { key: string }, { store }: Context) =>
      store.data.remoteConfig.find((entry) => entry.key === key)?.value,

    getPresignedUrl(_: unknown, __: unknown, context: Context) {
      // Called for its check alone, before an upload is issued.
      requireUser(context);
      const { key, secret } = issueUpload(context.store);
      return { key, presignedUrl: `${context.publicUrl}/uploads/${key}?secret=${secret}` };
    },
  },
};
