/*
 * Holds the state of the soldier list screen and derives the rows it shows. The server's data
 * gives the stored rows, while separate stores keep the mode, the soldiers marked or confirmed for
 * deletion, and the representative being chosen. `SoldierListProvider` puts these together, so
 * unsaved changes show without touching the stored rows. Each hook needs its provider above it.
 */
import { type PropsWithChildren, useState } from 'react';

import type { ResultOf } from '@/frame/data/graphql';
import { createProvidedContext, createProvidedStore } from '@/frame/storage/provided';
import { useTimeOfRefresh } from '@/frame/clock/day-refresh';

import {
  type getSoldierListPageQuery,
  type SoldierListRow,
  toDisplayedList,
  toSoldierList,
  toUser,
} from './rows';

interface ModeStore {
  mode: 'default' | 'delete' | 'change';
  actions: { setMode: (mode: ModeStore['mode']) => void };
}

const modeStore = createProvidedStore<ModeStore>('Missing ModeStoreProvider', () => (set) => ({
  mode: 'default',
  actions: { setMode: (mode) => set({ mode }) },
}));
export const ModeStoreProvider = modeStore.Provider;
export const useMode = () => modeStore.useSelect((state) => state.mode);
export const useModeStoreActions = () => modeStore.useSelect((state) => state.actions);

interface DataContextValue {
  soldierList: SoldierListRow[];
  user: ReturnType<typeof toUser>;
}

const [DataContext, useDataContext] = createProvidedContext<DataContextValue>('Missing DataContextProvider');
export { useDataContext };

export function DataProvider({
  rawData,
  children,
}: PropsWithChildren<{ rawData: ResultOf<typeof getSoldierListPageQuery> }>) {
  // A promotion comes over midnight.
  const now = useTimeOfRefresh();
  // The time goes into the rows, so a refresh of the day works out each `clsCode` again even when
  // the server's data is the same.
  return (
    <DataContext value={{ soldierList: toSoldierList(rawData, now), user: toUser(rawData) }}>
      {children}
    </DataContext>
  );
}

/**
 * A soldier's id passes from marked to leaving on `confirm`, and out of leaving on `release`.
 * Keeping two sets lets a second deletion start, or be cancelled, while an earlier one is still
 * waiting to be sent.
 */
interface DeletedSoldierStore {
  /** Marked in the delete mode that is under way. */
  markedIds: ReadonlySet<number>;
  /** Confirmed, but neither deleted nor brought back yet. */
  leavingIds: ReadonlySet<number>;
  actions: {
    deleteSoldier: (id: number) => void;
    /** Takes the marks back. What has been confirmed stays hidden. */
    reset: () => void;
    /** Ends the marking and answers its soldiers, in the order in which they were marked. */
    confirm: () => number[];
    /** Forgets confirmed soldiers: they are gone for good, or show again. */
    release: (ids: readonly number[]) => void;
  };
}

const deletedSoldierStore = createProvidedStore<DeletedSoldierStore>(
  'Missing DeletedSoldierProvider',
  () => (set, get) => ({
    markedIds: new Set(),
    leavingIds: new Set(),
    actions: {
      // Makes a new set, since a changed one with the same identity would not be noticed by
      // readers that compare references. Marking a soldier twice has no further effect.
      deleteSoldier: (id) => set(({ markedIds }) => ({ markedIds: new Set([...markedIds, id]) })),
      reset: () => set({ markedIds: new Set() }),
      // The marks are read before they are cleared, so the caller still gets them. With 3 and 1
      // marked and 2 leaving, it answers 3, 1 and leaves 2, 3, 1 in `leavingIds`.
      confirm: () => {
        const { markedIds, leavingIds } = get();
        set({ markedIds: new Set(), leavingIds: new Set([...leavingIds, ...markedIds]) });
        return [...markedIds];
      },
      // Takes out the given ids alone, so other deletions under way stay hidden: with 1 and 3
      // leaving, releasing 1 leaves 3.
      release: (ids) =>
        set(({ leavingIds }) => ({ leavingIds: new Set([...leavingIds].filter((id) => !ids.includes(id))) })),
    },
  }),
);
export const DeletedSoldierStoreProvider = deletedSoldierStore.Provider;
/**
 * Leaves out confirmed soldiers, so it turns false as soon as the marks are confirmed.
 */
export const useHasMarkedSoldiers = () =>
  deletedSoldierStore.useSelect(({ markedIds }) => markedIds.size > 0);
export const useDeletedSoldierStoreActions = () => deletedSoldierStore.useSelect((state) => state.actions);

/** All soldiers that the list leaves out. */
export function useDeletedSoldierIds(): ReadonlySet<number> {
  // Each selector answers a set kept in the store, which stays the same object until it changes.
  // The union is built outside them, because it is a new object each time.
  const markedIds = deletedSoldierStore.useSelect((state) => state.markedIds);
  const leavingIds = deletedSoldierStore.useSelect((state) => state.leavingIds);
  return new Set([...leavingIds, ...markedIds]);
}

interface RepresentativeSoldierStore {
  representativeSoldierId: number | null;
  /** Whether it is another than the stored one. */
  isChanged: boolean;
  actions: { changeRepresentativeSoldier: (id: number) => void; reset: () => void };
}

const [RepresentativeSoldierContext, useRepresentativeSoldierStore] =
  createProvidedContext<RepresentativeSoldierStore>('Missing RepresentativeSoldierProvider');

/** Holds the choice of the change mode. It starts anew whenever the stored representative changes. */
export function RepresentativeSoldierStoreProvider({ children }: PropsWithChildren) {
  const { soldierList } = useDataContext();
  // Null when no row is the representative, which includes users whose type cannot have one.
  const storedId = soldierList.find(({ relationType }) => relationType === 'representative')?.id ?? null;
  // The choice is kept together with the stored id it was made against, which is how an outdated
  // choice is recognised.
  const [choice, setChoice] = useState({ storedId, id: storedId });
  // Setting state while rendering makes React render this component again before its children, so
  // they do not see the outdated choice. The condition ends the loop. With 1 stored and 5 chosen,
  // saving makes 5 the stored id, and the choice becomes 5 against 5, which is unchanged.
  if (choice.storedId !== storedId) setChoice({ storedId, id: storedId });
  const value = {
    representativeSoldierId: choice.id,
    isChanged: choice.id !== storedId,
    actions: {
      changeRepresentativeSoldier: (id: number) => setChoice({ storedId, id }),
      // Goes back to the stored representative, so `isChanged` turns false.
      reset: () => setChoice({ storedId, id: storedId }),
    },
  };
  return <RepresentativeSoldierContext value={value}>{children}</RepresentativeSoldierContext>;
}

export const useRepresentativeSoldierId = () => useRepresentativeSoldierStore().representativeSoldierId;
export const useIsRepresentativeChanged = () => useRepresentativeSoldierStore().isChanged;
export const useRepresentativeSoldierStoreActions = () => useRepresentativeSoldierStore().actions;

const [SoldierListContext, useSoldierListContext] = createProvidedContext<SoldierListRow[]>(
  'Missing SoldierListContextProvider',
);
export { useSoldierListContext };

/** Gives the rows that the screen shows. Soldiers marked for deletion count nowhere. */
export function SoldierListProvider({ children }: PropsWithChildren) {
  const { soldierList } = useDataContext();
  const deletedSoldierIds = useDeletedSoldierIds();
  const representativeSoldierId = useRepresentativeSoldierId();
  // With rows 1, 2, 3, soldier 1 marked and 3 chosen, the screen gets 3, 2.
  const rows = toDisplayedList(soldierList, { deletedSoldierIds, representativeSoldierId });
  return <SoldierListContext value={rows}>{children}</SoldierListContext>;
}
