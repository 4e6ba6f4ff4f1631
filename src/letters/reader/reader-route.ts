/*
 * Turns the address's parameters, which are plain text, into a checked route for the reader.
 */
import { useLocalSearchParams } from 'expo-router';

import { parseRouteId } from '@/frame/routing/route-id';

import { LETTER_TYPE, type LetterType } from '../records/letter';

export interface ReaderRoute {
  letterId: number;
  letterType: LetterType;
  partnerMailboxId?: number;
}

/** Which letter the address names, and in which list; nothing when it names none. */
export function useReaderRoute(): ReaderRoute | undefined {
  const params = useLocalSearchParams();
  const letterId = parseRouteId(params['letterId']);
  // Only the exact values of LETTER_TYPE pass: 'sent' is found, 'SENT' is not, and the whole route
  // is then undefined.
  const letterType = Object.values(LETTER_TYPE).find((type) => type === params['letterType']);
  const partnerMailboxId = parseRouteId(params['partnerMailboxId']);
  if (letterId === undefined || !letterType) return undefined;
  return { letterId, letterType, ...(partnerMailboxId !== undefined && { partnerMailboxId }) };
}
