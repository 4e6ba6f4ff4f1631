import type * as phone from './photo-picker';

function chooseFile() {
  return new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.addEventListener('change', () => resolve(input.files?.[0]));
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });
}

/** A browser has no tool for cutting: here the photo's middle is taken. */
export const pickSquarePhoto: typeof phone.pickSquarePhoto = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  const photo = await createImageBitmap(file).catch(() => undefined);
  if (!photo) return null;

  const size = Math.min(photo.width, photo.height);
  const canvas = document.createElement('canvas');
  canvas.width = size;
  canvas.height = size;
  const left = (photo.width - size) / 2;
  const top = (photo.height - size) / 2;
  canvas.getContext('2d')?.drawImage(photo, left, top, size, size, 0, 0, size, size);
  photo.close();
  const square = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, file.type, 0.92));
  return square ? URL.createObjectURL(square) : null;
};

/** A photo's address ends with the page. One that is small enough to be kept with a draft becomes its own address. */
const KEPT_SIZE = 300_000;

const readAsAddress = (file: File) =>
  new Promise<string | null>((resolve) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(reader.result as string));
    reader.addEventListener('error', () => resolve(null));
    reader.readAsDataURL(file);
  });

export const pickPhoto: typeof phone.pickPhoto = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  const photo = await createImageBitmap(file).catch(() => undefined);
  if (!photo) return null;
  photo.close();
  return file.size <= KEPT_SIZE ? readAsAddress(file) : URL.createObjectURL(file);
};

/** The browser's chooser hands over only what was chosen. */
export const askForPhotoAccess: typeof phone.askForPhotoAccess = () => Promise.resolve();
