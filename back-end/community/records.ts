import type { Input } from '../input';

type Status = 'ACTIVE' | 'DELETED_BY_USER' | 'DELETED_BY_ADMIN';

export interface PostRecord {
  id: number;
  writerId: number;
  status: Status;
  /** Also tells the board. */
  categoryId: number;
  title: string;
  contents: string;
  /** Named as under the images' address. */
  images: { picture: string; caption: string | null }[];
  tagIds: number[];
  createdAt: string;
  /** Most likes and views of the seeded posts are from nobody in particular. */
  likeCount: number;
  viewCount: number;
  showComment: boolean;
  notice: NoticeFields | null;
}

export interface NoticeFields {
  badgeType: 'EVENT' | 'NOTICE' | 'INFO' | null;
  /** Null for a notice that stands in its category only. */
  pinType: 'LINE' | 'FULL' | null;
  thumbnail: string | null;
  eventStartDate: string | null;
  eventEndDate: string | null;
}

export interface ReplyRecord {
  id: number;
  postId: number;
  /** Null for a reply to the post itself. */
  parentReplyId: number | null;
  writerId: number;
  status: Status;
  contents: string;
  createdAt: string;
  likeCount: number;
}

export interface LikeRecord {
  userId: number;
  itemId: number;
}

export interface NotificationRecord {
  id: number;
  userId: number;
  type: Input<'NotificationType'>;
  title: string;
  contents: string;
  createdAt: string;
  postId: number | null;
  replyId: number | null;
  /** The reply whose text it holds. */
  quotedReplyId: number | null;
}

export interface PushSettingRecord {
  userId: number;
  hot: boolean;
  replyOnPost: boolean;
  reReplyOnReply: boolean;
}

export interface ReportRecord extends Input<'ReportInput'> {
  id: number;
  userId: number;
}

export interface CommunityData {
  posts: PostRecord[];
  /** Accounts whose boards hold nothing but each other's posts, so that these stay the same. */
  apartUserIds: number[];
  /** Posts that stand before the hot ones, in this order. */
  pickedPostIds: number[];
  postLikes: LikeRecord[];
  postViews: { userId: number; postId: number }[];
  replies: ReplyRecord[];
  replyLikes: LikeRecord[];
  notifications: NotificationRecord[];
  pushSettings: PushSettingRecord[];
  reports: ReportRecord[];
}
