import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

export interface UserRecord {
  id: number;
  email: string | null;
  authProvider: 'GOOGLE' | 'APPLE';
  userType: number | null;
  communityGroupId: number | null;
  userName: string | null;
  userNameChangedAt: string | null;
  nickname: string | null;
  nicknameChangedAt: string | null;
  createdAt: string;
  suspensionEndDate: string | null;
  adminSuspensionLog: { reasonType: string } | null;
  representativeSoldierId: number | null;
  foodUnitCode: string | null;
  isDeleted: boolean;
}

/** One signed-in device. */
export interface SessionRecord {
  id: string;
  userId: number;
  /** Access tokens of an earlier series count as expired. */
  accessSeries: number;
  /** Several can be good at once, since two renewals can cross. */
  refreshTokens: { hash: string; expiresAt: string }[];
  pushToken: string | null;
}

export interface SoldierRecord {
  id: number;
  name: string;
  soldierKind: string;
  soldierType: string;
  startDate: string;
  endDate: string | null;
  clsPromotionDates0: string | null;
  clsPromotionDates1: string | null;
  clsPromotionDates2: string | null;
  customedCls: number | null;
  themeId: string;
  profileImageUrl: string | null;
  profileProductId: number | null;
  isDeleted: boolean;
}

/** A user's link to a soldier. Its ids are a series of their own. */
export interface UserSoldierRecord {
  id: number;
  userId: number;
  soldierId: number;
  order: number | null;
  hidePercentage: boolean;
  isCongratsNotificationOn: boolean;
  previewPropertyTypes: string[];
}

/** Pictures are named by their file in `pictures/`. */
export interface ProfileProductRecord {
  id: number;
  name: string;
  enName: string;
  price: number;
  status: string | null;
  isExpired: boolean;
  picture: string;
}

export interface BenefitRecord {
  id: number;
  title: string;
  subtitle: string | null;
  type: 'NORMAL' | 'BASIC' | 'PREMIUM';
  clickAction: 'IN_APP_BROWSER' | 'DETAIL';
  url: string;
  createdAt: string;
  startDate: string;
  endDate: string;
  picture: string;
  categoryId: number;
}

/** A granted leave. */
export interface UserVacationRecord {
  id: number;
  userId: number;
  name: string;
  type: string;
  totalAmount: number;
  receivedDate: string;
  expiryDate: string | null;
  isDeleted: boolean;
}

/** A leave trip. It lasts as long as the days that it draws. */
export interface UserScheduleRecord {
  id: number;
  userId: number;
  name: string;
  startDate: string;
  isDeleted: boolean;
}

export interface UserVacationUsageRecord {
  id: number;
  userScheduleId: number;
  userVacationId: number;
  amount: number;
}

export interface UploadRecord {
  key: string;
  /** Stands in the presigned address, so that knowing an image's key isn't enough to write it. */
  secret: string;
  /** Media type of the stored image; null until it has arrived. */
  type: string | null;
}

export interface Data {
  tokenSecret: string;
  remoteConfig: { key: string; value: string }[];
  uploads: UploadRecord[];
  users: UserRecord[];
  sessions: SessionRecord[];
  blocks: { userId: number; blockedUserId: number }[];
  soldiers: SoldierRecord[];
  userSoldiers: UserSoldierRecord[];
  profileProducts: ProfileProductRecord[];
  profilePurchases: { userId: number; profileProductId: number }[];
  userVacations: UserVacationRecord[];
  userSchedules: UserScheduleRecord[];
  userVacationUsages: UserVacationUsageRecord[];
  benefitCategories: { id: number; name: string }[];
  benefits: BenefitRecord[];
}

export interface Store {
  data: Data;
  /** Resolves when everything that has changed so far is on the disk. */
  save(): Promise<void>;
  reset(): void;
}

export async function openStore(file: string, makeData: () => Data): Promise<Store> {
  let writtenText = '';
  let writing = Promise.resolve();

  async function write(text: string) {
    await mkdir(dirname(file), { recursive: true });
    // A crash while writing must not damage the file in use.
    await writeFile(`${file}.new`, text, { mode: 0o600 });
    await rename(`${file}.new`, file);
  }

  const store: Store = {
    data: await read(file, makeData),
    save() {
      const text = JSON.stringify(store.data);
      if (text !== writtenText) {
        writtenText = text;
        writing = writing
          .catch(() => undefined)
          .then(() => write(text))
          .catch((error: unknown) => {
            writtenText = '';
            throw error;
          });
      }
      return writing;
    },
    reset() {
      store.data = makeData();
    },
  };
  return store;
}

async function read(file: string, makeData: () => Data): Promise<Data> {
  let text: string;
  try {
    text = await readFile(file, 'utf8');
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'ENOENT') return makeData();
    throw error;
  }
  try {
    // Tables that are newer than the file start with their seeds.
    return { ...makeData(), ...(JSON.parse(text) as Partial<Data>) };
  } catch {
    throw new Error(`The data file ${file} can't be read. Delete it to start with fresh data.`);
  }
}

export function nextId(records: { id: number }[]): number {
  return records.reduce((highest, { id }) => Math.max(highest, id), 0) + 1;
}
