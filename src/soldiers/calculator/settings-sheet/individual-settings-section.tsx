/*
 * Draws the settings that belong to a single soldier: a row that leads to the preview items and a
 * row that hides the percentage. The section works out once whether they may be used and gives
 * both rows the same answer. The soldier comes down as masked fragment data, from which each row
 * unmasks only the fields that it asked for.
 */
import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { useTranslation } from 'react-i18next';

import { List, ListBody, ListDivider, ListRightIcon } from '@/design/list/list';
import { Switch } from '@/design/switch';
import { useIsNewCalculator } from '@/frame/ads/calculator-choice';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useHidePercentage } from '@/soldiers/records/use-hide-percentage';

import { useIsNewUserContext } from '../new-user';

import { ListTitle, SectionHeader } from './list-parts';

const previewItemSettingsListItemFragment = graphql(`
  fragment PreviewItemSettingsListItemFragment on SoldierV2 {
    id
  }
`);

const percentDDayHiddenListItemFragment = graphql(`
  fragment PercentDDayHiddenListItemFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

/**
 * Collects what both rows ask for, so that a parent needs to spread only this one fragment.
 */
export const individualSettingsSectionFragment = graphql(
  `
    fragment IndividualSettingsSectionFragment on SoldierV2 {
      id
      ...PreviewItemSettingsListItemFragment
      ...PercentDDayHiddenListItemFragment
    }
  `,
  [previewItemSettingsListItemFragment, percentDDayHiddenListItemFragment],
);

/** What holds for one soldier. The old design knows none of it. */
export function IndividualSettingsSection({
  data,
}: {
  data: FragmentOf<typeof individualSettingsSectionFragment>;
}) {
  const { t } = useTranslation();
  const isNewUser = useIsNewUserContext();
  const isNewCalculator = useIsNewCalculator() ?? false;
  // A new user can always use the rows. Anybody else needs the new design: with isNewUser false
  // and the design still undefined, isNewCalculator falls back to false and the rows are disabled.
  const isDisabled = !isNewUser && !isNewCalculator;
  // Lifts one layer of masking. The result still hides the fields of the rows, but fits the data
  // prop of either.
  const soldier = readFragment(individualSettingsSectionFragment, data);
  return (
    <>
      <SectionHeader title={`${t('전역일계산기')} (${t('개별 적용')})`} />
      <PreviewItemSettingsListItem data={soldier} isDisabled={isDisabled} />
      <PercentDDayHiddenListItem data={soldier} isDisabled={isDisabled} />
    </>
  );
}

/**
 * Each row puts in the type of its own fragment for Data.
 */
interface ItemProps<Data> {
  data: Data;
  isDisabled: boolean;
}

function PreviewItemSettingsListItem({
  data,
  isDisabled,
}: ItemProps<FragmentOf<typeof previewItemSettingsListItemFragment>>) {
  const { id } = readFragment(previewItemSettingsListItemFragment, data);
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const { dismiss } = useBottomSheetModal();

  return (
    <List
      disabled={isDisabled}
      onPress={() => {
        // The sheet is a modal and doesn't close because a screen opens, so it is dismissed by
        // hand. The order is to open first, then dismiss.
        openScreen({ pathname: '/soldiers/[id]/preview-item-settings', params: { id } });
        dismiss();
      }}
    >
      <ListBody>
        <ListTitle title={t('미리보기 항목 설정')} isDisabled={isDisabled} />
      </ListBody>
      <ListRightIcon
        as={ChevronRightIcon}
        className={isDisabled ? 'text-semantic-icon-disable' : 'text-semantic-icon-assistive'}
      />
      <ListDivider />
    </List>
  );
}

/**
 * Keeps no state of its own: the switch shows the value in the soldier's data and moves when that
 * data changes. Without a userSoldier it stands at off. The row itself has no press handler, so
 * only the switch reacts to a tap.
 */
function PercentDDayHiddenListItem({
  data,
  isDisabled,
}: ItemProps<FragmentOf<typeof percentDDayHiddenListItemFragment>>) {
  const soldier = readFragment(percentDDayHiddenListItemFragment, data);
  const { t } = useTranslation();
  // The function gets the whole soldier, with its userSoldier, rather than the wanted value. Its
  // promise isn't awaited here.
  const toggle = useHidePercentage();
  const title = t('퍼센트/디데이 숨기기');

  return (
    <List disabled={isDisabled}>
      <ListBody>
        <ListTitle title={title} isDisabled={isDisabled} />
      </ListBody>
      <Switch
        aria-label={title}
        value={soldier.userSoldier?.hidePercentage ?? false}
        onToggle={() => void toggle(soldier)}
        isDisabled={isDisabled}
      />
      <ListDivider />
    </List>
  );
}
