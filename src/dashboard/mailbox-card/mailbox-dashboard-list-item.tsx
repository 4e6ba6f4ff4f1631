import { useTranslation } from 'react-i18next';

import { CardFrame } from '@/design/card-frame';
import { DashboardSection, MoreButton } from '@/design/section-header';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOnReturn } from '@/frame/routing/use-on-return';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { getReceivedLetterListForDashboardQuery } from './documents';
import { StatusSelector } from './status-selector';

/** Whether a letter is on its way to the user, or waits to be read. */
export function MailboxDashboardListItem() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <DashboardSection
      title={t('브람벨트 편지')}
      right={<MoreButton title="내 편지함" onPress={() => openScreen('/mailbox')} />}
    >
      <Main />
    </DashboardSection>
  );
}

function Main() {
  const { data, loading, refetch } = useCustomQuery(getReceivedLetterListForDashboardQuery);
  const reload = () => void refetch().catch(() => undefined);
  // Letters are sent and arrive while the home screen stays open below.
  useOnReturn(reload);
  return (
    <CardFrame className="mx-4 h-[266px] justify-between p-4">
      {data ? (
        <StatusSelector data={data} onOutdated={reload} />
      ) : (
        <NotThereYet isLoading={loading} onRetry={refetch} type="none" />
      )}
    </CardFrame>
  );
}
