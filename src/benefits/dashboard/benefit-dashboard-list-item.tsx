/*
 * Puts the benefit cards under a section header with a button to the full list, and passes the
 * visibility props through to the cards.
 */
import { useTranslation } from 'react-i18next';

import { DashboardSection, MoreButton } from '@/design/section-header';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';

import { DashboardBenefitCardSection, type SectionVisibility } from './dashboard-benefit-card-section';

/** The home dashboard's section of recommended benefits. Fans have none. */
export function BenefitDashboardListItem(props: SectionVisibility) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  // Stands after the other hooks, so their order stays the same when the user type changes. With
  // no current user the comparison fails and the section is drawn.
  if (useCurrentUser()?.userType === UserType.팬) return null;
  return (
    <DashboardSection
      title={t('혜택')}
      right={<MoreButton title="전체 보기" onPress={() => openScreen('/(authenticated)/benefit/stack')} />}
    >
      <DashboardBenefitCardSection.Container {...props} />
    </DashboardSection>
  );
}
