/*
 * Runs the licence script on the working directory, so the tests must start at the project's root
 * with its packages installed. The first test checks the list as a whole, the second a few known
 * packages.
 */
import { readLicenses } from '../../../scripts/licenses';

const licenses = readLicenses(process.cwd());
const find = (name: string) => licenses.find(({ libraryName }) => libraryName === name);

test('every package has a name, a version, a licence and a description, in order, and nothing empty', () => {
  const names = licenses.map(({ libraryName }) => libraryName);
  // One comparison catches both repeats and disorder: ['b', 'a', 'a'] would be held against ['a',
  // 'b'].
  expect(names).toEqual([...new Set(names)].sort());
  expect(
    licenses.filter(
      ({ version, _license, _description }) => !/^\d+\.\d+\.\d+$/.test(version) || !_license || !_description,
    ),
  ).toEqual([]);
  // Searching the serialised text also finds empty or null values in nested objects, such as an
  // author's.
  expect(JSON.stringify(licenses)).not.toMatch(/:(""|null)/);
});

test('short forms in a package are written out, and a second licence is not forgotten', () => {
  expect(find('react-native-webview')).toMatchObject({
    author: { name: 'Jamon Holmgren', email: 'jamon@infinite.red' },
  });
  expect(find('date-fns')?.repository).toEqual({ type: 'git', url: 'https://github.com/date-fns/date-fns' });
  const font = find('@expo-google-fonts/nanum-pen-script');
  expect(font?._license).toBe('(MIT AND OFL-1.1)');
  // `[^]` matches line breaks too, so the two licences may stand any number of lines apart.
  expect(font?._licenseContent).toMatch(/MIT[^]*SIL OPEN FONT LICENSE/i);
  expect(find('franc')).not.toHaveProperty('_licenseContent');
});
