import { useCurrentUserId } from '@/frame/session/auth-token-store';
import { create } from '@/frame/storage/create';

/** What a reply answers. Each has a box of its own. */
export type Thread = `post:${number}` | `reply:${number}`;

/**
 * The text in each box, and behind it refused ones that wait for the box to be free. Kept in memory, so that they also
 * wait for someone who has left its screen.
 */
const useDrafts = create<Record<string, readonly string[]>>()(() => ({}));

/** The text in a thread's box. `read` tells it as it is now, not as it was last drawn. */
export function useDraft(thread: Thread) {
  const key = `${useCurrentUserId()} ${thread}`;
  const text = useDrafts((drafts) => drafts[key]?.[0] ?? '');
  const readAll = () => useDrafts.getState()[key] ?? [];
  const read = () => readAll()[0] ?? '';
  const writeAll = (texts: readonly string[]) => useDrafts.setState({ [key]: texts });
  return {
    text,
    read,
    write: (next: string) => writeAll([next, ...readAll().slice(1)]),
    /** Takes the text out, to send it. */
    clear: () => writeAll(readAll().slice(1)),
    /** Gives a refused text back. */
    giveBack: (refused: string) =>
      writeAll(read() ? [...readAll(), refused] : [refused, ...readAll().slice(1)]),
  };
}
