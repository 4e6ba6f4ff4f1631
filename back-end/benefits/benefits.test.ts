/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import type { Input } from '../input';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, send, signIn } = startTestBackEnd();

const LIST = graphql(`
  query List($data: GetBenefitListV2Input!) {
    getBenefitListV2(data: $data) {
      id
    }
  }
`);
const SLOTS = graphql(`
  query Slots($data: GetBenefitSlotListInput!) {
    getBenefitSlotList(data: $data) {
      id
      type
    }
  }
`);
const REACT = graphql(`
  mutation React($data: CreateBenefitReactionInput!) {
    createBenefitReaction(data: $data) {
      benefitReaction {
        myReaction
      }
    }
  }
`);
const UNREACT = graphql(`
  mutation Unreact($id: Int!) {
    deleteBenefitReaction(benefitId: $id) {
      benefitReaction {
        myReaction
      }
    }
  }
`);
/**
 * The two aliases together bring the whole catalogue, ended benefits included, as this query looks
 * only at publication.
 */
const CONTENT = graphql(`
  query Content {
    published: getBenefitListWithoutSort(data: { isPublished: true }) {
      ...Addresses
    }
    unpublished: getBenefitListWithoutSort(data: { isPublished: false }) {
      ...Addresses
    }
  }

  fragment Addresses on BenefitV2 @_unmask {
    url
    logoImageUrl
    logoBackgroundImageUrl
    contentUrl
    contentImageUrls
  }
`);

// Ages in days give the first row: 201 is 2 days old, 204 is 6, 203 is 10, 202 is 30, 205 is 40
// and 211 is 60. By deadline, 202 ends in 3 days, 205 in 29 and 203 in 60, while the endless 201,
// 204 and 211 follow by id. 206 has ended and 207 is unpublished, so neither may appear.
it.each<[string, Input<'GetBenefitListV2Input'>, number[]]>([
  ['the latest first', { sortingType: 'LATEST' }, [201, 204, 203, 202, 205, 211]],
  ['the soonest end first', { sortingType: 'DEADLINE' }, [202, 205, 203, 201, 204, 211]],
  ['partners', { types: ['BASIC', 'PREMIUM'] }, [201, 202, 205]],
  ['one category', { categoryIds: [1] }, [201, 203, 205]],
  ['a category of ended benefits', { categoryIds: [3] }, []],
])('lists %s', async (_, data, ids) => {
  const { accessToken } = await signIn('soldier');
  const list = (await ask(LIST, accessToken, { data })).data?.getBenefitListV2.map(({ id }) => id);
  // Six are enough to show the order: what follows are the plain benefits after 211.
  expect(list?.slice(0, 6)).toEqual(ids);
});

it('fills the carousel without showing a benefit twice', async () => {
  const { accessToken } = await signIn('soldier');
  const data = { partnerBenefitCount: 1, benefitCount: 2, randomBenefitCount: 100 };
  const slots = (await ask(SLOTS, accessToken, { data })).data?.getBenefitSlotList ?? [];
  expect(slots.slice(0, 3).map(({ id }) => id)).toEqual([201, 203, 204]);
  // Five main benefits and twelve plain ones are running. The carousel takes 1 partner and 2
  // others, and the 100 random rounds use up the 14 that are left.
  expect(slots).toHaveLength(17);
  expect(new Set(slots.map(({ id }) => id)).size).toBe(17);
});

it('keeps one reaction of each user', async () => {
  const { accessToken } = await signIn('soldier');
  const react = async (type: Input<'BenefitReactionType'>) => {
    const { code, data } = await ask(REACT, accessToken, { data: { benefitId: 201, type } });
    // A refusal's code takes the place of the reaction, so one value tells either outcome.
    return code ?? data?.createBenefitReaction.benefitReaction?.myReaction;
  };
  const unreact = async () => {
    const { code, data } = await ask(UNREACT, accessToken, { id: 201 });
    return code ?? data?.deleteBenefitReaction.benefitReaction?.myReaction;
  };
  expect(await react('HELPFUL')).toBe('HELPFUL');
  expect(await react('HELPFUL')).toBe('BENEFIT_REACTION_ALREADY_EXISTS_ERROR');
  // Another type replaces the reaction instead of being refused, so a single deletion then clears
  // it.
  expect(await react('DISAPPOINTING')).toBe('DISAPPOINTING');
  expect(await unreact()).toBeNull();
  expect(await unreact()).toBe('BENEFIT_REACTION_ALREADY_DELETED_ERROR');
});

it('serves every address of the catalogue, and whole addresses inside its pages', async () => {
  const { accessToken } = await signIn('soldier');
  const { data } = await ask(CONTENT, accessToken);
  const benefits = [...(data?.published ?? []), ...(data?.unpublished ?? [])];
  // Picture lists are flattened in with the single addresses, and the set makes a shared picture
  // be requested once.
  const addresses = new Set(benefits.flatMap((benefit) => Object.values(benefit).flat()));
  for (const address of addresses) {
    if (address === null) continue;
    const { status, headers, body } = await send('GET', new URL(address).pathname);
    expect([address, status, headers['access-control-allow-origin']]).toEqual([address, 200, '*']);
    if (!address.endsWith('.html')) continue;
    // A relative source would make the URL constructor throw and fail the test, which is the check
    // for whole addresses.
    const pictures = [...body.toString().matchAll(/src="([^"]*)"/g)].map(
      ([, source = '']) => new URL(source),
    );
    for (const { pathname } of pictures) {
      // A picture of this name must answer 404, and the others must be served.
      const isMissing = pathname.endsWith('/missing.png');
      expect([pathname, (await send('GET', pathname)).status]).toEqual([pathname, isMissing ? 404 : 200]);
    }
  }
});
