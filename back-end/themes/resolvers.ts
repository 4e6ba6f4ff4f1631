/*
 * Serves the shop of profile themes: listing them, showing one, selling one for star candy, and
 * attaching the chosen theme to a soldier. The resolvers work directly on the arrays in the
 * context's store, and a purchase changes those same records in place. Ownership and picture
 * addresses aren't stored on a theme but worked out whenever a query asks for them, so they follow
 * the purchase list and the theme's id.
 */
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { cursorPage } from '../paging';
import { notFound, refusal } from '../refusals';

import type { ProfileProductRecord } from './records';

/**
 * Owning a theme means having an entry in the purchase list that matches both the session's user
 * and the theme. Without a session the user id is undefined, which equals no stored number, so the
 * answer is false rather than an error.
 */
const isOwned = ({ store, session }: Context, product: ProfileProductRecord) =>
  store.data.profilePurchases.some(
    ({ userId, profileProductId }) => userId === session?.userId && profileProductId === product.id,
  );

/**
 * Takes the kind first and returns a field resolver, so that one function serves several fields.
 * The kind worn with id 3 gives a path ending in worn-3.svg. Without the extension, that is a name
 * drawThemePicture understands, so a kind changed here must change in its pattern too.
 */
const picture =
  (kind: string) =>
  ({ id }: ProfileProductRecord, _: unknown, { publicUrl }: Context) =>
    `${publicUrl}/pictures/themes/${kind}-${id}.svg`;

export const themes = {
  Query: {
    getProfileProductList(
      _: unknown,
      { data }: { data: Input<'GetProfileProductListInput'> },
      context: Context,
    ) {
      requireUser(context);
      // The loose comparison treats a filter that is null and one that was left out alike: both
      // keep all themes. False is a real choice and keeps only the themes the user doesn't own, so
      // a plain truthiness test would break it.
      const wanted = context.store.data.profileProducts.filter(
        (product) => data.isPurchased == null || isOwned(context, product) === data.isPurchased,
      );
      // Pages begin with the highest place.
      const { rows, pageInfo } = cursorPage(wanted, data, ({ id }) => [-id, id]);
      return { profileProductList: rows, pageInfo };
    },

    getProfileProduct(_: unknown, { productId }: { productId: number }, context: Context) {
      requireUser(context);
      const product = context.store.data.profileProducts.find(({ id }) => id === productId);
      // An unknown id is an error here, whereas a soldier's theme that can't be found becomes
      // null.
      if (!product) throw notFound('Profile theme');
      return product;
    },
  },

  Mutation: {
    // All checks come before the first change, so a refused purchase leaves purse, stock and
    // purchase list untouched. The function never awaits, so no other request in the same process
    // can slip in between the checks and the changes. Keep both properties when adding a step.
    purchaseProfileProduct(
      _: unknown,
      { profileProductId }: { profileProductId: number },
      context: Context,
    ): ProfileProductRecord {
      const user = requireUser(context);
      const { profileProducts, profilePurchases, starCandies } = context.store.data;
      const product = profileProducts.find(({ id }) => id === profileProductId);
      // May be undefined, because users without star candy needn't be listed.
      const purse = starCandies.find(({ userId }) => userId === user.id);
      if (!product) throw refusal('PRODUCT_NOT_FOUND_ERROR', 'There is no such theme.');
      // Comes before the checks on sale and stock, so an owner who tries again learns that the
      // theme is owned even when it has since expired or sold out.
      if (isOwned(context, product)) throw refusal('PRODUCT_ALREADY_PURCHASE_ERROR', 'The theme is owned.');
      if (product.isExpired) throw refusal('PRODUCT_EXPIRED_ERROR', 'The sale is over.');
      if (product.stock === 0) throw refusal('STOCK_QUANTITY_NOT_ENOUGH_ERROR', 'The theme is sold out.');
      // A user without a purse counts as having 0. The balance may equal the price: 5 candies buy
      // a theme for 5 and leave 0, while 4 are refused.
      if ((purse?.amount ?? 0) < product.price) {
        throw refusal('ACCOUNT_BALANCE_NOT_ENOUGH_ERROR', 'There is not enough star candy.');
      }
      // Without a purse the check above lets only a theme that costs nothing through, so there is
      // nothing to deduct.
      if (purse) purse.amount -= product.price;
      product.stock -= 1;
      // The entry is in place before the theme is returned, so isPurchased in the same response
      // already reads true. The stock shown there is the lowered one as well, since the returned
      // object is the stored record.
      profilePurchases.push({ userId: user.id, profileProductId });
      return product;
    },
  },

  SoldierV2: {
    // A soldier without a theme has null here, which matches no id, and a theme that no longer
    // exists ends the same way. Both give null, so the soldier can still be shown.
    profileProduct: (
      { profileProductId }: { profileProductId: number | null },
      _: unknown,
      { store }: Context,
    ) => store.data.profileProducts.find(({ id }) => id === profileProductId) ?? null,
  },

  ProfileProduct: {
    imageUrl: picture('frame'),
    defaultImageUrl: picture('worn'),
    emptyImageUrl: picture('empty'),
    // Samples are numbered from 1, as the drawing code expects: a count of 3 gives sample-1,
    // sample-2 and sample-3 for this theme, and a count of 0 gives an empty list.
    sampleImageUrls: (product: ProfileProductRecord, _: unknown, context: Context) =>
      Array.from({ length: product.sampleCount }, (__, index) =>
        picture(`sample-${index + 1}`)(product, _, context),
      ),
    isPurchased: (product: ProfileProductRecord, _: unknown, context: Context) => isOwned(context, product),
    // Passes on just the promotion's id, wrapped in an object; a theme without a promotion gives
    // null instead of an object with an empty id.
    inAppPromotion: ({ promotionId }: ProfileProductRecord) =>
      promotionId === null ? null : { id: promotionId },
  },
};
