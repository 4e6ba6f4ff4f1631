import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { useInboundFrom } from '@/frame/analytics/use-inbound-from';
import { usePageView } from '@/frame/analytics/use-page-view';

import { CreateLetterDataFetcher } from './create-letter-data-fetcher';
import { useNotifyOnExitWithTemporaryLetter } from './form/use-notify-on-exit-with-temporary-letter';

/** Where a letter is written, decorated and sent. */
export function CreateLetterScreen() {
  const { secureId, type } = useLocalSearchParams<{ secureId: string; type?: string }>();
  const inboundFrom = useInboundFrom();
  const [visit] = useState(() => ({ inbound_from: inboundFrom, is_reply: type === 'reply' }));
  usePageView(LogEvent.pv.letterWrite, visit);
  useNotifyOnExitWithTemporaryLetter({ secureId });
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      {/* A link can lead from one letter to the next on this same screen. */}
      <CreateLetterDataFetcher key={secureId} />
    </SafeAreaViewFixed>
  );
}
