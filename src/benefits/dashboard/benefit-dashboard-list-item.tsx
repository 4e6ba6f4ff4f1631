import { useTranslation } from 'react-i18next';

import {
  DashboardListItemContainer,
  MoreButton,
  SectionHeader,
  SectionHeaderLeft,
  SectionHeaderRight,
  SectionHeaderTitle,
} from '@/design/section-header';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';

import { DashboardBenefitCardSection, type SectionVisibility } from './dashboard-benefit-card-section';

function Header() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  return (
    <SectionHeader>
      <SectionHeaderLeft>
        <SectionHeaderTitle>{t('혜택')}</SectionHeaderTitle>
      </SectionHeaderLeft>
      <SectionHeaderRight>
        <MoreButton title="전체 보기" onPress={() => openScreen('/(authenticated)/benefit/stack')} />
      </SectionHeaderRight>
    </SectionHeader>
  );
}

/** The home dashboard's section of recommended benefits. Fans have none. */
export function BenefitDashboardListItem(props: SectionVisibility) {
  if (useCurrentUser()?.userType === UserType.팬) return null;
  return (
    <DashboardListItemContainer>
      <Header />
      <DashboardBenefitCardSection.Container {...props} />
    </DashboardListItemContainer>
  );
}
