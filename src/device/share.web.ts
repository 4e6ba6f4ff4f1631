import type * as phone from './share';

const FILE_NAME = 'bramvelt.jpg';

function download(file: File) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

/** A browser that can't share downloads the picture, which counts as shared. */
export const sharePicture: typeof phone.sharePicture = async ({ title, url }) => {
  const blob = await (await fetch(url)).blob();
  const file = new File([blob], FILE_NAME, { type: 'image/jpeg' });
  const content = { files: [file], ...(title !== undefined && { title }) };
  if (navigator.canShare?.(content)) {
    try {
      await navigator.share(content);
      return true;
    } catch (failure) {
      if (failure instanceof DOMException && failure.name === 'AbortError') return false;
      // Others refuse because the press is too long ago by now.
    }
  }
  download(file);
  return true;
};

/** A browser that can't share copies the address, which counts as shared. */
export const shareLink: typeof phone.shareLink = async (url) => {
  try {
    if (navigator.canShare?.({ url })) await navigator.share({ url });
    else await navigator.clipboard.writeText(url);
    return true;
  } catch {
    return false;
  }
};
