/*
 * Builds the stored state of a signed-in device without going through the app's own sign-in. It
 * signs in at the back-end of the run, then returns the tokens as session storage and a cache of
 * made-up soldiers as fast storage. openInTurn merges both into the opening, and they are written
 * before the app's page loads.
 */
import type { BackEnd } from '../../../journeys/support/back-end';

import type { Opening } from './open';

const LOGIN = `mutation ($token: String!) {
  loginV2(data: { authProvider: GOOGLE, token: $token }) {
    accessToken
    refreshToken
    user {
      __typename id userName nickname suspensionEndDate email userType authProvider createdAt
    }
  }
}`;

interface Login {
  accessToken: string;
  refreshToken: string;
  user: { id: number };
}

const soldier = (id: number) => ({
  __typename: 'SoldierV2',
  id,
  name: `김철수 ${id}`,
  soldierKind: 'ARMY',
  soldierType: 'ARMY',
  startDate: '2025-03-04',
  endDate: '2026-09-03',
  clsPromotionDates0: '2025-06-01',
  clsPromotionDates1: '2025-12-01',
  clsPromotionDates2: '2026-06-01',
  customedCls: null,
  themeId: 'MAIN',
  profileImageUrl: `http://back-end.test/images/${id}`,
});

/** What the device keeps after somebody has signed in and looked at this many soldiers. */
export const signedIn =
  (objects: number) =>
  async (backEnd: BackEnd): Promise<Partial<Opening>> => {
    const response = await fetch(`${backEnd.address}/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ query: LOGIN, variables: { token: 'dev:soldier@example.com' } }),
    });
    const { data } = (await response.json()) as { data: { loginV2: Login } };
    const { accessToken, refreshToken, user } = data.loginV2;
    // The same id, as text, goes into the token store and the cache, so both name one user.
    const state = { accessToken, refreshToken, currentUserId: String(user.id) };
    // Keys join type and id: two objects give SoldierV2:0 and SoldierV2:1. With zero, the cache
    // holds the user alone.
    const soldiers = Array.from({ length: objects }, (_, index) => [`SoldierV2:${index}`, soldier(index)]);
    const cache = {
      [`User:${user.id}`]: { ...user, communityGroup: null, representativeSoldier: null },
      ...Object.fromEntries(soldiers),
    };
    return {
      sessionStorage: { 'auth-token-store': JSON.stringify({ state, version: 0 }) },
      fastStorage: { 'graphql-cache': JSON.stringify({ userId: state.currentUserId, data: cache }) },
    };
  };
