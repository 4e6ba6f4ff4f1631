/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import { startTestBackEnd, type Answer } from '../testing';

// Replaces Jest's default of five seconds for the tests and for hooks without a limit of their
// own, because each test talks to a separate server process over HTTP.
jest.setTimeout(60_000);

/**
 * Called at the top level so that its hooks cover the whole file: one server process, with the
 * data reset before each test. That is why tests can name soldiers by fixed ids such as 1 and 2
 * and needn't clean up.
 */
const { ask, signIn } = startTestBackEnd();

describe('soldiers', () => {
  const CREATE = graphql(`
    mutation Create($data: CreateSoldierInput!) {
      createSoldierV2(data: $data) {
        soldier {
          id
          startDate
          endDate
          clsPromotionDates0
          userSoldier {
            id
            order
            previewPropertyTypes
          }
        }
        user {
          id
          representativeSoldier {
            id
          }
        }
      }
    }
  `);
  const UPDATE = graphql(`
    mutation Update($data: UpdateSoldierV2Input!) {
      updateSoldierV2(data: $data) {
        id
      }
    }
  `);
  const LIST = graphql(`
    query List {
      getSoldierList {
        id
        name
        isDeleted
      }
    }
  `);
  const READ = graphql(`
    query Read($id: Int!) {
      getSoldier(soldierId: $id) {
        clsPromotionDates0
        profileImageUrl
        profileProduct {
          id
        }
      }
    }
  `);
  // Valid as it stands, so a test that alters one part knows what caused a refusal. 15:00 UTC is
  // midnight at UTC+9: the start date is 10 March 2025 there, though the text says the 9th.
  const input = {
    name: '새병사',
    themeId: 'MAIN',
    startDate: '2025-03-09T15:00:00.000Z',
    endDate: '2026-09-08T15:00:00.000Z',
    soldierKind: 'GeneralSoldier',
    soldierType: 'Army',
    isCongratsNotificationOn: true,
    clsPromotionDates0: '2025-05-31T15:00:00.000Z',
    clsPromotionDates1: '2025-11-30T15:00:00.000Z',
    clsPromotionDates2: '2026-05-31T15:00:00.000Z',
  };
  // Mutations built as plain strings get no result type from the schema, so their common shape is
  // written out here.
  interface Changed {
    change: {
      user: { representativeSoldier: { id: number } | null };
      soldiers: { id: number; userSoldier: { order: number | null } }[];
    };
  }
  // The alias `change` gives every list mutation the same key in the answer, so Changed fits all
  // of them. The argument is the field with its arguments, for example `deleteSoldierListV2(ids:
  // [1])`.
  const changeList = (field: string) =>
    `change: ${field} { user { representativeSoldier { id } } soldiers { id userSoldier { order } } }`;

  it('makes the first soldier the representative and keeps dates as they came', async () => {
    const { accessToken } = await signIn('other');
    const first = (await ask(CREATE, accessToken, { data: input })).data?.createSoldierV2;
    expect(first?.soldier).toMatchObject({
      startDate: input.startDate,
      endDate: input.endDate,
      clsPromotionDates0: input.clsPromotionDates0,
      userSoldier: { order: 0 },
    });
    expect(first?.soldier.userSoldier?.previewPropertyTypes).toHaveLength(6);
    // The same input again is no duplicate error. The second soldier gets the next order, 1, and
    // the representative stays the first.
    const second = (await ask(CREATE, accessToken, { data: input })).data?.createSoldierV2;
    expect(second?.soldier.userSoldier?.order).toBe(1);
    expect(second?.user.representativeSoldier?.id).toBe(first?.soldier.id);
  });

  it('takes twelve soldiers and no more, deleted ones not counted', async () => {
    const { accessToken } = await signIn('family');
    const create = () => ask(CREATE, accessToken, { data: input });
    // The seeded account is already full, so the very first attempt fails.
    expect((await create()).code).toBe('SOLDIER_USAGE_EXCEEDED_ERROR');
    const id = (await ask(LIST, accessToken)).data?.getSoldierList?.[3]?.id;
    await ask(`mutation { ${changeList(`deleteSoldierListV2(ids: [${id}])`)} }`, accessToken);
    // One place is free after the deletion, and three requests compete for it at once. Exactly one
    // may succeed, which has no code; this would fail if counting and adding could be interleaved
    // between requests.
    const codes = (await Promise.all([create(), create(), create()])).map(({ code }) => code);
    expect(codes.filter((code) => code === undefined)).toHaveLength(1);
  });

  // Each row is spread over the valid input. In the third, the second promotion is null and the
  // third, 30 April, lies before the first, 31 May, so the order must be checked across the gap as
  // well.
  it.each([
    ['a blank name', { name: '  ' }],
    ['an end at the start', { endDate: input.startDate }],
    ['promotions out of order', { clsPromotionDates1: null, clsPromotionDates2: '2025-04-30T15:00:00.000Z' }],
    ['a type of another kind', { soldierType: 'ROTC' }],
    ['an unknown theme', { themeId: 'SUNSET' }],
    ['a photo without an address', { profileImageUrl: 'data:image/png;base64,AA' }],
  ])('refuses %s', async (_, change) => {
    const { accessToken } = await signIn('soldier');
    const data = { ...input, ...change };
    expect((await ask(CREATE, accessToken, { data })).code).toBe('INVALID_INPUT_ERROR');
    // Updating must refuse the same input as creating does.
    expect((await ask(UPDATE, accessToken, { data: { ...data, soldierId: 1 } })).code).toBe(
      'INVALID_INPUT_ERROR',
    );
  });

  it('replaces every field, and changes the photo and the frame one by one', async () => {
    const fan = await signIn('fan');
    const soldierId = fan.user.representativeSoldier?.id ?? 0;
    const photo = 'http://localhost/images/a';
    await ask(UPDATE, fan.accessToken, { data: { ...input, soldierId, profileImageUrl: photo } });
    const change = `mutation($data: UpdateSoldierProfileImageUrlInput!) {
      updateSoldierProfileImageUrl(data: $data) { id }
    }`;
    const read = async () => (await ask(READ, fan.accessToken, { id: soldierId })).data?.getSoldier;
    // The photo isn't mentioned here, so it must stay, while an explicit null takes the frame
    // away.
    await ask(change, fan.accessToken, { data: { soldierId, profileProductId: null } });
    expect(await read()).toMatchObject({ profileImageUrl: photo, profileProduct: null });
    // Now null is sent for the photo, which removes it. Absent and null therefore mean different
    // things in this mutation.
    await ask(change, fan.accessToken, { data: { soldierId, profileProductId: 1, profileImageUrl: null } });
    expect(await read()).toMatchObject({ profileImageUrl: null, profileProduct: { id: 1 } });
    // In the full update a missing date is cleared and doesn't keep its old value. The frame
    // stays, although the full update doesn't mention it either.
    const { clsPromotionDates0: _, ...without } = input;
    await ask(UPDATE, fan.accessToken, { data: { ...without, soldierId } });
    expect(await read()).toMatchObject({ clsPromotionDates0: null, profileProduct: { id: 1 } });
  });

  it("treats another user's soldier as unknown", async () => {
    const [{ accessToken }, partner] = [await signIn('soldier'), await signIn('partner')];
    const id = partner.user.representativeSoldier?.id;
    const hide = `updateSoldierHidePercentage(data: { soldierId: ${id}, hidePercentage: true }) { id }`;
    // The two list mutations mix an own soldier, 2 or 1, with the partner's. One unknown id must
    // refuse the whole request.
    for (const query of [
      `{ getSoldier(soldierId: ${id}) { id } }`,
      `mutation { ${hide} }`,
      `mutation { ${changeList(`deleteSoldierListV2(ids: [2, ${id}])`)} }`,
      `mutation { ${changeList(`updateSoldierOrderV2(soldierIds: [1, ${id}])`)} }`,
      `mutation { ${changeList(`updateToRepresentativeSoldierV2(soldierId: ${id})`)} }`,
    ]) {
      expect((await ask(query, accessToken)).code).toBe('NOT_FOUND_ERROR');
    }
    // An error alone doesn't prove that nothing happened: soldier 2 came before the unknown id in
    // the deletion and must still be there.
    const list = (await ask(LIST, accessToken)).data?.getSoldierList;
    expect(list?.find((soldier) => soldier.id === 2)?.isDeleted).toBe(false);
    expect((await ask(LIST, partner.accessToken)).data?.getSoldierList).toHaveLength(1);
  });

  // `$id` is plain text here, not a template value or a GraphQL variable, and is replaced once the
  // shared soldier's id is known. The account's deletion has no such text and is sent unchanged.
  it.each([
    ['the soldier', `mutation { ${changeList('deleteSoldierListV2(ids: [$id])')} }`],
    ['the account', 'mutation { deleteUser { id } }'],
  ])('leaves a shared soldier to its other owner when one deletes %s', async (_, deletion) => {
    const [minjun, seojun] = [await signIn('minjun'), await signIn('seojun')];
    const shared = (await ask(LIST, seojun.accessToken)).data?.getSoldierList;
    // Matching against an array checks its length too, so this user has exactly one soldier before
    // the deletion.
    expect(shared).toMatchObject([{ name: '서준', isDeleted: false }]);
    const { code } = await ask(deletion.replace('$id', String(shared?.[0]?.id)), minjun.accessToken);
    expect(code).toBeUndefined();
    expect((await ask(LIST, seojun.accessToken)).data?.getSoldierList).toEqual(shared);
  });

  it('keeps the representative first and undeleted for people in service', async () => {
    const { accessToken } = await signIn('soldier');
    const change = (field: string) => ask<Changed>(`mutation { ${changeList(field)} }`, accessToken);
    // This order would put soldier 2 before the representative, soldier 1.
    expect((await change('updateSoldierOrderV2(soldierIds: [2, 1])')).code).toBe(
      'REPRESENTATIVE_SOLDIER_NOT_ALLOWED_UPDATE_ORDER_ERROR',
    );
    expect((await change('deleteSoldierListV2(ids: [1])')).code).toBe(
      'REPRESENTATIVE_SOLDIER_NOT_ALLOWED_DELETE_ERROR',
    );
    const order = (answer: Answer<Changed>) => answer.data?.change?.soldiers.map(({ id }) => id);
    expect(order(await change('updateSoldierOrderV2(soldierIds: [1, 7, 6, 4, 3, 2])'))).toEqual([
      1, 7, 6, 4, 3, 2,
    ]);
    // The chosen soldier moves to the front and the others keep their order: 1, 7, 6, 4, 3, 2
    // becomes 4, 1, 7, 6, 3, 2.
    const chosen = await change('updateToRepresentativeSoldierV2(soldierId: 4)');
    expect(order(chosen)).toEqual([4, 1, 7, 6, 3, 2]);
    expect(chosen.data?.change?.user.representativeSoldier?.id).toBe(4);
    // The same deletion that was refused above now passes, because soldier 1 no longer is the
    // representative.
    expect((await change('deleteSoldierListV2(ids: [1])')).code).toBeUndefined();
  });

  it('passes the representative on for everybody else', async () => {
    const family = await signIn('family');
    const first = family.user.representativeSoldier?.id ?? 0;
    const { data } = await ask<Changed>(
      `mutation { ${changeList(`deleteSoldierListV2(ids: [${first}])`)} }`,
      family.accessToken,
    );
    // Relies on seeded ids that follow one another, so that the next soldier in the list has the
    // next id.
    expect(data?.change?.user.representativeSoldier?.id).toBe(first + 1);
  });

  it('orders only the named soldiers, and lets the first represent whoever chooses none', async () => {
    const home = await signIn('home3');
    const ids = (await ask(LIST, home.accessToken)).data?.getSoldierList.map(({ id }) => id) ?? [];
    const [first = 0, second = 0, third = 0] = ids;
    const reorder = `updateSoldierOrderV2(soldierIds: [${third}, ${first}])`;
    const { data } = await ask<Changed>(`mutation { ${changeList(reorder)} }`, home.accessToken);
    // The answer holds just the two named soldiers, numbered from 0, and the first of them has
    // become the representative.
    expect(data?.change).toEqual({
      user: { representativeSoldier: { id: third } },
      soldiers: [
        { id: third, userSoldier: { order: 0 } },
        { id: first, userSoldier: { order: 1 } },
      ],
    });
    // The soldier that wasn't named comes after the named ones: first, second, third turns into
    // third, first, second.
    expect((await ask(LIST, home.accessToken)).data?.getSoldierList.slice(0, 3).map(({ id }) => id)).toEqual([
      third,
      first,
      second,
    ]);
  });
});
