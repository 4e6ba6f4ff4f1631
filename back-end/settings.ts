import { requireUser, type Context } from './context';
import { issueUpload } from './uploads';

export interface SettingData {
  remoteConfig: { key: string; value: string }[];
}

export const settings = {
  Query: {
    remoteConfig: (_: unknown, { key }: { key: string }, { store }: Context) =>
      store.data.remoteConfig.find((entry) => entry.key === key)?.value,

    getPresignedUrl(_: unknown, __: unknown, context: Context) {
      requireUser(context);
      const { key, secret } = issueUpload(context.store);
      return { key, presignedUrl: `${context.publicUrl}/uploads/${key}?secret=${secret}` };
    },
  },
};
