/*
 * Serves a fixed set of bundled pictures as if they were the device's photo library. Albums are
 * lists of picture names, a name doubles as the photo's id, and the page cursor is an offset into
 * the list written as a string.
 */
import autumn from '../../assets/album/autumn.jpg';
import beach from '../../assets/album/beach.jpg';
import blossoms from '../../assets/album/blossoms.jpg';
import cake from '../../assets/album/cake.jpg';
import coffee from '../../assets/album/coffee.jpg';
import concert from '../../assets/album/concert.jpg';
import music from '../../assets/album/music.jpg';
import night from '../../assets/album/night.jpg';
import picnic from '../../assets/album/picnic.jpg';
import snow from '../../assets/album/snow.jpg';
import sunset from '../../assets/album/sunset.jpg';
import train from '../../assets/album/train.jpg';

import { standIns } from './browser-stand-ins';
import type * as phone from './photo-library';

/**
 * The order of the keys is the order in which the first album shows the pictures.
 */
const pictures = {
  concert,
  blossoms,
  beach,
  cake,
  picnic,
  music,
  snow,
  sunset,
  coffee,
  night,
  autumn,
  train,
};
type Name = keyof typeof pictures;

/** No page may look into a person's photos: these few stand for them. */
const albums: { id: string; title: string; names: Name[] }[] = [
  { id: 'recent', title: '최근 항목', names: Object.keys(pictures) as Name[] },
  { id: 'journeys', title: '여행', names: ['beach', 'snow', 'sunset', 'train'] },
];

export const getPhotoAccess: typeof phone.getPhotoAccess = async () => standIns.photoAccess;

export const getAlbums: typeof phone.getAlbums = async () =>
  albums.map(({ id, title, names }) => ({ id, title, count: names.length }));

export const getPhotos: typeof phone.getPhotos = async ({ albumId, after = '0', count }) => {
  // A missing or unknown album id falls back to the first album, which holds every picture.
  const names = (albums.find(({ id }) => id === albumId) ?? albums[0])?.names ?? [];
  const start = Number(after);
  // With 12 pictures and a count of 5, the pages start at 0, 5 and 10; the last has two photos and
  // no next, since 10 + 5 is not below 12.
  return {
    photos: names.slice(start, start + count).map((id) => ({ id, uri: pictures[id].uri })),
    next: start + count < names.length ? String(start + count) : undefined,
  };
};

export const watchPhotos: typeof phone.watchPhotos = () => () => undefined;
