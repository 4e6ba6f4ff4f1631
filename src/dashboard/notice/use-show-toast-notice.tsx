/*
 * Joins the latest notice with the store of shown keys and raises a toast when the two don't
 * match. The effect waits for both the stored keys and the notice, shows the toast and records its
 * key at once.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MAIN_APP_BAR_HEIGHT } from '@/design/app-bar/main-app-bar';
import { Toast, ToastButton, ToastButtonText } from '@/design/toast/toast';
import { UNIFIED_BANNER_AD_HEIGHT } from '@/frame/ads/unified-banner-ad';

import { openToastNoticeUrl, useLatestToastNotice } from './toast-notice';
import {
  useHasHydrated,
  useViewedToastNoticeActions,
  useViewedToastNoticeIds,
} from './viewed-toast-notice-store';

/** Shows the latest notice once on this device. */
export function useShowToastNotice() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const notice = useLatestToastNotice();
  const hasHydrated = useHasHydrated();
  const viewedIds = useViewedToastNoticeIds();
  const { addViewedToastNotice } = useViewedToastNoticeActions();

  useEffect(() => {
    // Until the stored keys are read the set is empty, and a notice seen long ago would show
    // again.
    if (!hasHydrated || !notice) return;
    const { id, type, title, url } = notice;
    // Ids are unique only within a type, so the type is part of the key.
    const key = `${type}_${id}`;
    if (viewedIds.has(key)) return;

    Toast.show({
      title: `[${t('공지')}]`,
      description: title,
      position: 'top',
      topOffset: top + MAIN_APP_BAR_HEIGHT + UNIFIED_BANNER_AD_HEIGHT + 24,
      visibilityTime: 5000,
      right: !!url && (
        <ToastButton
          onPress={() => {
            openToastNoticeUrl(url);
            Toast.hide();
          }}
        >
          <ToastButtonText>확인하기</ToastButtonText>
        </ToastButton>
      ),
    });
    // Recorded on showing, not on pressing. The new set runs the effect again, which then stops at
    // the check above, as it does when top or t changes.
    addViewedToastNotice(key);
  }, [addViewedToastNotice, hasHydrated, notice, t, top, viewedIds]);
}
