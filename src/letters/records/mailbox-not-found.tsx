import { XBear } from '@/design/art/bear';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Text } from '@/design/text/text';
import { codeOf, graphQLErrorsOf } from '@/frame/data/error-codes';

/** Whether a mailbox was asked for that nobody has. Also said of one's own before it is created. */
export const checkNotFoundError = (error: unknown) =>
  graphQLErrorsOf(error).some((each) => codeOf(each) === 'MAILBOX_NOT_FOUND_ERROR');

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
