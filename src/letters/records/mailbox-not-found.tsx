import { XBear } from '@/design/art/bear';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Text } from '@/design/text/text';
import { codeOf, graphQLErrorsOf } from '@/frame/data/error-codes';

const notFoundErrorsOf = (error: unknown) =>
  graphQLErrorsOf(error).filter((each) => codeOf(each) === 'MAILBOX_NOT_FOUND_ERROR');

/** Whether there is no such mailbox. The back-end also says so of the user's own one before its first visit. */
export const checkNotFoundError = (error: unknown) => notFoundErrorsOf(error).length > 0;

/** Whether only the user's own mailbox is missing, which can be created. */
export const isOnlyOwnMissing = (error: unknown) =>
  checkNotFoundError(error) && notFoundErrorsOf(error).every(({ path }) => path?.[0] === 'getMyMailbox');

export function MailboxNotFound() {
  return (
    <FullScreenCentered className="z-0 gap-4">
      <XBear />
      <Text className="font-semibold text-semantic-text-neutral text-title1">
        존재하지 않는 편지함이에요.
      </Text>
    </FullScreenCentered>
  );
}
