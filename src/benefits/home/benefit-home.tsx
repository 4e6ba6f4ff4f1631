/*
 * Frames the benefit page: a title bar over the tabbed catalogue. BenefitTab.Container supplies
 * the routes and the header, BenefitTab.Root lays them out, and each scene goes through
 * Config.renderScene with the list component from the caller. Screens that differ only in how
 * their list is drawn share everything else.
 */
import type { ComponentType } from 'react';

import { MainAppBar, MainAppBarTitle, MainAppBarTitleText } from '@/design/app-bar/main-app-bar';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';

import type { BenefitListProps } from './benefit-list';
import { BenefitTab } from './benefit-tab';

/** The catalogue under its title, whose lists the given component draws. */
export function BenefitHome({ list }: { list: ComponentType<BenefitListProps> }) {
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <MainAppBar>
        <MainAppBarTitle>
          <MainAppBarTitleText>혜택</MainAppBarTitleText>
        </MainAppBarTitle>
      </MainAppBar>
      <BenefitTab.Container>
        {(props) => (
          <BenefitTab.Root
            {...props}
            renderScene={({ route }) => BenefitTab.Config.renderScene({ route, Component: list })}
          />
        )}
      </BenefitTab.Container>
    </SafeAreaViewFixed>
  );
}
