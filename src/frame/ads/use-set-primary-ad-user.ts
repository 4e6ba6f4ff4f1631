/*
 * Sends the user's type and the representative soldier's dates to the primary ad network as
 * numbers, each again when its value changes, and clears them all on unmount.
 */
import { useEffect } from 'react';

import { clearPrimaryAdUserProperties, setPrimaryAdUserProperty } from '@/device/primary-ads';

import { useCurrentUser } from '../session/current-user';
import { useRepresentativeSoldier } from '../session/representative-soldier';

/**
 * Sends nothing for null or undefined, while 0 counts as a value and is sent.
 */
function useProperty(name: string, value: number | null | undefined) {
  useEffect(() => {
    if (value != null) setPrimaryAdUserProperty(name, value);
  }, [name, value]);
}

/**
 * Gives milliseconds since 1970, so '1970-01-02T00:00:00Z' becomes 86400000; a missing date stays
 * undefined and is then not sent.
 */
const timeOf = (date: string | null | undefined) => (date ? new Date(date).getTime() : undefined);

/** Tells the primary ad network about the user, for as long as somebody is signed in. */
export function useSetPrimaryAdUser() {
  const userType = useCurrentUser()?.userType;
  const soldier = useRepresentativeSoldier();

  useProperty('user_type', userType);
  useProperty('representative_soldier_start_date', timeOf(soldier?.startDate));
  useProperty('representative_soldier_end_date', timeOf(soldier?.endDate));
  useEffect(() => clearPrimaryAdUserProperties, []);
}
