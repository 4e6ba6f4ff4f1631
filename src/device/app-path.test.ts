/*
 * Checks which addresses from outside become a path in the app. After the app's scheme, slashes,
 * backslashes and tabs shrink to one slash; without it, a second slash makes the answer undefined.
 */
import { appPathOf } from './app-path';

test.each([
  ['/soldiers?soldierId=3', '/soldiers?soldierId=3'],
  ['/', '/'],
  ['bramvelt://community/posts/7', '/community/posts/7'],
  ['BRAMVELT:community', '/community'],
  ['bramvelt:///another.site', '/another.site'],
  ['bramvelt://\\another.site', '/another.site'],
  ['bramvelt:/\t/another.site', '/another.site'],
  ['//another.site', undefined],
  ['/\\another.site', undefined],
  ['/\n/another.site', undefined],
  ['https://another.site', undefined],
  ['javascript://%0Aalert(1)', undefined],
  ['', undefined],
])('%j asks for %s', (address, path) => expect(appPathOf(address)).toBe(path));
