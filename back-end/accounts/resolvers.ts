/*
 * Answers the GraphQL queries and mutations about accounts, from sign-in to deletion. The
 * mutations find the asking user through the context and change the store's records in place.
 * `loginV2` and `authenticateV2` also put their session on the context, because the `User` fields
 * are resolved afterwards and compare its user id with the record's to decide what to show. What
 * the asker may not see comes back as null and not as an error. `newUser` and `setUserType` also
 * build the seeded accounts.
 */
import type { GraphQLResolveInfo } from 'graphql';

import { UserType } from '../../src/soldiers/records/user-type';
import { now } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { invalidInput, notFound, refusal } from '../refusals';
import type { SoldierRecord } from '../soldiers/records';
import { nextId } from '../store';
import { refuseProhibitedWords } from '../words';

import type { UserRecord } from './records';

/**
 * No user type leads to groups 0 and 6.
 */
const COMMUNITY_GROUPS = new Map([
  [0, '라운지'],
  [1, '병사'],
  [2, '곰신'],
  [3, '가족'],
  [4, '직업군인'],
  [5, '연예인 팬 (한국어)'],
  [6, '연예인 팬 (글로벌)'],
  [7, '지인'],
]);
/**
 * From user type to community group. The numbers part ways after 3: type 4 goes to group 5, and
 * types 5 and 6 share group 4.
 */
const GROUP_OF_USER_TYPE = new Map([
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 5],
  [5, 4],
  [6, 4],
  [7, 7],
]);

/**
 * Latin letters, digits, single Hangul letters and whole syllables. Spaces and punctuation fail,
 * even inside a name.
 */
const NAME_PATTERN = /^[A-Za-z0-9\u3131-\u3163가-힣]{1,16}$/;
const RESERVED_NAMES = ['운영자', '탈퇴한유저', '익명의유저'];
/**
 * In milliseconds: 2,592,000,000.
 */
const NAME_CHANGE_PAUSE = 30 * 24 * 60 * 60 * 1000;

export function communityGroup(id: number) {
  return { id, name: COMMUNITY_GROUPS.get(id) };
}

/**
 * Only builds the record, and the caller adds it to the users. The type and group stay null until
 * `setUserType` fills both.
 */
export function newUser(id: number, email: string, authProvider: UserRecord['authProvider']): UserRecord {
  return {
    id,
    email,
    authProvider,
    userType: null,
    communityGroupId: null,
    userName: null,
    userNameChangedAt: null,
    nickname: null,
    nicknameChangedAt: null,
    createdAt: now().toISOString(),
    suspensionEndDate: null,
    adminSuspensionLog: null,
    representativeSoldierId: null,
    foodUnitCode: null,
    isDeleted: false,
  };
}

/**
 * Keeps the type and its group in step, and throws before it writes either. It returns the same
 * object, so type 6 leaves `communityGroupId` at 4 on the record passed in.
 */
export function setUserType(user: UserRecord, userType: number): UserRecord {
  const communityGroupId = GROUP_OF_USER_TYPE.get(userType);
  if (communityGroupId === undefined) throw invalidInput('A user type is a number from 1 to 7.');
  return Object.assign(user, { userType, communityGroupId });
}

function setName(user: UserRecord, field: 'userName' | 'nickname', value: string, users: UserRecord[]) {
  const name = value.trim();
  // Comes before all the checks, so a form that sends the unchanged name along neither fails nor
  // starts a new 30-day wait.
  if (name === user[field]) return;
  if (!NAME_PATTERN.test(name)) throw invalidInput('A name has 1 to 16 letters or digits.');
  refuseProhibitedWords([name]);
  refuseProhibitedWords([name], RESERVED_NAMES);
  const changedAt = user[`${field}ChangedAt`];
  // Null means that the name was never changed here, so the first change is free. After a change
  // three days ago, 27 more days must pass.
  if (changedAt !== null && now().getTime() - Date.parse(changedAt) < NAME_CHANGE_PAUSE) {
    throw refusal('CHANGE_NICKNAME_ONCE_A_MONTH_ERROR', 'A name can be changed once in 30 days.');
  }
  // Only user names are unique; nicknames may repeat. The user's own stored name can't match,
  // since an unchanged one has returned above.
  if (field === 'userName' && users.some(({ userName }) => userName === name)) {
    throw refusal('USER_NAME_ALREADY_EXISTS_ERROR', 'The name is taken.');
  }
  user[field] = name;
  user[`${field}ChangedAt`] = now().toISOString();
}

/** A field that users see of themselves, and of others only under records of these types. */
function ownOr<Field extends keyof UserRecord>(field: Field, ...places: string[]) {
  // Without any places, only the owner sees the field. Without a session the left side compares
  // with undefined, which equals no id.
  return (user: UserRecord, _: unknown, { session }: Context, info: GraphQLResolveInfo) =>
    user.id === session?.userId || isUnder(places, info) ? user[field] : null;
}

/**
 * `path` is the field itself and `path.prev` the one that led to the user. For a post's author
 * that is a field of `Post`, so its `typename` matches. Users in a list have an index there,
 * without a type name, and match nothing.
 */
const isUnder = (types: string[], { path }: GraphQLResolveInfo) => types.includes(path.prev?.typename ?? '');

/** What whoever writes to people in service learns of them. The rest is left empty. */
const shownToWriters = ({ id, soldierType, startDate }: SoldierRecord): SoldierRecord => ({
  id,
  soldierType,
  startDate,
  name: '',
  soldierKind: '',
  endDate: null,
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
  customedCls: null,
  themeId: '',
  profileImageUrl: null,
  profileProductId: null,
});

export const accounts = {
  Query: {
    // Without a token the answer is null. With an expired one `requireUser` has to refuse, so that
    // the app learns to renew instead of taking itself for signed out.
    user: (_: unknown, __: unknown, context: Context) =>
      context.session || context.isTokenExpired ? requireUser(context) : null,
  },

  Mutation: {
    async loginV2(_: unknown, { data }: { data: Input<'SignupInput'> }, context: Context) {
      // Throws for a bad token, before any account is looked up or made.
      const email = await context.checkIdentity(data.authProvider, data.token);
      const { users } = context.store.data;
      // A deleted account is passed over, so signing in with its address makes a new one.
      let user = users.find((other) => other.email === email && !other.isDeleted);
      // An address belongs to the provider that it first came with: a GOOGLE sign-in can't open an
      // account made with APPLE.
      if (user && user.authProvider !== data.authProvider) {
        throw refusal('EMAIL_ALREADY_SIGNUP_ERROR', 'The e-mail address belongs to another kind of account.');
      }
      if (!user) {
        user = newUser(nextId(users), email, data.authProvider);
        users.push(user);
      }
      // The session is split off because only the two tokens belong in the answer.
      const { session, ...pair } = await context.tokens.signIn(user.id);
      // The answer's user is the one who asks now, so private fields show.
      context.session = session;
      return { ...pair, user };
    },

    async authenticateV2(_: unknown, { data }: { data: Input<'LoginInput'> }, context: Context) {
      const { session, ...pair } = await context.tokens.renew(data);
      // Must come before `requireUser`: the request may have arrived with an expired access token,
      // and would otherwise be refused as such.
      Object.assign(context, { session, isTokenExpired: false });
      return { ...pair, user: requireUser(context) };
    },

    // An expired access token will do here: leaving a session open because it is old helps nobody.
    logout(_: unknown, __: unknown, context: Context) {
      const { data } = context.store;
      const user = data.users.find(({ id }) => id === context.session?.userId);
      // Reached without a session or its user, when `requireUser` gives the fitting refusal.
      if (!user) return requireUser(context);
      // Removes this session alone, so the user's other devices stay signed in.
      data.sessions = data.sessions.filter(({ id }) => id !== context.session?.id);
      return user;
    },

    updateInitialUser(_: unknown, { userType }: { userType: number }, context: Context) {
      const user = requireUser(context);
      // The same choice sent again succeeds: its first answer may have been lost.
      if (user.userType !== null && user.userType !== userType) {
        throw refusal('USER_TYPE_ALREADY_CHOSEN_ERROR', 'The user type has been chosen already.');
      }
      return setUserType(user, userType);
    },

    updateUserType(_: unknown, { userType }: { userType: number }, context: Context) {
      // Unlike `updateInitialUser`, this replaces a type already chosen, and the community group
      // moves with it.
      const user = requireUser(context);
      if (!context.isCompanyEmail(user.email ?? '')) {
        throw refusal('NOT_AUTHENTICATED_ERROR', 'Only staff can change their user type.');
      }
      return setUserType(user, userType);
    },

    updateUser(_: unknown, { data }: { data: Input<'UpdateUserInput'> }, context: Context) {
      const user = requireUser(context);
      // The same answer whether or not the other id exists.
      if (data.id !== user.id) throw notFound('User');
      // Works on a copy, so that a refused nickname doesn't leave the new user name behind. Both
      // are written together at the end.
      const changed = { ...user };
      // Null and a missing value both leave the name alone, so a name can't be cleared this way.
      if (data.userName != null) setName(changed, 'userName', data.userName, context.store.data.users);
      if (data.nickname != null) setName(changed, 'nickname', data.nickname, context.store.data.users);
      return Object.assign(user, changed);
    },

    updateFcmToken(_: unknown, { fcmToken }: { fcmToken?: string | null }, context: Context) {
      const user = requireUser(context);
      for (const session of context.store.data.sessions) {
        // Belongs to the asking device only. Leaving out the token clears it.
        if (session.id === context.session?.id) session.pushToken = fcmToken ?? null;
      }
      return user;
    },

    // Sessions stay, so that another device learns at its next renewal that the account is gone.
    deleteUser(_: unknown, __: unknown, context: Context) {
      const user = requireUser(context);
      const { sessions, userSoldiers, madeRecords } = context.store.data;
      // What the user made goes for good, while the links to soldiers below are only marked. The
      // soldiers themselves stay, since others may have them too.
      context.store.data.madeRecords = madeRecords.filter(({ userId }) => userId !== user.id);
      // The sessions outlive the account, so their push tokens have to go separately.
      for (const session of sessions) if (session.userId === user.id) session.pushToken = null;
      for (const link of userSoldiers) if (link.userId === user.id) link.isDeleted = true;
      // The record keeps its id and is only emptied. Clearing the address and user name frees both
      // for a new account.
      return Object.assign(user, {
        email: null,
        userName: null,
        nickname: null,
        representativeSoldierId: null,
        foodUnitCode: null,
        isDeleted: true,
      });
    },
  },

  User: {
    // Each name belongs to one place, so that nobody is known in one by the name of the other.
    nickname: ownOr('nickname', 'Post', 'Reply'),
    userName: ownOr('userName', 'CelebrityCheerMessage'),
    email: ownOr('email'),
    authProvider: ownOr('authProvider'),
    suspensionEndDate: ownOr('suspensionEndDate'),
    adminSuspensionLog: ownOr('adminSuspensionLog'),
    foodUnitCode: ownOr('foodUnitCode'),
    communityGroup: ({ communityGroupId: id }: UserRecord) => (id === null ? null : communityGroup(id)),
    representativeSoldier(
      user: UserRecord,
      _: unknown,
      { store, session }: Context,
      info: GraphQLResolveInfo,
    ) {
      const soldier = store.data.soldiers.find(({ id }) => id === user.representativeSoldierId);
      // Owners get the whole record. Everyone else falls through to the shortened one, and only
      // under a `Mailbox`.
      if (user.id === session?.userId) return soldier;
      // The soldier of those who don't serve is somebody else.
      const isServing = user.userType !== null && UserType.isMilitary(user.userType);
      return soldier && isServing && isUnder(['Mailbox'], info) ? shownToWriters(soldier) : null;
    },
    // Works one way only: whether the asker has blocked this user, not the reverse.
    isBlocked: (user: UserRecord, _: unknown, { store, session }: Context) =>
      store.data.blocks.some(
        ({ userId, blockedUserId }) => userId === session?.userId && blockedUserId === user.id,
      ),
  },
};
