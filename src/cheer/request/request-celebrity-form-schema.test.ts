/*
 * Runs single fields through the schema and compares either the cleaned value or the first error's
 * message. Every row puts one value into an otherwise valid request, so an error can only come
 * from that field. An expected '' stands for the silent error of a missing field.
 */
import { requestCelebrityFormSchema } from './request-celebrity-form-schema';

/**
 * Serves for all three dates, as the schema doesn't compare them.
 */
const day = new Date('2025-03-01T00:00:00Z');
const request = {
  profileImage: 'file:///photo.jpg',
  celebrityType: { id: 1, name: '가수', enName: 'Singer' },
  name: '별빛',
  englishName: 'Star',
  birthName: '김별',
  groupName: 'Dawn',
  birthDate: day,
  soldierType: 'Army',
  startDate: day,
  endDate: day,
};

const notKorean = '예명을 한글로 입력해 주세요.';
const notLatin = '예명(영어)를 영어로 입력해 주세요.';

test.each([
  ['name', ' 별빛 ', '별빛'],
  ['name', 'ㅋㅋ', 'ㅋㅋ'],
  ['name', '별빛2!😀', '별빛2!😀'],
  ['name', '별 빛', notKorean],
  ['name', 'Star', notKorean],
  ['name', '별빛A', notKorean],
  ['name', '  ', ''],
  ['name', undefined, ''],
  ['birthName', 'Kim', '본명을 한글로 입력해 주세요.'],
  ['englishName', 'Star Light', 'Star Light'],
  ['englishName', 'Star-7!', 'Star-7!'],
  ['englishName', 'Café', notLatin],
  ['englishName', '별빛', notLatin],
  ['groupName', ' ', ''],
])('%s %j gives %j', (field, typed, expected) => {
  const { data, error } = requestCelebrityFormSchema.safeParse({ ...request, [field]: typed });
  expect(data ? data[field as 'name'] : error?.issues[0]?.message).toBe(expected);
});
