/*
 * Checks that a picture ends up in the cache folder, whether it was taken elsewhere and has to be
 * moved or lies there already.
 */
import { File, Paths } from 'expo-file-system';
import { captureRef } from 'react-native-view-shot';

import { captureView } from './capture';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));

test.each(['file:///mock/document/', Paths.cache.uri])(
  'a picture taken into %s lies where other apps may read it',
  async (folder) => {
    const taken = new File(folder, 'picture.jpg');
    taken.create();
    jest.mocked(captureRef).mockResolvedValue(taken.uri);
    const uri = await captureView({ current: null });
    expect([uri, new File(uri).exists]).toEqual([`${Paths.cache.uri}picture.jpg`, true]);
    // The next case creates a file of the same name there.
    new File(uri).delete();
  },
);
