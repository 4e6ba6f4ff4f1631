/*
 * Checks which photo address a save sends, and whether this device's own picture is then done
 * with, for combinations of the form's, the device's and the stored photo.
 */
import { photoToSave } from './photo-address';

const DATA = 'data:image/png;base64,AAAA';
const FILE = 'file:///data/user/0/photo.jpg';
const OLD = 'https://images.test/old';
const NEW = 'https://images.test/new';

// After its title, each row gives chosen, temporary and stored, then the two expected results. In
// the second, the chosen DATA equals the temporary one, so the stored NEW is sent.
test.each([
  ["this device's own picture, left as it is", DATA, DATA, null, null, false],
  ['the same, after another device stored one', DATA, DATA, NEW, NEW, false],
  ["this device's own file, left as it is", FILE, FILE, null, null, false],
  ['a file beside a stored photo', FILE, FILE, OLD, OLD, false],
  ["this device's own address, not stored yet", OLD, OLD, null, OLD, false],
  ["a new photo in place of this device's own", NEW, DATA, OLD, NEW, true],
  ["no photo in place of this device's own", undefined, DATA, OLD, null, true],
  ['the stored photo, left as it is', OLD, undefined, OLD, OLD, false],
  ['no photo in place of the stored one', undefined, undefined, OLD, null, false],
])('saving %s', (_, chosen, temporary, stored, profileImageUrl, isTemporaryOver) => {
  expect(photoToSave({ chosen, temporary, stored })).toEqual({ profileImageUrl, isTemporaryOver });
});
