import type * as phone from './capture';

/** The library draws from a copy of the page, which lacks the fonts that a script declared. */
async function lendFonts(copy: Document) {
  for (const face of document.fonts) if (face.status === 'loaded') copy.fonts.add(face);
  await copy.fonts.ready;
}

export const captureView: typeof phone.captureView = async (view) => {
  // Large, and needed by few.
  const { default: html2canvas } = await import('html2canvas');
  // The library finds out where text stands with the help of an inline picture, which our base styles make a block.
  const inlinePictures = document.createElement('style');
  inlinePictures.textContent = 'body > div:last-child img { display: inline !important }';
  document.head.append(inlinePictures);
  try {
    const picture = await html2canvas(view.current as unknown as HTMLElement, {
      useCORS: true,
      logging: false,
      onclone: lendFonts,
    });
    return picture.toDataURL('image/jpeg', 0.9);
  } finally {
    inlinePictures.remove();
  }
};
