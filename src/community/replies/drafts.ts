import { useCurrentUserId } from '@/frame/session/auth-token-store';
import { create } from '@/frame/storage/create';

/** What a reply answers. Each has a box of its own. */
export type Thread = `post:${number}` | `reply:${number}`;

/** Kept in memory, so that a refused text also waits for someone who has left its screen. */
const useDrafts = create<Record<string, string>>()(() => ({}));

/** The text in a thread's box. `read` tells it as it is now, not as it was last drawn. */
export function useDraft(thread: Thread) {
  const key = `${useCurrentUserId()} ${thread}`;
  const text = useDrafts((drafts) => drafts[key] ?? '');
  return {
    text,
    read: () => useDrafts.getState()[key] ?? '',
    write: (next: string) => useDrafts.setState({ [key]: next }),
  };
}
