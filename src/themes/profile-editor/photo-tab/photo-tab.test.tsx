/*
 * Tests the photo tab against a mocked photo library: access, the order and paging of albums, and
 * an open cropper during a library change. Each test sets the library's answers before it calls
 * open, which renders the tab inside a real form and lets the first promises settle. Returning to
 * the app and changing the library are played by calling the listener that the mock received last.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import type { FlatListProps } from 'react-native';

import { FadeInImage } from '@/design/fade-in-image';
import { watchForeground } from '@/device/foreground';
import * as library from '@/device/photo-library';

import { NO_PHOTO } from '../profile-form';

import { PhotoTab } from './photo-tab';

jest.mock('@/device/photo-library');
jest.mock('@/device/photo-picker', () => ({}));
// A bare element name is enough for the last test to find the cropper and read its props.
jest.mock('./photo-cropper', () => ({ PhotoCropper: 'photo-cropper' }));
jest.mock('@/device/open-link', () => ({ openAppSettings: jest.fn() }));
jest.mock('@/device/foreground', () => ({ watchForeground: jest.fn(() => () => undefined) }));
jest.mock('@/design/scroll/custom-recycler-list', () => {
  const { FlatList } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    // Up to 99 rows are drawn in the first pass, so that the number of tiles doesn't depend on
    // layout or scrolling.
    CustomRecyclerList: (props: FlatListProps<unknown>) => (
      <FlatList testID="photos" initialNumToRender={99} {...props} />
    ),
  };
});

const device = jest.mocked(library);
/**
 * Address and id are equal, so photos() can be checked against ids: page('b', 24, 2) holds b24 and
 * b25.
 */
const page = (album: string, start: number, count: number, next?: string) => ({
  photos: Array.from({ length: count }, (_, index) => {
    const id = `${album}${start + index}`;
    return { id, uri: id };
  }),
  next,
});
const photos = () => screen.UNSAFE_queryAllByType(FadeInImage).map(({ props }) => props['source']);

function Screen() {
  const form = useForm({ defaultValues: { profileImage: NO_PHOTO, profileTheme: null } });
  return (
    <FormProvider {...form}>
      <PhotoTab />
    </FormProvider>
  );
}

async function open(access: library.PhotoAccess) {
  device.getPhotoAccess.mockResolvedValue(access);
  // The effect returns this result as its cleanup, so the mock has to give back a function.
  device.watchPhotos.mockReturnValue(() => undefined);
  render(<Screen />);
  await act(async () => undefined);
}

test('photos show as soon as the person comes back from the settings', async () => {
  device.getAlbums.mockResolvedValue([{ id: 'v', title: '동영상', count: 9 }]);
  // The album claims nine items but yields no photo, so findAlbums must drop it.
  device.getPhotos.mockResolvedValue(page('v', 0, 0));
  await open('none');
  expect(screen.getByText('사진에 접근할 수 있도록 허용해 주세요.')).toBeTruthy();

  device.getPhotoAccess.mockResolvedValue('all');
  await act(async () => jest.mocked(watchForeground).mock.lastCall?.[0].onReturn());
  // There are only videos.
  expect(screen.getByText('앨범에 사진이 없어요.')).toBeTruthy();
});

test('the fullest album comes first, grows by pages, and begins anew when the library changes', async () => {
  device.getAlbums.mockResolvedValue([
    { id: 'a', title: '작은 앨범', count: 3 },
    { id: 'b', title: '큰 앨범', count: 30 },
    { id: 'c', title: '같은 앨범', count: 30 },
  ]);
  // A count of 1 is the probe by findAlbums, a call with after asks for the second page, and the
  // rest get a full first page.
  device.getPhotos.mockImplementation(async ({ albumId = '', after, count }) =>
    count === 1 ? page(albumId, 0, 1) : after ? page(albumId, 24, 2) : page(albumId, 0, 24, 'next'),
  );
  await open('all');
  // Two albums hold 30 items. Sorting is stable, so the one the library named first stays in
  // front.
  expect(screen.getByText('큰 앨범')).toBeTruthy();
  expect(photos()).toHaveLength(24);

  // The answer to the second page comes after the library has changed.
  let answer = (_: library.PhotoPage) => {};
  // Holds back the next call only; later calls fall to the implementation above.
  device.getPhotos.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const reachEnd = () => act(async () => fireEvent(screen.getByTestId('photos'), 'endReached'));
  await reachEnd();
  await act(async () => device.watchPhotos.mock.lastCall?.[0]());
  // This answer belongs to the grid that the changed key has unmounted, so its two photos must not
  // join the new list.
  await act(async () => answer(page('old', 24, 2)));
  expect(photos()).toHaveLength(24);

  await reachEnd();
  expect(photos()).toHaveLength(26);
  expect(photos().at(-1)).toBe('b25');
});

// Each kind of access has its own component with a grid and an edit bar. Moving the key from the
// grid to their common parent would close the cropper and fail here.
test.each(['all', 'limited'] as const)(
  'a change of the library leaves the cropper open (%s)',
  async (access) => {
    device.getAlbums.mockResolvedValue([{ id: 'a', title: '앨범', count: 3 }]);
    device.getPhotos.mockResolvedValue(page('a', 0, 3));
    await open(access);
    fireEvent.press(screen.getByRole('radio', { name: '사진 2' }));
    fireEvent.press(screen.getByText('편집'));
    device.getPhotos.mockResolvedValue(page('a', 0, 4));
    await act(async () => device.watchPhotos.mock.lastCall?.[0]());
    expect(photos()).toHaveLength(4);
    // Labels count from 1 and ids from 0, so the second photo is a1.
    expect(screen.UNSAFE_getByType('photo-cropper' as never).props).toHaveProperty('uri', 'a1');
  },
);
