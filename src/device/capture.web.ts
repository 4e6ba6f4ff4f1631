import type * as phone from './capture';

export const captureView: typeof phone.captureView = async (view) => {
  // Large, and needed by few.
  const { captureRef } = await import('react-native-view-shot');
  // The library finds out where text stands with the help of an inline picture, which our base styles make a block.
  const inlinePictures = document.createElement('style');
  inlinePictures.textContent = 'body > div:last-child img { display: inline !important }';
  document.head.append(inlinePictures);
  try {
    return await captureRef(view, { format: 'jpg', quality: 0.9, result: 'data-uri' });
  } finally {
    inlinePictures.remove();
  }
};
