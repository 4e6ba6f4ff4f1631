/*
 * Feeds mocked locale lists to getDeviceLocale and compares the codes it answers.
 */
import { getLocales, type Locale } from 'expo-localization';

import { getDeviceLocale } from './locale';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

// In the first case the tag and the language code disagree, so "id" comes out only if the tag is
// read.
test.each([
  [
    'Indonesian on an older Android',
    [{ languageTag: 'id-ID', languageCode: 'in', regionCode: 'ID' }],
    'id',
    'ID',
  ],
  ['a language without a region', [{ languageTag: 'en', languageCode: 'en', regionCode: null }], 'en', null],
  ['no language', [], null, null],
])('%s', (_, locales, language, region) => {
  jest.mocked(getLocales).mockReturnValue(locales as unknown as [Locale]);
  expect(getDeviceLocale()).toEqual({ language, region });
});
