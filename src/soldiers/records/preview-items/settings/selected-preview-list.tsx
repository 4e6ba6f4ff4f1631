/*
 * Shows the chosen preview items as a sortable grid of cards, each with its day figure, its label
 * and a delete button. Dragging and deleting both end in the form's setter, so the form stays the
 * one owner of the order and the grid draws what comes back from it. The cards take only their
 * item type as a prop and get the soldier and the schedule from contexts, so those providers and
 * the form's must be above the list.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import Sortable, { useItemContext } from 'react-native-sortables';

import { Animated } from '@/design/animated';
import { Icon } from '@/design/icon';
import { LiftedShadow } from '@/design/lifted-shadow';
import { Text } from '@/design/text/text';
import type { SoldierPreviewItem } from '@/service-calendar/preview-items';

import { useSoldierContext } from '../../soldier-context';
import { getPreviewItemLabel } from '../catalogue';
import { getFormattedPreviewItemDday, getPreviewItemDday } from '../figures';
import { useVacationScheduleDataContext } from '../vacation-schedule-data-context';

import { CrossInCircleIcon } from '@/design/filled-circle-icons';
import { GRID_ITEM_COLUMNS, GRID_ITEM_GAP, useGridItemSize } from './grid-sizes';
import { useSelectedPreviewList } from './selected-preview-form';

/** The chosen figures as cards, to be dragged into order. */
export function SelectedPreviewList() {
  // The items serve as their own keys, so the list must not hold the same one twice. A new order
  // is written when the drag ends, not while the card is moving.
  const { selectedPreviewList, setSelectedPreviewList } = useSelectedPreviewList();
  // Always two rows, so that nothing below moves when cards come and go.
  const item = useGridItemSize();
  // Two rows have one gap between them: with cards 100 high and a gap of 10, the height is 210,
  // even for an empty list.
  const height = 2 * item.height + GRID_ITEM_GAP;
  // Gaps lie only between columns, one fewer than there are columns: three columns of 100 with a
  // gap of 10 would need 320.
  const width = GRID_ITEM_COLUMNS * item.width + (GRID_ITEM_COLUMNS - 1) * GRID_ITEM_GAP;
  return (
    <View className="py-8">
      <View className="self-center" style={{ width, height }}>
        <Sortable.Grid
          data={selectedPreviewList}
          keyExtractor={(key) => key}
          renderItem={({ item }) => <SelectedPreviewListItem data={item} />}
          onDragEnd={({ data }) => setSelectedPreviewList(data)}
          columns={GRID_ITEM_COLUMNS}
          columnGap={GRID_ITEM_GAP}
          rowGap={GRID_ITEM_GAP}
          overflow="visible"
          overDrag="none"
          inactiveItemOpacity={1}
          activeItemScale={1}
          activeItemShadowOpacity={0}
        />
      </View>
    </View>
  );
}

interface ItemProps {
  data: SoldierPreviewItem;
}

/**
 * Both children are positioned absolutely and so add nothing to the layout. The size set here is
 * what keeps the cell from collapsing.
 */
function SelectedPreviewListItem({ data }: ItemProps) {
  return (
    <View style={useGridItemSize()}>
      <DdayInformation data={data} />
      <DeleteButton data={data} />
    </View>
  );
}

/**
 * Removes its own item and keeps the order of the rest: deleting B from A, B, C writes A, C. Going
 * from six items to five also makes the form invalid.
 */
function DeleteButton({ data }: ItemProps) {
  const { t } = useTranslation();
  // Comes from the grid's item context, so this button works only inside an item that the grid
  // renders.
  const { isActive } = useItemContext();
  const { selectedPreviewList, setSelectedPreviewList } = useSelectedPreviewList();
  // The shared value is read inside the animated style, so the button fades out with the drag
  // without a React render. It stays mounted and merely turns transparent.
  const style = useAnimatedStyle(() => ({ opacity: isActive.get() ? 0 : 1 }));
  return (
    <Animated.View style={[{ position: 'absolute', left: -10, top: -10 }, style]}>
      <Sortable.Touchable
        role="button"
        aria-label={`${t(getPreviewItemLabel(data))} ${t('삭제')}`}
        // The browser knows no touch area beyond the edges, so the edges are moved instead.
        style={{ margin: -10, padding: 10 }}
        onTap={() => setSelectedPreviewList(selectedPreviewList.filter((key) => key !== data))}
      >
        <Icon as={CrossInCircleIcon} className="size-6 text-semantic-icon-assistive" />
      </Sortable.Touchable>
    </Animated.View>
  );
}

function DdayInformation({ data: type }: ItemProps) {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  const { vacationScheduleData } = useVacationScheduleDataContext();
  // The figure is computed first and formatted later, and both steps need the type, since it
  // decides what is counted and how the result is written.
  const dday = getPreviewItemDday({ vacationScheduleData, soldier, type });
  return (
    <View className="absolute inset-0">
      <LiftedShadow boxShadow="0 0 20px rgba(0, 0, 0, 0.16)" borderRadius={8} />
      <View
        className="flex-1 items-center justify-center rounded-lg bg-semantic-static-white"
        style={{ boxShadow: '0 0 6px rgba(0, 0, 0, 0.12)' }}
      >
        <Text numberOfLines={1} className="font-semibold text-semantic-text-normal text-title1">
          {getFormattedPreviewItemDday({ type, dday })}
        </Text>
        <Text numberOfLines={2} className="text-center font-medium text-semantic-text-alternative text-body2">
          {t(getPreviewItemLabel(type))}
        </Text>
      </View>
    </View>
  );
}
