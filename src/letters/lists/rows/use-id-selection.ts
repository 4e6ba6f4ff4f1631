import { useMode } from '../delete-mode/mode-store';
import { useDeleteStateActions, useSelectedLetterIds } from '../delete-mode/selected-ids-store';

/** How a row of the mailbox's lists is selected, while rows are. */
export function useIdSelection(id: number) {
  const mode = useMode();
  const isSelected = useSelectedLetterIds().includes(id);
  const { add, remove } = useDeleteStateActions();
  if (mode === 'default') return undefined;
  return { isSelected, onToggle: () => (isSelected ? remove([id]) : add([id])) };
}
