import Share from 'react-native-share';

export interface SharedPicture {
  title?: string;
  /** Of a JPEG file, as `captureView` answers it. */
  url: string;
}

/** Offers a picture to the phone's other apps; answers whether one of them took it. */
export async function sharePicture({ title, url }: SharedPicture) {
  const { success } = await Share.open({
    ...(title !== undefined && { title }),
    url,
    type: 'image/jpeg',
    showAppsToView: true,
    failOnCancel: false,
  });
  return success;
}

/** Offers an address to the phone's other apps; answers whether one of them took it. */
export async function shareLink(url: string) {
  try {
    return (await Share.open({ url, failOnCancel: false })).success;
  } catch {
    return false;
  }
}
