/*
 * Checks that two queries asking for different fields of the same dishes don't wipe out each
 * other's answers in the shared cache. The energy is written first, then the allergens of the same
 * day, and the first query is read back.
 */
import { cache } from '@/frame/data/cache';
import { graphql } from '@/frame/data/graphql';

const withEnergy = graphql(`
  query Home {
    foodMenusByUnit(foodUnitCode: "1", startDate: "2025-03-05", endDate: "2025-03-05") {
      id
      processedLunchs {
        name
        calory
      }
    }
  }
`);
const withAllergens = graphql(`
  query Month {
    foodMenusByUnit(foodUnitCode: "1", startDate: "2025-03-05", endDate: "2025-04-04") {
      id
      processedLunchs {
        name
        allergies
      }
    }
  }
`);

test('the month list leaves the energy of the dishes known', () => {
  // The type name and the id make both answers land on one cached day, though the queries differ
  // in their end date.
  const day = { __typename: 'FoodMenu', id: 1 };
  const [rice, milk] = [{ name: '쌀밥' }, { name: '우유' }];
  const lunch = (...processedLunchs: object[]) =>
    ({ foodMenusByUnit: [{ ...day, processedLunchs }] }) as never;
  cache.writeQuery({
    query: withEnergy,
    data: lunch({ ...rice, calory: 310.5 }, { ...milk, calory: 125 }),
  });
  // This answer carries no energy, so a cache that simply replaced the list would lose it.
  cache.writeQuery({
    query: withAllergens,
    data: lunch({ ...rice, allergies: [] }, { ...milk, allergies: ['02'] }),
  });
  expect(cache.readQuery({ query: withEnergy })).toMatchObject(
    lunch({ ...rice, calory: 310.5 }, { ...milk, calory: 125 }),
  );

  // Another dish in its place is another dish.
  cache.writeQuery({ query: withAllergens, data: lunch({ name: '보리밥', allergies: [] }) });
  // The new dish has no known energy, so the first query can't be answered in full and gives null.
  expect(cache.readQuery({ query: withEnergy })).toBeNull();
});
