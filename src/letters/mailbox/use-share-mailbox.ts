/*
 * Builds a mailbox's web address from its secureId, hands it to the device's sharing and, when
 * that reports a truthy result, shows a success message. The whole sequence goes through run of
 * useOneAtATime.
 */
import { shareLink } from '@/device/share';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { env } from '@/frame/env';

export const useShareMailboxFragment = graphql(`
  fragment UseShareMailboxFragment on Mailbox {
    id
    secureId
  }
`);

interface ShareMailboxOptions {
  data: FragmentOf<typeof useShareMailboxFragment> | null | undefined;
  /** Lifts the message above a bar at the bottom. */
  bottomOffset?: number;
}

/** Offers the address under which others write to a mailbox. */
export function useShareMailbox({ data, bottomOffset }: ShareMailboxOptions) {
  const mailbox = readFragment(useShareMailboxFragment, data);
  const { run } = useOneAtATime();
  const share = async () => {
    // Without mailbox data, or after a falsy result from shareLink, it ends here silently, so the
    // message below never claims a share that wasn't reported as done.
    if (!mailbox || !(await shareLink(`${env.LINK_WEB_URL}/mailbox/${mailbox.secureId}`))) return;
    AlertDialog.success({
      title: '편지함 주소가 공유됐어요!',
      ...(bottomOffset !== undefined && { bottomOffset }),
    });
  };
  return { shareMailbox: () => run(share) };
}
