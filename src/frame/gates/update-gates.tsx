import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { hideSplashScreen } from '@/device/splash-screen';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderText,
} from '@/design/dialog';

import { checkShouldUpdate } from './check-should-update';
import { useGateAnswers } from './gate-answers';
import { MaintenanceLayout } from './maintenance-layout';
import { openAppStorePage } from './store-page';

/** The first gate: an app below the required version goes no further. */
export function CheckShouldRequiredUpdateLayout() {
  const answers = useGateAnswers();
  if (!answers) return null;
  if (checkShouldUpdate(answers.requiredVersion).shouldUpdate) return <AppRequiredUpdateDialogContainer />;
  return <CheckShouldOptionalUpdateLayout version={answers.optionalVersion} />;
}

function CheckShouldOptionalUpdateLayout({ version }: { version: string | null }) {
  return checkShouldUpdate(version).shouldUpdate ? <ShouldOptionalUpdateLayout /> : <MaintenanceLayout />;
}

function ShouldOptionalUpdateLayout() {
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return <MaintenanceLayout />;
  return <AppOptionalUpdateDialogContainer onAction={() => setIsClosed(true)} />;
}

function AppRequiredUpdateDialogContainer() {
  const { t } = useTranslation();
  return (
    <UpdateDialog mark="🚨">
      <SolidButton size="xl" className="flex-1" onPress={openAppStorePage}>
        <SolidButtonText>{t('확인')}</SolidButtonText>
      </SolidButton>
    </UpdateDialog>
  );
}

function AppOptionalUpdateDialogContainer({ onAction }: { onAction: () => void }) {
  const { t } = useTranslation();
  const update = () => {
    openAppStorePage();
    onAction();
  };
  return (
    <UpdateDialog mark="🔔" onOpenChange={onAction}>
      <SolidButton size="xl" variant="tertiary" className="flex-1" onPress={onAction}>
        <SolidButtonText>{t('닫기')}</SolidButtonText>
      </SolidButton>
      <SolidButton size="xl" variant="danger" className="flex-1" onPress={update}>
        <SolidButtonText>{t('확인')}</SolidButtonText>
      </SolidButton>
    </UpdateDialog>
  );
}

interface UpdateDialogProps {
  mark: string;
  onOpenChange?: () => void;
  children: ReactNode;
}

function UpdateDialog({ mark, onOpenChange, children }: UpdateDialogProps) {
  const { t } = useTranslation();
  return (
    <View className="flex-1" onLayout={hideSplashScreen}>
      <Dialog open {...(onOpenChange && { onOpenChange })}>
        <DialogContent>
          <DialogHeader>
            <DialogHeaderText>
              {mark} {t('알림')}
            </DialogHeaderText>
          </DialogHeader>
          <DialogBody variant="text">
            <DialogBodyText>
              {t('업데이트가 필요합니다. 더 나은 기능과 보안을 위해 업데이트해주세요!')}
            </DialogBodyText>
          </DialogBody>
          <DialogFooter orientation="horizontal">{children}</DialogFooter>
        </DialogContent>
      </Dialog>
    </View>
  );
}
