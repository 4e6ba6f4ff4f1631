import { useTranslation } from 'react-i18next';

import {
  DashboardListItemContainer,
  MoreButton,
  SectionHeader,
  SectionHeaderLeft,
  SectionHeaderRight,
  SectionHeaderTitle,
} from '@/design/section-header';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { CardFrame } from '../card-frame';

import { getReceivedLetterListForDashboardQuery } from './documents';
import { StatusSelector } from './status-selector';

/** Whether a letter is on its way to the user, or waits to be read. */
export function MailboxDashboardListItem() {
  return (
    <DashboardListItemContainer>
      <Header />
      <Main />
    </DashboardListItemContainer>
  );
}

function Header() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <SectionHeader>
      <SectionHeaderLeft>
        <SectionHeaderTitle>{t('브람벨트 편지')}</SectionHeaderTitle>
      </SectionHeaderLeft>
      <SectionHeaderRight>
        <MoreButton title="내 편지함" onPress={() => openScreen('/mailbox')} />
      </SectionHeaderRight>
    </SectionHeader>
  );
}

function Main() {
  const { data, loading, refetch } = useCustomQuery(getReceivedLetterListForDashboardQuery);
  return (
    <CardFrame className="mx-4 h-[266px] justify-between p-4">
      {data ? (
        <StatusSelector data={data} onOutdated={() => void refetch().catch(() => undefined)} />
      ) : (
        <NotThereYet isLoading={loading} onRetry={refetch} type="none" />
      )}
    </CardFrame>
  );
}
