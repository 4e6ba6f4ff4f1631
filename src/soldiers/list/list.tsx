import { useTranslation } from 'react-i18next';
import type { ScrollView } from 'react-native';
import { useAnimatedRef } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Sortable, { type SortableGridDragEndParams } from 'react-native-sortables';

import { Animated } from '@/design/animated';
import { AlertDialog } from '@/design/toast/alert-dialog';

import { AddButtonContainer } from './add/add-button';
import { GuideContainer } from './guide';
import { ListItemContainer } from './list-item';
import { useUpdateSoldierOrderMutation } from './order-mutations';
import type { SoldierListRow } from './rows';
import { useMode, useSoldierListContext } from './stores';

const renderItem = ({ item }: { item: SoldierListRow }) => <ListItemContainer {...item} />;

/** The soldiers, to be dragged into order, with all that scrolls with them. */
export function ListContainer() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isDefault = useMode() === 'default';
  const scrollRef = useAnimatedRef<ScrollView>();
  const updateSoldierOrder = useUpdateSoldierOrderMutation();

  const drop = ({ data, fromIndex, toIndex }: SortableGridDragEndParams<SoldierListRow>) => {
    if (fromIndex === toIndex) return;
    AlertDialog.success({ title: t('변경되었어요.') });
    void updateSoldierOrder(data);
  };

  return (
    <Animated.ScrollView
      ref={scrollRef}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom }}
    >
      <GuideContainer />
      <Sortable.Grid
        data={useSoldierListContext()}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderItem}
        onDragEnd={drop}
        scrollableRef={scrollRef}
        sortEnabled={isDefault}
        customHandle
        overDrag="none"
        itemEntering={null}
        itemExiting={null}
        dimensionsAnimationType="worklet"
        inactiveItemOpacity={1}
        activeItemScale={1}
        activeItemShadowOpacity={0}
      />
      <AddButtonContainer />
    </Animated.ScrollView>
  );
}
