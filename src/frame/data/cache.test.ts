import { ApolloClient, ApolloLink, gql, type Reference } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';
import { Subject } from 'rxjs';

import { cache } from './cache';

const lists = gql`
  query Lists {
    getBoard {
      id
      title
      likes
    }
    getNews {
      id
    }
  }
`;

test('what loads while an optimistic change waits for its answer shows at once', async () => {
  const post = (id: number, likes = 0) => ({ __typename: 'Post', id, title: `t${id}`, likes });
  const answers: Record<string, Subject<ApolloLink.Result>> = {};
  const client = new ApolloClient({
    cache,
    devtools: { enabled: false },
    link: new ApolloLink(({ operationName }) => (answers[operationName ?? ''] = new Subject())),
  });
  const answer = (name: string, data: object) => {
    answers[name]?.next({ data: data as never });
    answers[name]?.complete();
  };
  const shown: unknown[] = [];
  const watched = client.watchQuery({ query: lists, fetchPolicy: 'cache-and-network' });
  watched.subscribe(({ data }) => {
    const all = data as { getBoard: { id: number; likes: number }[]; getNews: { id: number }[] } | undefined;
    if (all) shown.push([all.getBoard.map(({ id, likes }) => `${id}:${likes}`).join(), all.getNews.length]);
  });
  answer('Lists', { getBoard: [post(1)], getNews: [] });
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(shown.at(-1)).toEqual(['1:0', 0]);

  const add = (id: number, name: string) =>
    client.mutate({
      mutation: gql(`mutation ${name} { add { id title likes } }`),
      optimisticResponse: { add: post(id) },
      update: (store, { data }) => {
        const added = (data as { add: { id: number } }).add;
        store.modify({
          fields: {
            getBoard: (list: readonly Reference[], { toReference }: ModifierDetails) => [
              ...list,
              toReference({ __typename: 'Post', id: added.id }),
            ],
          } as never,
        });
      },
    });
  const first = add(-1, 'First');
  const second = add(-2, 'Second');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(shown.at(-1)).toEqual(['1:0,-1:0,-2:0', 0]);

  const reload = watched.refetch();
  answer('Lists', { getBoard: [post(5), post(1, 3)], getNews: [{ __typename: 'News', id: 1 }] });
  const { data: reloaded } = await reload;
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(shown.at(-1)).toEqual(['5:0,1:3,-1:0,-2:0', 1]);
  expect((reloaded as { getBoard: unknown[] }).getBoard).toHaveLength(4);

  answers['First']?.error(new Error('lost'));
  await expect(first).rejects.toThrow('lost');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(shown.at(-1)).toEqual(['5:0,1:3,-2:0', 1]);
  answer('Second', { add: post(9) });
  await second;
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(shown.at(-1)).toEqual(['5:0,1:3,9:0', 1]);
  await client.clearStore();
});

test('a menu that fails beside other answers keeps what is known', () => {
  const query = gql`
    query Meals {
      foodMenusByUnit(foodUnitCode: "1") {
        id
      }
      getUserAllergyList {
        id
      }
    }
  `;
  const foodMenusByUnit = [{ __typename: 'FoodMenu', id: 1 }];
  cache.writeQuery({ query, data: { foodMenusByUnit, getUserAllergyList: [] } });
  cache.writeQuery({ query, data: { foodMenusByUnit: null, getUserAllergyList: [] } });
  expect(cache.readQuery({ query })).toMatchObject({ foodMenusByUnit });
});

test('a trip stands in for its own answer until the server says that it is gone', async () => {
  const trip = { __typename: 'UserSchedule', id: 7 };
  const query = gql('{ getUserSchedule(scheduleId: 7) { id } }');
  cache.writeQuery({ query: gql('{ getUserScheduleList { id } }'), data: { getUserScheduleList: [trip] } });
  expect(cache.readQuery({ query })).toEqual({ getUserSchedule: trip });
  cache.writeQuery({ query, data: { getUserSchedule: null } });
  expect(cache.readQuery({ query })).toEqual({ getUserSchedule: null });
  await cache.reset();
});
