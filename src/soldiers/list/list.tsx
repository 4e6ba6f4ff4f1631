import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { SortableList } from '@/design/scroll/sortable-list';
import { AlertDialog } from '@/design/toast/alert-dialog';

import { AddButtonContainer } from './add/add-button';
import { GuideContainer } from './guide';
import { ListItem } from './list-item';
import { useUpdateSoldierOrderMutation } from './order-mutations';
import type { SoldierListRow } from './rows';
import { useMode, useSoldierListContext } from './stores';

/** The soldiers, to be dragged into order, with all that scrolls with them. */
export function ListContainer() {
  const { t } = useTranslation();
  const mode = useMode();
  // The grid keeps the order of a drop when the failure comes before the list has been drawn with it.
  const [failedCount, setFailedCount] = useState(0);
  const updateSoldierOrder = useUpdateSoldierOrderMutation({
    onFailed: () => setFailedCount((count) => count + 1),
  });

  const reorder = (rows: readonly SoldierListRow[]) => {
    AlertDialog.success({ title: t('변경되었어요.') });
    void updateSoldierOrder(rows);
  };

  return (
    <SortableList
      listId={String(failedCount)}
      header={<GuideContainer />}
      data={useSoldierListContext()}
      renderRow={(row) => <ListItem {...row} />}
      canMove={({ relationType }) => mode === 'default' && relationType !== 'representative'}
      onMove={reorder}
      footer={<AddButtonContainer />}
    />
  );
}
