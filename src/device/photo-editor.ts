import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface Square {
  x: number;
  y: number;
  size: number;
}

/** Width and height in pixels, the way the photo is held. */
export async function measurePhoto(uri: string) {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  return { width, height };
}

/** Cuts a square out of a photo and answers the new file, a JPEG whatever the photo was. */
export async function cutSquare(uri: string, { x, y, size }: Square, side: number) {
  const image = await ImageManipulator.manipulate(uri)
    .crop({ originX: x, originY: y, width: size, height: size })
    .resize({ width: side, height: side })
    .renderAsync();
  const file = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  return file.uri;
}
