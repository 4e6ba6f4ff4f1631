import type { ApolloCache, Reference, StoreObject } from '@apollo/client';

/** Puts a soldier that the back-end has just created at the end of the cached list. */
export function listNewSoldier(cache: ApolloCache, soldier: StoreObject | null | undefined) {
  if (!soldier) return;
  cache.modify({
    fields: {
      getSoldierList: (list: readonly Reference[], { toReference, readField }) => {
        // A list loaded meanwhile has the soldier already.
        const isListed = list.some((other) => readField('id', other) === soldier['id']);
        const added = toReference(soldier);
        return isListed || !added ? list : [...list, added];
      },
    },
  });
}
