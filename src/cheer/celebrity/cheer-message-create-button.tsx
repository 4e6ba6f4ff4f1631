import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FloatingWriteButton } from '@/design/floating-write-button';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { UserType } from '@/frame/user-type/user-type';

import { useWriteCheerMessage } from '../writer/use-write-cheer-message';

const WRITERS = [UserType.팬, UserType.곰신];

export function CheerMessageCreateButtonContainer({ celebrityId }: { celebrityId: number }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { write, isChecking, sheets } = useWriteCheerMessage(WRITERS);
  const press = () => {
    void logEvent(LogEvent.cl.cheerWriteButton);
    write(celebrityId);
  };
  return (
    <>
      <FloatingWriteButton
        label={t('응원하기')}
        isLoading={isChecking}
        bottomInset={bottom}
        onPress={press}
      />
      {sheets}
    </>
  );
}
