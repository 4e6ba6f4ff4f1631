/*
 * Runs the store against AsyncStorage to check what is written and that it can be read back. The
 * first half compares the saved text, the second puts that text back and rehydrates, as a restart
 * would.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { useTemporaryProfileImageStore } from './temporary-profile-image';

test('photos kept on the device survive a restart', async () => {
  const { actions } = useTemporaryProfileImageStore.getState();
  actions.setTemporaryProfileImage('3', 'data:image/png;base64,AAAA');
  actions.setTemporaryProfileImage('4', 'https://example.com/4.png');
  actions.deleteTemporaryProfileImage('4');
  const key = 'calculator:temporaryProfileImage';
  const kept = await AsyncStorage.getItem(key);
  expect(JSON.parse(kept ?? '')).toEqual({
    state: { temporaryProfileImage: { 3: 'data:image/png;base64,AAAA' } },
    version: 0,
  });

  // Deleting empties the saved copy too, so the earlier text must be written back before
  // rehydrating.
  actions.deleteTemporaryProfileImage('3');
  await AsyncStorage.setItem(key, kept ?? '');
  await useTemporaryProfileImageStore.persist.rehydrate();
  expect([...useTemporaryProfileImageStore.getState().temporaryProfileImage]).toEqual([
    ['3', 'data:image/png;base64,AAAA'],
  ]);
});
