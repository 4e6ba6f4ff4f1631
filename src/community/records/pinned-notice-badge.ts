import type { introspection } from '@/frame/data/graphql-env';

export type PinnedNoticeBadgeTypeEnum = introspection['types']['PinnedNoticeBadgeTypeEnum']['enumValues'];

export const PinnedNoticeBadgeTypeLabelMap: Record<PinnedNoticeBadgeTypeEnum, string> = {
  EVENT: '이벤트',
  NOTICE: '공지',
  INFO: '안내',
};

/** A notice without a type is a plain one. */
export const pinnedNoticeLabel = (badgeType: PinnedNoticeBadgeTypeEnum | null) =>
  PinnedNoticeBadgeTypeLabelMap[badgeType ?? 'NOTICE'];
