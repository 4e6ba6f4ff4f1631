/*
 * Lists the figures that the soldier may show and that are not chosen yet, and adds one when its
 * row is pressed. It keeps no list of its own: the rows are the options of the catalogue without
 * the selection held in the form. A figure that is added there therefore disappears here, and one
 * that is removed comes back at its place in the catalogue's order.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Sortable from 'react-native-sortables';

import { Icon } from '@/design/icon';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { LinearGradient } from '@/design/linear-gradient';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import type { SoldierPreviewItem } from '@/service-calendar/preview-items';

import { useIsRepresentativeSoldierContext, useSoldierContext } from '../../soldier-context';
import { getPreviewItemEnumForSoldier, getPreviewItemLabel } from '../catalogue';

import { PlusInCircleIcon } from '@/design/filled-circle-icons';
import { ADDABLE_PREVIEW_LIST_ITEM_HEIGHT } from './grid-sizes';
import { SELECTED_COUNT, useSelectedPreviewList } from './selected-preview-form';

/** The figures that can still be chosen. */
export function AddablePreview({ isScrollEnabled }: { isScrollEnabled: boolean }) {
  const { t } = useTranslation();
  return (
    <>
      <Text role="heading" className="px-4 pb-2 pt-6 font-semibold text-semantic-text-normal text-title1">
        {t('항목 추가')}
      </Text>
      <AddablePreviewList isScrollEnabled={isScrollEnabled} />
    </>
  );
}

/**
 * `isScrollEnabled` is off when the whole screen scrolls instead, so that two scrollers do not
 * compete for the same drag.
 */
function AddablePreviewList({ isScrollEnabled }: { isScrollEnabled: boolean }) {
  const { soldier } = useSoldierContext();
  const { isRepresentativeSoldier } = useIsRepresentativeSoldierContext();
  const { selectedPreviewList } = useSelectedPreviewList();
  // Serves both as padding under the list and as the height of the fade over it. With the two
  // equal, the last row can be scrolled clear of the fade.
  const bottomSpace = ADDABLE_PREVIEW_LIST_ITEM_HEIGHT + useSafeAreaInsets().bottom;
  const addable = getPreviewItemEnumForSoldier({ soldier, isRepresentativeSoldier }).options.filter(
    (key) => !selectedPreviewList.includes(key),
  );
  // The fade lies on top of the rows at the bottom, so it has to let touches through or those rows
  // could not be pressed.
  return (
    <View className="flex-1">
      <CustomScrollView
        scrollEnabled={isScrollEnabled}
        contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: bottomSpace }}
      >
        {/* For its layout animation alone: nothing has the handle by which it could be dragged. */}
        <Sortable.Grid
          data={addable}
          keyExtractor={(key) => key}
          renderItem={({ item }) => <AddablePreviewListItem data={item} />}
          customHandle
          itemEntering={null}
          itemExiting={null}
          dimensionsAnimationType="worklet"
        />
      </CustomScrollView>
      <LinearGradient
        pointerEvents="none"
        colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.8)']}
        style={{ position: 'absolute', left: 0, right: 0, bottom: 0, height: bottomSpace }}
      />
    </View>
  );
}

function AddablePreviewListItem({ data }: { data: SoldierPreviewItem }) {
  const { t } = useTranslation();
  const { selectedPreviewList, setSelectedPreviewList } = useSelectedPreviewList();

  const add = () => {
    // The row stays pressable at the limit, so that the person learns why nothing is added. The
    // message has the number written out and must be changed together with `SELECTED_COUNT`.
    if (selectedPreviewList.length >= SELECTED_COUNT) {
      AlertDialog.warning({ title: t('미리보기 항목은 6개만 추가할 수 있어요.') });
    } else {
      // Hands over a new array and leaves the current one as it is, since that belongs to the
      // form. The figure goes to the end, which keeps the order already arranged.
      setSelectedPreviewList([...selectedPreviewList, data]);
    }
  };

  // The press area reaches 20 beyond each side, the same as the list's horizontal padding, so a
  // press in the margin beside a row counts too.
  return (
    <SlopPressable
      role="button"
      onPress={add}
      hitSlop={{ left: 20, right: 20 }}
      className="flex-row items-center justify-between bg-semantic-static-white"
      style={{ height: ADDABLE_PREVIEW_LIST_ITEM_HEIGHT }}
    >
      <Text className="text-semantic-text-alternative text-body1">{t(getPreviewItemLabel(data))}</Text>
      <Icon as={PlusInCircleIcon} className="size-7 text-semantic-icon-neutral" />
      <View className="absolute bottom-0 left-0 right-0 h-px bg-semantic-line-normal" />
    </SlopPressable>
  );
}
