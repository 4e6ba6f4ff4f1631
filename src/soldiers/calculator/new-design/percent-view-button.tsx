/*
 * Draws the pill-shaped link that opens the percent view of the soldier on the current page. It
 * takes the whole list and picks the soldier by the shared page number, so one button serves all
 * pages. It must sit inside the page context and get the same list as the pager.
 */
import PercentIcon from 'lucide-react-native/icons/percent';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';

import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { PERCENT_VIEW_BUTTON_HEIGHT } from '../layout-constants';
import { useCalculatorScreenPageContext } from '../page-context';

export const percentViewButtonFragment = graphql(`
  fragment PercentViewButtonFragment on SoldierV2 {
    id
  }
`);

interface PercentViewButtonProps {
  data: readonly FragmentOf<typeof percentViewButtonFragment>[];
}

export function PercentViewButton({ data }: PercentViewButtonProps) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const { page } = useCalculatorScreenPageContext();
  const soldier = readFragment(percentViewButtonFragment, data[page]);

  // The height comes from the constant that getCalculatorPartHeights subtracts; a different value
  // here would upset the page split. A press does nothing when the page has no soldier.
  return (
    <Pressable
      role="link"
      className="flex-row items-center gap-1 rounded-full border border-semantic-line-normal px-5 active:opacity-65"
      style={{ height: PERCENT_VIEW_BUTTON_HEIGHT }}
      onPress={() => {
        if (soldier) openScreen({ pathname: '/soldiers/[id]/view-percent', params: { id: soldier.id } });
      }}
    >
      <Icon as={PercentIcon} className="size-5" />
      <Text className="font-medium text-label2">{t('퍼센트 멍때리기')}</Text>
    </Pressable>
  );
}
