/*
 * Follows a real file from the mocked library through getPhotos to getReadableFile and checks that
 * its text can still be read.
 */
import { File, Paths } from 'expo-file-system';
import { getAssetsAsync } from 'expo-media-library/legacy';

import { getPhotos } from './photo-library';
import { getReadableFile } from './readable-file';

jest.mock('expo-media-library/legacy', () => ({ getAssetsAsync: jest.fn() }));

test.each([
  ['photo.jpg', false],
  ['휴가 #1 100%.jpg', true],
])('the photo %s of the library can be read (from a copy: %s)', async (name, isCopied) => {
  const taken = new File(Paths.document, name);
  taken.create();
  // The file holds its own name, so the last check proves that the right one was read.
  taken.write(name);
  // Decoded, because the mock has to give the bare path, with # and % unescaped.
  const path = `${decodeURIComponent(Paths.document.uri).replace(/^file:\/\//, '')}${name}`;
  const assets = [{ id: '1', uri: `file://${path}` }];
  jest.mocked(getAssetsAsync).mockResolvedValue({ assets } as never);
  const { photos } = await getPhotos({ count: 1 });
  const uri = await getReadableFile(photos[0]?.uri ?? '');
  expect(uri).toMatch(isCopied ? /\/[\w-]+\.jpg$/ : /\/photo\.jpg$/);
  expect(await new File(uri).text()).toBe(name);
});
