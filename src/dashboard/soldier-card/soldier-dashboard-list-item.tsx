import { DashboardListItemContainer } from '@/design/section-header';

import { SoldierListFetcher } from './soldier-list';

export function SoldierDashboardListItem() {
  return (
    <DashboardListItemContainer>
      <SoldierListFetcher />
    </DashboardListItemContainer>
  );
}
