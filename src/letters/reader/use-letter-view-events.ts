import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';

import { randomUuid } from '@/device/random-uuid';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';

const getLetterByIdQuery = graphql(`
  query GetLetterById($id: Int!) {
    getLetterById(id: $id) {
      id
      toMailboxId
      fromMailboxId
    }
  }
`);

/** Reports the letter with which the reader was opened, and who wrote it to whom. */
export function useLetterViewScreenPageView(letterId: number) {
  const { data, loading } = useCustomQuery(getLetterByIdQuery, { variables: { id: letterId } });
  const senderId = data?.getLetterById.fromMailboxId;
  const receiverId = data?.getLetterById.toMailboxId;
  useEffect(() => {
    if (loading) return;
    void logEvent(LogEvent.pv.letterView, {
      letter_id: letterId,
      ...(senderId !== undefined && { sender_id: senderId }),
      ...(receiverId !== undefined && { receiver_id: receiverId }),
    });
  }, [letterId, loading, receiverId, senderId]);
}

/** Reports from when to when the reader is in front. */
export function useLetterViewTracking(letterId: number) {
  useFocusEffect(
    // Another function would count as another visit.
    useCallback(() => {
      const visit = { letter_id: String(letterId), letterView_id: randomUuid() };
      void logEvent(LogEvent.event.letterViewStart, { ...visit, started_at: new Date().toISOString() });
      return () =>
        void logEvent(LogEvent.event.letterViewEnd, { ...visit, ended_at: new Date().toISOString() });
    }, [letterId]),
  );
}
