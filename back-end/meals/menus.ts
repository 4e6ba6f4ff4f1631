/*
 * Works out what each kitchen serves on a given day and turns it into the daily menus that the app
 * asks for. A kitchen is a code with a function from a date to three lists of dish names; some
 * serve the same every day, one alternates, and some follow a rotating plan. Nothing is stored: a
 * menu is computed anew from its date, so the same question has the same answer. menusFrom walks
 * over a range of days and has each name described. Its ids depend on a kitchen's position in the
 * list, which makes that order part of the data.
 */
import type { Input } from '../input';

import { describeDish, type Dish } from './dishes';

type Menu = Record<Input<'MealType'>, string[]>;

export interface Kitchen {
  /** Null for a unit that can't be followed yet. */
  code: string | null;
  /**
   * Takes a day as YYYY-MM-DD: the kitchens read the day of the month from its end or parse it
   * whole. It is also called apart from its kitchen, so it can't use `this`.
   */
  menuOf(date: string): Menu;
  dishes?: Record<string, Dish>;
}

export const DAY = 24 * 3_600_000;

/** A menu written as its three meals, with commas between the dishes. */
function menu(breakfast: string, lunch: string, dinner: string): Menu {
  // Splitting an empty text gives one empty name, and the filter takes it out. A meal that isn't
  // served thus has length 0, by which the list of units leaves it out.
  const list = (dishes: string) => dishes.split(', ').filter((dish) => dish !== '');
  return { BREAKFAST: list(breakfast), LUNCH: list(lunch), DINNER: list(dinner) };
}

const always =
  (...meals: Parameters<typeof menu>): Kitchen['menuOf'] =>
  () =>
    menu(...meals);

/**
 * Goes by the day of the month, so the 31st and the 1st after it are both odd.
 */
const isOdd = (date: string) => Number(date.slice(-2)) % 2 === 1;

/** The plan of an army kitchen. The three lists differ in length, so that no day repeats another for years. */
const breakfasts = [
  '쌀밥, 소고기뭇국, 두부양념조림, 김구이, 배추김치, 우유',
  '햄버거빵, 불고기패티, 치즈, 양배추샐러드, 딸기잼, 크림수프, 우유',
  '쌀밥, 황태해장국, 비엔나소시지볶음, 무생채, 배추김치, 우유',
  '쌀밥, 순두부찌개, 달걀프라이, 열무김치, 우유',
  '참치야채죽, 돼지고기장조림, 동치미, 요거트',
  '쌀밥, 시금치된장국, 햄구이, 김자반, 총각김치, 우유',
  '쌀밥, 사골우거지국, 메추리알조림, 도라지무침, 배추김치',
  '모닝빵, 스크램블드에그, 감자수프, 시리얼, 바나나, 우유',
  '쌀밥, 어묵국, 오징어채볶음, 깻잎지, 배추김치, 우유',
  '쌀밥, 김치콩나물국, 동그랑땡, 김구이, 열무김치, 우유',
];
const lunches = [
  '쌀밥, 부대찌개, 순살닭강정, 오이무침, 배추김치',
  '잔치국수, 참치주먹밥, 군만두, 열무김치, 식혜',
  '쌀밥, 육개장, 고등어구이, 숙주나물, 배추김치',
  '김치볶음밥, 달걀국, 핫도그, 단무지, 사과주스',
  '쌀밥, 미역냉국, 돼지불백, 상추와쌈장, 배추김치',
  '짜장밥, 짬뽕국, 탕수육, 단무지, 배추김치',
  '쌀밥, 닭개장, 두부김치, 콩자반, 총각김치',
  '쌀밥, 꽃게탕, 떡갈비, 도토리묵무침, 배추김치',
  '쌀밥, 뼈감자탕, 오징어볶음, 시금치나물, 열무김치',
  '쌀밥, 삼계탕, 부추겉절이, 배추김치, 수박',
  '치킨마요덮밥, 유부장국, 떡볶이, 단무지, 초코아이스크림',
];
/**
 * With 10 breakfasts, 11 lunches and 9 dinners, the same day comes back after 990 days. A tenth
 * dinner would bring that down to 110.
 */
const dinners = [
  '쌀밥, 청국장찌개, 소불고기, 상추와쌈장, 배추김치',
  '쌀밥, 콩비지찌개, 돼지고기수육, 무생채, 배추김치',
  '쌀밥, 동태찌개, 안동찜닭, 미역줄기볶음, 총각김치',
  '라면, 참치주먹밥, 단무지, 배추김치, 바나나',
  '쌀밥, 만둣국, 훈제오리구이, 부추겉절이, 열무김치',
  '비빔국수, 유부초밥, 생선가스, 단무지, 요거트',
  '쌀밥, 시금치된장국, 갈비찜, 도라지무침, 배추김치',
  '쌀밥, 달걀국, 치즈닭갈비, 양배추샐러드, 동치미',
  '쌀밥, 차돌된장찌개, 고등어구이, 숙주나물, 배추김치',
];

const planned =
  (daysAhead: number): Kitchen['menuOf'] =>
  (date) => {
    // The shift lets kitchens share one plan: 2002 serves today what 2001 serves in four days.
    const day = dayNumber(date) + daysAhead;
    // The remainder of a negative number is negative in JavaScript, and days before 1970 are
    // negative. For day -1 and 9 dinners, -1 + 9 = 8 picks the last one.
    const pick = (meals: string[]) => meals[((day % meals.length) + meals.length) % meals.length] ?? '';
    return menu(pick(breakfasts), pick(lunches), pick(dinners));
  };

/**
 * Add new kitchens at the end: one put in between would change the ids of the menus of those after
 * it.
 */
export const kitchens: Kitchen[] = [
  {
    code: '1001',
    menuOf: (date) =>
      isOdd(date)
        ? menu('쌀밥, 소고기미역국, 계란찜, 배추김치', '쌀밥, 닭 갈비 볶음, 콩나물무침, 계란말이, 우유', '')
        : menu('카레라이스, 배추김치, 우유', '쌀밥, 제육볶음, 누룽지', '돈가스, 우유'),
  },
  {
    code: '1002',
    menuOf: always('보리밥, 된장찌개, 제육볶음, 배추김치', '쌀밥, 짜장면', '쌀밥, 감자튀김'),
  },
  { code: '1003', menuOf: always('쌀밥, 북엇국, 계란찜, 우유', '비빔밥, 요구르트', '쌀밥, 잡채') },
  { code: null, menuOf: always('쌀밥, 해물파전', '해물파전', '해물파전') },
  { code: '1004', menuOf: always('쌀밥, 콩나물국, 깍두기, 맛김', '볶음밥', '갈비탕') },
  { code: '1005', menuOf: always('쌀밥, 돈가스', '돈가스', '돈가스') },
  { code: '1006', menuOf: always('쌀밥, 생선구이', '생선구이', '생선구이') },
  { code: '1007', menuOf: always('쌀밥, 감자조림', '감자조림', '감자조림') },
  { code: '1008', menuOf: always('쌀밥, 두부조림', '두부조림', '두부조림') },
  { code: '1009', menuOf: always('쌀밥, 어묵볶음', '어묵볶음', '어묵볶음') },
  { code: '1010', menuOf: always('쌀밥, 멸치볶음', '멸치볶음', '멸치볶음') },
  { code: '2001', menuOf: planned(0) },
  { code: '2002', menuOf: planned(4) },
  { code: '2003', menuOf: planned(7) },
  {
    code: '3001',
    menuOf: always('쌀밥, 된장 찌개, 계란말이, 배추김치, 우유', '', '카레, 단무지, 샐러드'),
    dishes: {
      쌀밥: [300.4, ''],
      '된장 찌개': [120.3, '05 06'],
      계란말이: [null, '01'],
      배추김치: [15.9, '09'],
      카레: [512.7, ''],
      단무지: [null, ''],
      샐러드: [300.2, ''],
    },
  },
];

/**
 * A date without a time is parsed as UTC, so this is a whole number: 0 for 1970-01-01 and 19,782
 * for 2024-02-29.
 */
const dayNumber = (date: string) => Date.parse(date) / DAY;

export function menusFrom(kitchen: Kitchen, start: string, days: number) {
  const first = dayNumber(start);
  const describe = (name: string) => describeDish(name, kitchen.dishes);
  return Array.from({ length: days }, (_, index) => {
    const date = new Date((first + index) * DAY).toISOString().slice(0, 10);
    const { BREAKFAST, LUNCH, DINNER } = kitchen.menuOf(date);
    return {
      // The same day of the same kitchen has one id in every answer: the app caches it under that.
      id: (kitchens.indexOf(kitchen) + 1) * 10_000_000 + first + index,
      date,
      processedBreakfasts: BREAKFAST.map(describe),
      processedLunchs: LUNCH.map(describe),
      processedDinners: DINNER.map(describe),
    };
  });
}
