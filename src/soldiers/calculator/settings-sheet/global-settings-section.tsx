/*
 * Draws the part of the settings sheet that doesn't depend on which soldier was picked. The
 * section reads its own fragment and hands the result to the row that switches the design, which
 * needs the soldier's id; the row for the percent movement takes no data at all. Both switches
 * show a value from a hook and change it through the actions hook beside it, so nothing here keeps
 * a copy of the setting.
 */
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { List, ListBody, ListDivider } from '@/design/list/list';
import { Switch } from '@/design/switch';
import { useIsNewCalculator, useNewCalculatorActions } from '@/frame/ads/calculator-choice';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import {
  useIsPercentMovementEnabled,
  usePercentMovementActions,
} from '@/soldiers/status/percent/percent-movement';

import { useIsNewUserContext } from '../new-user';

import { ListTitle, SectionHeader } from './list-parts';

const newCalculatorListItemFragment = graphql(`
  fragment NewCalculatorListItemFragment on SoldierV2 {
    id
  }
`);

/**
 * The array hands over the definition of the fragment spread above; a fragment spread in the text
 * has to be listed there as well.
 */
export const globalSettingsSectionFragment = graphql(
  `
    fragment GlobalSettingsSectionFragment on SoldierV2 {
      id
      ...NewCalculatorListItemFragment
    }
  `,
  [newCalculatorListItemFragment],
);

/** What holds for every soldier. */
export function GlobalSettingsSection({ data }: { data: FragmentOf<typeof globalSettingsSectionFragment> }) {
  const { t } = useTranslation();
  // A new user gets no row for changing the design, only the one for the percent movement.
  const isNewUser = useIsNewUserContext();
  return (
    <>
      <SectionHeader title={`${t('전역일계산기')} (${t('전체 적용')})`} />
      {!isNewUser && <NewCalculatorListItem data={readFragment(globalSettingsSectionFragment, data)} />}
      <PercentMovementListItem />
    </>
  );
}

function NewCalculatorListItem({ data }: { data: FragmentOf<typeof newCalculatorListItemFragment> }) {
  const { id } = readFragment(newCalculatorListItemFragment, data);
  const { t } = useTranslation();
  const router = useRouter();
  // The hook may have no answer yet; until it has one, the switch stands at off.
  const isNewCalculator = useIsNewCalculator() ?? false;
  const { toggle } = useNewCalculatorActions();
  const title = t('신규 디자인 적용');

  return (
    <List>
      <ListBody>
        <ListTitle title={title} />
      </ListBody>
      <Switch
        aria-label={title}
        value={isNewCalculator}
        onToggle={() => {
          // The other design opens on the soldier of the address.
          router.setParams({ soldierId: String(id) });
          // Comes second, because the address must name this soldier before the other design takes
          // over.
          toggle();
        }}
      />
      <ListDivider />
    </List>
  );
}

function PercentMovementListItem() {
  const { t } = useTranslation();
  const isEnabled = useIsPercentMovementEnabled();
  const { toggle } = usePercentMovementActions();
  const title = t('퍼센트 움직임');

  return (
    <List>
      <ListBody>
        <ListTitle title={title} />
      </ListBody>
      <Switch aria-label={title} value={isEnabled} onToggle={toggle} />
      <ListDivider />
    </List>
  );
}
