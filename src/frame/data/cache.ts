import { type Cache, InMemoryCache, type OperationVariables, type Reference } from '@apollo/client';

import { createPersistor } from './persistor';

type OptimisticChange = Cache.BatchOptions<InMemoryCache> & { optimistic: string };

/**
 * An optimistic change holds whole copies of the records that it touches, the one with all lists among them: what
 * loads before its answer would stay hidden. So each is made anew over the data as they are now.
 */
class WatchedCache extends InMemoryCache {
  /** Told after every change that the normalised data may have changed. */
  onWrite?: () => void;
  /** Those whose answers haven't come yet, oldest first. */
  private optimisticChanges: OptimisticChange[] = [];
  private isApplyingChange = false;

  private renewOptimisticChanges() {
    if (this.isApplyingChange) return;
    this.isApplyingChange = true;
    try {
      for (const change of this.optimisticChanges) {
        super.removeOptimistic(change.optimistic);
        super.batch(change);
      }
    } finally {
      this.isApplyingChange = false;
    }
  }

  private forgetOptimisticChange(id: string | undefined) {
    this.optimisticChanges = this.optimisticChanges.filter(({ optimistic }) => optimistic !== id);
  }

  override batch<Result>(options: Cache.BatchOptions<InMemoryCache, Result>): Result {
    const { optimistic, removeOptimistic, update } = options;
    this.forgetOptimisticChange(removeOptimistic);
    if (typeof optimistic !== 'string' || optimistic === removeOptimistic) return super.batch(options);
    const change = {
      ...options,
      optimistic,
      update: (cache: InMemoryCache) => {
        const wasApplying = this.isApplyingChange;
        this.isApplyingChange = true;
        try {
          return update(cache);
        } finally {
          this.isApplyingChange = wasApplying;
        }
      },
    };
    this.optimisticChanges.push(change);
    return super.batch(change);
  }

  override removeOptimistic(id: string) {
    this.forgetOptimisticChange(id);
    super.removeOptimistic(id);
  }

  override write<Data, Variables extends OperationVariables>(options: Cache.WriteOptions<Data, Variables>) {
    const written = super.write(options);
    // An answer is read back together with the optimistic changes before anybody is told of it.
    this.renewOptimisticChanges();
    return written;
  }

  override reset(options?: Cache.ResetOptions) {
    this.optimisticChanges = [];
    return super.reset(options);
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    if (this.isApplyingChange) return;
    this.renewOptimisticChanges();
    super.broadcastWatches(options);
    this.onWrite?.();
  }
}

interface PostImage {
  url?: string | null;
  caption?: string | null;
}

const mergePostImages = (known: readonly PostImage[] = [], images: readonly PostImage[]) =>
  images.map((image, index) => {
    const isSame = ({ url }: PostImage) => url === image.url;
    // The same picture may stand there twice, each with a caption of its own.
    const before = known[index] && isSame(known[index]) ? known[index] : known.find(isSame);
    return { ...before, ...image };
  });

type Dishes = readonly { name: string }[] | null;

/** Dishes have no id, and only some screens ask for their energy: what is known of a dish stays. */
const mergeDishes = (known: Dishes | undefined, dishes: Dishes) =>
  dishes?.map((dish, index) => {
    const before = known?.[index];
    return before?.name === dish.name ? { ...before, ...dish } : dish;
  }) ?? null;

/** Null beside other answers is a failure of this one alone, which must not take away what the phone has. */
const keepKnown = { merge: <Value>(known: Value, answer: Value) => answer ?? known };

export const cache = new WatchedCache({
  typePolicies: {
    // There is only the signed-in user's own, and it has no id.
    PushNotificationSetting: { keyFields: [] },
    // A conversation is known by whom it is with.
    LetterConversationGroup: { keyFields: ['partnerMailbox', ['id']] },
    // Notices of two types may carry the same id.
    ToastNotice: { keyFields: ['id', 'type'] },
    // Some screens ask only for the type of the leave that a trip draws on.
    UserVacationUsage: { fields: { userVacation: { merge: true } } },
    // Some changes answer only the new place of a favourite.
    Celebrity: { fields: { favoriteInfo: { merge: true } } },
    // Lists load no captions, and pictures have no id: what is known of one stays with its address.
    Post: { fields: { images: { merge: mergePostImages } } },
    FoodMenu: {
      fields: {
        processedBreakfasts: { merge: mergeDishes },
        processedLunchs: { merge: mergeDishes },
        processedDinners: { merge: mergeDishes },
      },
    },
    Query: {
      fields: {
        foodMenusByUnit: keepKnown,
        getLetterSiblingIds: keepKnown,
        // Screens that could ask for one leave's trips, but don't, share the list of all trips.
        getUserScheduleList: { keyArgs: (args) => (args?.['vacationId'] == null ? false : ['vacationId']) },
        // The days asked for move on with every day: yesterday's answer shows until the new one is there.
        getDeliveryOrderList: { keyArgs: false },
        // A soldier that any query has loaded answers this one too.
        getSoldier: {
          read: (_, { args, toReference }) =>
            toReference({ __typename: 'SoldierV2', id: args?.['soldierId'] as number }),
        },
        // The vacation tab has loaded what a trip's form needs.
        getUserSchedule: {
          read: (stored: Reference | null | undefined, { args, toReference }) =>
            // Null is the server's word that the trip is gone.
            stored === undefined
              ? toReference({ __typename: 'UserSchedule', id: args?.['scheduleId'] as number })
              : stored,
        },
        // So does a reply that stood in a list.
        getReply: {
          read: (_, { args, toReference }) =>
            toReference({ __typename: 'Reply', id: args?.['replyId'] as number }),
        },
        // The field takes no argument: whoever asks passes the id as a variable that the server never sees.
        user: {
          read: (stored: Reference | null | undefined, { variables, toReference }) =>
            stored ??
            (variables?.['userId'] == null
              ? stored
              : toReference({ __typename: 'User', id: variables['userId'] as string })),
        },
      },
    },
  },
});

export const persistor = createPersistor(cache);
cache.onWrite = persistor.schedule;
