import type { TFunction } from 'i18next';
import type { RefObject } from 'react';
import type { View } from 'react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { captureView } from '@/device/capture';
import { sharePicture } from '@/device/share';

/** Shares a picture of the view and tells the user how it went. True when it was really shared. */
export async function shareView(view: RefObject<View | null>, t: TFunction): Promise<boolean> {
  try {
    const url = await captureView(view);
    const isShared = await sharePicture({ url, title: t('이미지를 공유합니다.') });
    if (isShared) AlertDialog.success({ title: t('공유가 성공적으로 이루어졌습니다.') });
    return isShared;
  } catch {
    AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });
    return false;
  }
}
