/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, send, signIn } = startTestBackEnd();

const LIST = graphql(`
  query List($data: GetProfileProductListInput!) {
    getProfileProductList(data: $data) {
      profileProductList {
        id
        isPurchased
        imageUrl
        defaultImageUrl
        emptyImageUrl
        sampleImageUrls
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
`);
const BUY = graphql(`
  mutation Buy($id: Int!) {
    purchaseProfileProduct(profileProductId: $id) {
      id
      isPurchased
    }
  }
`);

/**
 * Adds the ids in the order of the reply. A reply without data gives empty ids and leaves the
 * other fields undefined.
 */
async function list(accessToken: string, data: { limit: number; cursor?: string; isPurchased?: boolean }) {
  const page = (await ask(LIST, accessToken, { data })).data?.getProfileProductList;
  return { ...page, ids: page?.profileProductList.map(({ id }) => id) ?? [] };
}

it('lists every theme, page by page, and has a picture for each address', async () => {
  const { accessToken } = await signIn('fan');
  const first = await list(accessToken, { limit: 20 });
  expect(first.pageInfo?.hasNextPage).toBe(true);
  // The cursor carries on after theme 20, so this page holds only the last 4 of the 24 and has
  // nothing behind it.
  const second = await list(accessToken, { limit: 20, cursor: first.pageInfo?.endCursor ?? '' });
  expect(second.pageInfo?.hasNextPage).toBe(false);
  expect([...first.ids, ...second.ids]).toEqual(Array.from({ length: 24 }, (_, index) => index + 1));

  const products = [...(first.profileProductList ?? []), ...(second.profileProductList ?? [])];
  const addresses = products.flatMap((product) => [
    product.imageUrl,
    product.defaultImageUrl,
    product.emptyImageUrl,
    ...product.sampleImageUrls,
  ]);
  const replies = await Promise.all(addresses.map((address) => send('GET', new URL(address).pathname)));
  expect(replies.filter(({ status }) => status !== 200)).toEqual([]);
  // A picture drawn with a missing value could still answer with 200, so the bodies are searched
  // for the traces that it leaves.
  expect(replies.every(({ body }) => !/undefined|NaN/.test(body.toString()))).toBe(true);
  expect((await send('GET', '/pictures/themes/frame-25.svg')).status).toBe(404);
});

it('sells a theme once, for candy that is there', async () => {
  const { accessToken } = await signIn('fan');
  // Gives the error code of the reply, or undefined once the theme is sold.
  const buy = async (id: number) => (await ask(BUY, accessToken, { id })).code;
  expect(await buy(99)).toBe('PRODUCT_NOT_FOUND_ERROR');
  expect(await buy(1)).toBe('PRODUCT_ALREADY_PURCHASE_ERROR');
  expect(await buy(7)).toBe('PRODUCT_EXPIRED_ERROR');
  expect(await buy(9)).toBe('STOCK_QUANTITY_NOT_ENOUGH_ERROR');
  // Fan has 100 candies and theme 11 costs 110. Themes 7 and 9 cost 70 and 90, so their refusals
  // above can't come from the balance.
  expect(await buy(11)).toBe('ACCOUNT_BALANCE_NOT_ENOUGH_ERROR');
  // Both are sent at once and either may win; sort() puts undefined last, so the order is fixed.
  // Only one may pay the 60.
  expect((await Promise.all([buy(6), buy(6)])).sort()).toEqual(['PRODUCT_ALREADY_PURCHASE_ERROR', undefined]);
  // 40 are left.
  expect(await buy(5)).toBe('ACCOUNT_BALANCE_NOT_ENOUGH_ERROR');
  // Takes the last 40, after which theme 2 still sells because it costs 0.
  expect(await buy(4)).toBeUndefined();
  expect(await buy(2)).toBeUndefined();
  expect((await list(accessToken, { limit: 20, isPurchased: true })).ids).toEqual([1, 2, 4, 6]);
  // The limit counts after the filter: 1, 2 and 4 are passed over, and five themes still come.
  expect((await list(accessToken, { limit: 5, isPurchased: false })).ids).toEqual([3, 5, 7, 8, 9]);
  expect((await list((await signIn('other')).accessToken, { limit: 20, isPurchased: true })).ids).toEqual([]);
});
