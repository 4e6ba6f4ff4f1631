/*
 * Keeps one unfinished request in the device's storage, as the form's values or null. Dates are
 * stored as text and become `Date` objects again when read.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { deviceStorage } from '@/frame/storage/persisted';

import type { RequestCelebrityFormValues } from './request-celebrity-form-schema';

interface TemporaryRequestCelebrityStore {
  temporaryRequestCelebrity: RequestCelebrityFormValues | null;
  actions: {
    update: (values: RequestCelebrityFormValues) => void;
    reset: () => void;
  };
}

/**
 * Matches the text JSON makes of a date, such as 2025-02-28T15:00:00.000Z. The anchors leave a
 * longer text that merely contains one alone.
 */
const WRITTEN_DATE = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}\.\d{3}Z$/;

/** The device's one unfinished request. A reset of the stores leaves it, and so does signing out. */
export const temporaryRequestCelebrityStore = create<TemporaryRequestCelebrityStore>()(
  persist(
    (set) => ({
      temporaryRequestCelebrity: null,
      actions: {
        update: (temporaryRequestCelebrity) => set({ temporaryRequestCelebrity }),
        reset: () => set({ temporaryRequestCelebrity: null }),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.cheer.temporaryRequestCelebrity,
      storage: deviceStorage({
        reviver: (_, value) =>
          typeof value === 'string' && WRITTEN_DATE.test(value) ? new Date(value) : value,
      }),
      // Writes the draft alone. Functions cannot be stored as JSON, so the actions come from the
      // initial state at every start.
      partialize: ({ temporaryRequestCelebrity }) => ({ temporaryRequestCelebrity }),
    },
  ),
);

export const useTemporaryRequestCelebrity = () =>
  temporaryRequestCelebrityStore((state) => state.temporaryRequestCelebrity);
export const useTemporaryRequestCelebrityActions = () =>
  temporaryRequestCelebrityStore((state) => state.actions);
