import { jwtDecode } from 'jwt-decode';
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { secureStorage } from '@/device/secure-storage';

import { jsonStorage } from '../storage/persisted';

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

interface Session {
  accessToken: string | null;
  refreshToken: string | null;
  currentUserId: string | null;
}

interface AuthTokenStore extends Session {
  actions: {
    initializeSession: (pair: TokenPair) => { isSuccess: boolean };
    clearSession: () => void;
    updateAuthTokens: (pair: TokenPair) => void;
  };
}

const SIGNED_OUT: Session = { accessToken: null, refreshToken: null, currentUserId: null };

// Made without the factory: a reset of the other stores must not sign anybody out.
export const useAuthTokenStore = create<AuthTokenStore>()(
  persist(
    (set) => ({
      ...SIGNED_OUT,
      actions: {
        initializeSession: ({ accessToken, refreshToken }) => {
          try {
            const { sub } = jwtDecode(accessToken);
            if (sub === undefined) throw new Error('The access token names no user');
            set({ accessToken, refreshToken, currentUserId: sub });
            return { isSuccess: true };
          } catch {
            set(SIGNED_OUT);
            return { isSuccess: false };
          }
        },
        clearSession: () => set(SIGNED_OUT),
        updateAuthTokens: ({ accessToken, refreshToken }) => set({ accessToken, refreshToken }),
      },
    }),
    {
      name: 'auth-token-store',
      storage: jsonStorage(() => secureStorage),
      partialize: ({ accessToken, refreshToken, currentUserId }): Session => ({
        accessToken,
        refreshToken,
        currentUserId,
      }),
    },
  ),
);

export const useAccessToken = () => useAuthTokenStore((state) => state.accessToken);
export const useRefreshToken = () => useAuthTokenStore((state) => state.refreshToken);
export const useCurrentUserId = () => useAuthTokenStore((state) => state.currentUserId);
export const useAuthTokenActions = () => useAuthTokenStore((state) => state.actions);

/** A session that lacks one of its three parts is none. */
const isComplete = ({ accessToken, refreshToken, currentUserId }: Session) =>
  accessToken !== null && refreshToken !== null && currentUserId !== null;

export const useIsSignedIn = () => useAuthTokenStore(isComplete);
export const isSignedIn = () => isComplete(useAuthTokenStore.getState());

/** Remembers who is signed in now. The answer tells whether that person has signed out since. */
export function rememberUser() {
  const { currentUserId } = useAuthTokenStore.getState();
  return () => currentUserId !== null && useAuthTokenStore.getState().currentUserId !== currentUserId;
}
