import { useEffect } from 'react';

import { type EventName, type EventParams, logEvent } from './log-event';

/**
 * Reports that the screen was shown.
 * Build `params` once for each visit: another object reports another view.
 */
export function usePageView(name: EventName, params?: EventParams) {
  useEffect(() => void logEvent(name, params), [name, params]);
}
