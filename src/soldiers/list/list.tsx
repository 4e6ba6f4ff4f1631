import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { SortableGridDragEndParams } from 'react-native-sortables';

import { SortableList } from '@/design/scroll/sortable-list';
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
  // The grid keeps the order of a drop when the failure comes before the list has been drawn with it.
  const [failedCount, setFailedCount] = useState(0);
  const updateSoldierOrder = useUpdateSoldierOrderMutation({
    onFailed: () => setFailedCount((count) => count + 1),
  });

  const drop = ({ data, fromIndex, toIndex }: SortableGridDragEndParams<SoldierListRow>) => {
    if (fromIndex === toIndex) return;
    AlertDialog.success({ title: t('변경되었어요.') });
    void updateSoldierOrder(data);
  };

  return (
    <SortableList
      listId={String(failedCount)}
      header={<GuideContainer />}
      data={useSoldierListContext()}
      renderItem={renderItem}
      sortEnabled={useMode() === 'default'}
      onDragEnd={drop}
      footer={<AddButtonContainer />}
    />
  );
}
