import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';

import { ModeStoreProvider, useModeActions } from '../delete-mode/mode-store';
import {
  DeleteStateStoreProvider,
  useDeleteStateActions,
  useSelectedLetterIds,
} from '../delete-mode/selected-ids-store';
import { SelectionAppBar } from '../delete-mode/selection-app-bar';
import { useDeletion } from '../deletion';

import { MailboxTab } from './mailbox-tab';
import { MailboxTabStateStoreProvider, useIndex, useRoutes } from './mailbox-tab-state-store';

/** The user's own letters in three lists. */
export function MailboxListScreen() {
  usePageView(LogEvent.pv.letterListMine);
  return (
    <ModeStoreProvider>
      <DeleteStateStoreProvider>
        <MailboxTabStateStoreProvider>
          <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
            <Header />
            <MailboxTab />
          </SafeAreaViewFixed>
        </MailboxTabStateStoreProvider>
      </DeleteStateStoreProvider>
    </ModeStoreProvider>
  );
}

function Header() {
  const tab = useRoutes()[useIndex()]?.key;
  const selected = useSelectedLetterIds();
  const { reset } = useDeleteStateActions();
  const { setMode } = useModeActions();
  const { deleteLetters, deleteConversations } = useDeletion();

  const deleteSelected = () => {
    reset();
    setMode('default');
    if (tab === 'conversation') return deleteConversations(selected);
    const side = tab === 'sent' ? 'isDeletedBySender' : 'isDeletedByReceiver';
    deleteLetters(selected.map((id) => ({ id, side })));
  };

  return (
    <SelectionAppBar
      title="내 편지함"
      isNothingSelected={selected.length === 0}
      onBegin={reset}
      onDelete={deleteSelected}
    />
  );
}
