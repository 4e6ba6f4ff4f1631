import { useEffect } from 'react';

import { watchForeground } from '@/device/foreground';

import { renewSession } from './renew-session';

/** Renews the session at every return to the foreground. */
export function useValidateTokenOnForeground() {
  useEffect(() => watchForeground({ onReturn: () => void renewSession() }), []);
}
