import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { SheetHost } from '@/design/sheet/sheet-host';
import { useIsNewCalculator, useIsNewCalculatorHydrated } from '@/frame/ads/calculator-choice';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useShouldHideV480Features } from '@/frame/tabs/use-should-hide-v480-features';
import { useForgetEditedSoldier } from '@/soldiers/records/edit/edited-soldier';
import { ProfileImageUploadActionContextProvider } from '@/soldiers/photo/profile-image-upload-action-context';

import { LegacyCalculatorScreenDataFetcher } from './legacy/legacy-calculator-screen';
import { CalculatorScreenDataFetcher } from './new-design/calculator-screen';
import { IsNewUserContextProvider, isNewUserContextProviderFragment, useIsNewUserContext } from './new-user';
import { SoldierBottomSheetProviders } from './settings-sheet/soldier-bottom-sheet-providers';
import { SoldierBottomSheets, soldierBottomSheetsFragment } from './settings-sheet/soldier-bottom-sheets';

const getCalculatorScreenSwitcherQuery = graphql(
  `
    query GetCalculatorScreenSwitcherQuery {
      ...IsNewUserContextProviderFragment
      getSoldierList {
        id
        ...SoldierBottomSheetsFragment
      }
    }
  `,
  [isNewUserContextProviderFragment, soldierBottomSheetsFragment],
);

export function CalculatorPage() {
  usePageView(LogEvent.pv.dischargeTracker);
  useForgetEditedSoldier();
  return (
    <SafeAreaViewFixed>
      <CalculatorScreenSwitcherDataFetcher />
    </SafeAreaViewFixed>
  );
}

function CalculatorScreenSwitcherDataFetcher() {
  const isChoiceKnown = useIsNewCalculatorHydrated();
  const { data, loading, refetch } = useCustomQuery(getCalculatorScreenSwitcherQuery);

  if (!isChoiceKnown || !data) {
    return <NotThereYet isLoading={!isChoiceKnown || loading} onRetry={refetch} />;
  }

  return (
    <IsNewUserContextProvider data={data}>
      <SoldierBottomSheetProviders>
        <ProfileImageUploadActionContextProvider>
          <SheetHost>
            <CalculatorScreenSwitcher />
            <SoldierBottomSheets data={data.getSoldierList ?? []} />
          </SheetHost>
        </ProfileImageUploadActionContextProvider>
      </SoldierBottomSheetProviders>
    </IsNewUserContextProvider>
  );
}

function CalculatorScreenSwitcher() {
  const isLegacyForced = useShouldHideV480Features();
  const isNewUser = useIsNewUserContext();
  const isNewCalculator = useIsNewCalculator();
  const isNewDesign = !isLegacyForced && (isNewUser || isNewCalculator === true);
  return isNewDesign ? <CalculatorScreenDataFetcher /> : <LegacyCalculatorScreenDataFetcher />;
}
