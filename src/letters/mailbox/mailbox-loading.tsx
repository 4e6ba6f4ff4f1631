import { View } from 'react-native';

import { Spinner } from '@/design/spinner';

/** The mailbox's evening, before anything is known of it. */
export function MailboxLoading() {
  return (
    <View className="flex-1 items-center justify-center bg-primitive-brown-25">
      <Spinner className="text-semantic-static-white" />
    </View>
  );
}
