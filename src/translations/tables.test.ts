/*
 * Holds the translation tables against the code and against each other. The sorted keys of the
 * English table are the measure: each must still occur in the code, and each other table must have
 * the same ones, less those listed as left out. Every text is then searched for faults, and some
 * are compared with fixed wordings.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { languages } from '@/frame/languages/languages';
import type { Table } from '@/frame/languages/load-table';

/**
 * This key is itself a pattern for dates, so its translations must be patterns too.
 */
const DATE_PATTERN = 'yyyy년 MM월 dd일';
const PAY_STEP = '호봉';

/** What a language shows in Korean. */
const leftOut: Record<string, string[]> = {
  ...Object.fromEntries(
    ['es', 'fr', 'it', 'pt-BR', 'th', 'tl', 'tr', 'vi'].map((code) => [code, [DATE_PATTERN]]),
  ),
  ...Object.fromEntries(['ar', 'id', 'ms'].map((code) => [code, [DATE_PATTERN, PAY_STEP]])),
};

/** Names and patterns that don't depend on a translator's taste. */
const fixed: Record<string, Table> = {
  th: { 브람벨트: 'Bramvelt' },
  tl: { 브람벨트: 'Bramvelt' },
  ms: { 브람벨트: 'Bramvelt' },
  id: { 브람벨트: 'Bramvelt', 수정하기: 'Edit', 확인: 'OK', 누적: 'Total', '셀럽 편집': 'Celebrity edit' },
  en: { [DATE_PATTERN]: 'MM/dd/yyyy', [PAY_STEP]: '', 브람벨트: 'Bramvelt' },
  ar: { 카투사: 'KATUSA', '셀럽 편집': 'Celebrity edit', 브람벨트: 'Bramvelt' },
  ja: { [DATE_PATTERN]: 'yyyy年MM月dd日', 원사: 'SGM', '셀럽 편집': 'Celebrity edit' },
  ru: { [DATE_PATTERN]: 'yyyy год MM месяцев dd дней', 브람벨트: 'Bramvelt' },
  tr: { 브람벨트: 'Bramvelt' },
  vi: { 브람벨트: 'Bramvelt' },
  'zh-CN': { [DATE_PATTERN]: 'yyyy年MM月dd日', 브람벨트: 'Bramvelt' },
  'zh-TW': { [DATE_PATTERN]: 'yyyy年MM月dd日', 브람벨트: 'Bramvelt' },
  es: { '셀럽 편집': 'Celebrity edit', 카투사: 'KATUSA', 곰신: 'Gomsin', 기타: 'ETC', 브람벨트: 'Bramvelt' },
  'pt-BR': { '셀럽 편집': 'Celebrity edit', 카투사: 'KATUSA', 브람벨트: 'Bramvelt' },
  fr: { '셀럽 편집': 'Celebrity edit', 카투사: 'KATUSA', 곰신: 'Gomsin', 브람벨트: 'Bramvelt' },
  it: {
    원사: 'SGM',
    '셀럽 편집': 'Celebrity edit',
    '응원하기 홈': 'Cheer Home',
    카투사: 'KATUSA',
    곰신: 'Gomsin',
    브람벨트: 'Bramvelt',
  },
};

/** Names that only the server knows. */
const sent = ['스팸, 광고', '음란성, 선정성 글', '욕설, 비속어, 혐오 발언', '군 보안 위반', '개인정보 노출'];

const codes = languages.filter((code) => code !== 'ko');
const read = (code: string) => JSON.parse(readFileSync(join(__dirname, `${code}.json`), 'utf8')) as Table;
// The compiler sees to it that English holds every text of the code.
const keys = Object.keys(read('en')).toSorted();

/** Placeholders and tags, the latter with the placeholders between them. */
const partsOf = (text: string) =>
  [...text.matchAll(/{{\w+}}|<(\d)>.*?<\/\1>/g)].map(([part]) => part).toSorted();
/**
 * A text without a break counts as 1. A translation may have fewer lines than its key, but not
 * more.
 */
const breaksOf = (text: string) => text.split('\n').length;

/**
 * Each fault is named with whether it applies, and only those that do become messages, so a sound
 * text gives an empty list. For the date pattern, "MM/dd/yyyy" leaves just "//" and passes, while
 * "DD/MM/yyyy" would leave "DD" and fail.
 */
function faultsOf(key: string, value: string, code: string) {
  const mayBeEmpty = code === 'en' && key === PAY_STEP;
  // Both Chinese tables may keep Korean letters, but in this one text only.
  const keepsKorean = code.startsWith('zh') && key === '브람벨트 응원하기';
  return Object.entries({
    'is empty': value === '' && !mayBeEmpty,
    'has blanks at its edges': value !== value.trim(),
    'holds Korean': /[ㄱ-ㅎㅏ-ㅣ가-힣]/.test(value) && !keepsKorean,
    'has other placeholders or tags': partsOf(key).join() !== partsOf(value).join(),
    'parts the time from its unit': key.includes('{{time}}') && !value.includes('{{time}}{{timeUnit}}'),
    'has more lines': breaksOf(value) > breaksOf(key),
    'is no date pattern': key === DATE_PATTERN && /[A-Za-z]/.test(value.replace(/yyyy|MM|dd/g, '')),
  })
    .filter(([, isSo]) => isSo)
    .map(([fault]) => `"${key}" ${fault}: "${value}"`);
}

// Only the number is compared. A table under a wrong name is found when the tests below read each
// language by its code.
test('every language has a table', () =>
  expect(readdirSync(__dirname).filter((name) => name.endsWith('.json'))).toHaveLength(codes.length));

test('no table holds a text that has left the code', () => {
  const sources = join(__dirname, '..');
  // Tests are passed over, or a text that only they mention would count as used.
  const code = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.tsx?$/.test(path) && !path.includes('.test.'))
    .map((path) => readFileSync(join(sources, path), 'utf8'))
    .join('\n');
  // A text is in use if it stands in single or double quotes, or right before a colon.
  const isGone = (key: string) => {
    // Reading the JSON made real line breaks, while the code has them written as a backslash and
    // an n.
    const text = key.replaceAll('\n', '\\n');
    // The name of a choice can be its text.
    return !sent.includes(key) && ![`'${text}'`, `"${text}"`, `${text}:`].some((it) => code.includes(it));
  };
  // Compared with an empty list, so that a failure prints the texts to remove.
  expect(keys.filter(isGone)).toEqual([]);
});

test.each(codes)('%s holds every text, each whole', (code) => {
  // A language that leaves nothing out has no entry there, and must then hold every key.
  const table = read(code);
  // In one order, so that tables can be compared line by line.
  expect(Object.keys(table)).toEqual(keys.filter((key) => !leftOut[code]?.includes(key)));
  // All faults of a language are gathered first, so one run shows them all.
  expect(Object.entries(table).flatMap(([key, value]) => faultsOf(key, value, code))).toEqual([]);
  expect(table).toMatchObject(fixed[code] ?? {});
});
