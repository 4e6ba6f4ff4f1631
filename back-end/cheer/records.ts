import type { LikeRecord } from '../community/records';
import type { Input } from '../input';

export interface CelebrityRecord {
  id: number;
  categoryId: number;
  name: string;
  englishName: string;
  groupName: string | null;
  /** Named as under the pictures' address. */
  picture: string;
  birthDate: string;
  soldierType: string | null;
  startDate: string | null;
  endDate: string;
  /** Most messages of the seeded celebrities were never stored: the counts stand for themselves. */
  totalCount: number;
  /** The day's messages, with the midnight in Korea that began that day. */
  dailyCount: number;
  countedDay: string;
}

export interface CheerMessageRecord {
  id: number;
  userId: number;
  /** Null for the first message to a celebrity who has only been requested. */
  celebrityId: number | null;
  requestId: number | null;
  status: 'ACTIVE' | 'DELETED_BY_ADMIN' | 'BLIND_PERMANENT' | 'BLIND_TEMPORARY';
  title: string | null;
  content: string;
  /** The true time. The API tells another one. */
  createdAt: string;
  likeCount: number;
}

export interface CelebrityRequestRecord extends Input<'CreateCelebrityRegistrationRequestInput'> {
  id: number;
  userId: number;
}

export interface CheerData {
  celebrities: CelebrityRecord[];
  cheerMessages: CheerMessageRecord[];
  cheerMessageLikes: LikeRecord[];
  /** How often each fan has written to a celebrity. */
  fans: { celebrityId: number; userId: number; count: number }[];
  /** In the order of each user's list. */
  favorites: { userId: number; celebrityId: number }[];
  celebrityRequests: CelebrityRequestRecord[];
}
