import type * as phone from './photo-picker';

function chooseFiles({ multiple }: { multiple: boolean }) {
  return new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = multiple;
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });
}

const chooseFile = async () => (await chooseFiles({ multiple: false }))[0];

/** A photo's address ends with the page. One that is small enough to be kept with a draft becomes its own address. */
const KEPT_SIZE = 300_000;

const readAsAddress = (file: Blob) =>
  new Promise<string | null>((resolve) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(reader.result as string));
    reader.addEventListener('error', () => resolve(null));
    reader.readAsDataURL(file);
  });

const toAddress = (file: Blob) => (file.size <= KEPT_SIZE ? readAsAddress(file) : URL.createObjectURL(file));

/** In pixels: sharp on every phone, and mostly small enough to be kept. */
const SQUARE_SIZE = 960;

/** A browser has no tool for cutting: here the photo's middle is taken. */
export const pickSquarePhoto: typeof phone.pickSquarePhoto = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  const photo = await createImageBitmap(file).catch(() => undefined);
  if (!photo) return null;

  const size = Math.min(photo.width, photo.height);
  const drawnSize = Math.min(size, SQUARE_SIZE);
  const canvas = document.createElement('canvas');
  canvas.width = drawnSize;
  canvas.height = drawnSize;
  const left = (photo.width - size) / 2;
  const top = (photo.height - size) / 2;
  canvas.getContext('2d')?.drawImage(photo, left, top, size, size, 0, 0, drawnSize, drawnSize);
  photo.close();
  const square = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, file.type, 0.92));
  return square && toAddress(square);
};

export const pickSquareLibraryPhoto: typeof phone.pickSquareLibraryPhoto = async () => {
  const uri = await pickSquarePhoto();
  return uri ? { id: null, uri } : (uri as null | undefined);
};

export const pickPhoto: typeof phone.pickPhoto = async () => {
  const file = await chooseFile();
  if (!file) return undefined;
  const photo = await createImageBitmap(file).catch(() => undefined);
  if (!photo) return null;
  photo.close();
  return toAddress(file);
};

export const pickPhotos: typeof phone.pickPhotos = async () => {
  const files = await chooseFiles({ multiple: true });
  return Promise.all(
    files.map(async (file) => {
      const uri = URL.createObjectURL(file);
      const photo = await createImageBitmap(file).catch(() => undefined);
      // What is no picture fails when it is uploaded, where the person sees which one it was.
      if (!photo) return { uri, width: 1, height: 1 };
      const { width, height } = photo;
      photo.close();
      return { uri, width, height };
    }),
  );
};

/** The browser's chooser hands over only what was chosen. */
export const askForPhotoAccess: typeof phone.askForPhotoAccess = () => Promise.resolve();
