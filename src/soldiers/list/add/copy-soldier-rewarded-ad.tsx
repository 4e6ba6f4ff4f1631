import { type PropsWithChildren, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { AdmobUnitIds } from '@/frame/ads/unit-ids';
import { useRewardAction } from '@/frame/ads/use-reward-action';
import { createProvidedContext } from '@/frame/storage/provided';

import { useSoldierListContext } from '../stores';

interface RewardedAd {
  isLoading: boolean;
  /** Runs the action for a watched ad; the first soldier costs none. */
  execute: (action: () => void) => void;
}

const [CopySoldierRewardedAdContext, useCopySoldierRewardedAdContext] = createProvidedContext<RewardedAd>(
  'Missing CopySoldierRewardedAdContextProvider',
);
export { useCopySoldierRewardedAdContext };

/** One ad for all rows. */
export function CopySoldierRewardedAdContextProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const pendingAction = useRef<() => void>(undefined);
  const { isLoading, execute } = useRewardAction(
    AdmobUnitIds.reward.celebrityProfileDownload,
    () => pendingAction.current?.(),
    {
      title: t('셀럽의 군인 프로필 복사'),
      message: t('광고를 보고 셀럽의 군인 프로필을 추가해 보세요!'),
    },
    { skip: useSoldierListContext().length === 0 },
  );
  const executeWith = (action: () => void) => {
    pendingAction.current = action;
    execute();
  };
  return (
    <CopySoldierRewardedAdContext value={{ isLoading, execute: executeWith }}>
      {children}
    </CopySoldierRewardedAdContext>
  );
}
