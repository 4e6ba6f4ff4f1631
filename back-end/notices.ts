/*
 * Seeds the notices and answers the newest one that a reader may see. The query searches the list
 * from its end, so new records must be appended. The notice it finds then passes through the
 * `ToastNotice` resolver, which completes its address.
 */
import type { Context } from './context';

interface NoticeRecord {
  id: number;
  type: string;
  title: string;
  content: string | null;
  /** A page of this server, or a whole address. */
  url: string | null;
  isPublished: boolean;
  /** Null for everybody. */
  communityGroupId: number | null;
}

export interface NoticeData {
  /** The newest last. */
  notices: NoticeRecord[];
}

export function seedNotices(): NoticeData {
  const maintenance = {
    type: 'NOTICE',
    title: '서비스 점검 안내',
    content: '일요일 새벽 3시부터 4시까지 점검해요.',
    url: '/pages/notice/output.html',
    communityGroupId: null,
  };
  return {
    notices: [
      { ...maintenance, id: 1, isPublished: true },
      {
        ...maintenance,
        id: 2,
        title: '지인 전용 공지',
        content: null,
        url: null,
        communityGroupId: 7,
        isPublished: true,
      },
      { ...maintenance, id: 3, title: '미발행 공지', url: 'bramvelt://community', isPublished: false },
    ],
  };
}

interface NoticeArguments {
  communityGroupId?: number | null;
  isPublished?: boolean | null;
}

export const notices = {
  Query: {
    // A missing or null `isPublished` counts as true. With the seeds and no group, 3 is
    // unpublished and 2 belongs to group 7, so 1 is answered.
    getLatestToastNotice: (
      _: unknown,
      { communityGroupId, isPublished }: NoticeArguments,
      { store }: Context,
    ) =>
      store.data.notices.findLast(
        (notice) =>
          notice.isPublished === (isPublished ?? true) &&
          (notice.communityGroupId === null || notice.communityGroupId === communityGroupId),
      ),
  },
  ToastNotice: {
    // Only a path gets `publicUrl` in front; an address with its own scheme and null pass
    // unchanged.
    url: ({ url }: NoticeRecord, _: unknown, { publicUrl }: Context) =>
      url?.startsWith('/') ? publicUrl + url : url,
  },
};
