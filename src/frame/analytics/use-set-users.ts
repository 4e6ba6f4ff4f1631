import { useEffect } from 'react';

import { setCrashUser } from '@/device/crash-reports';

import { useIsNewCalculator } from '../ads/calculator-choice';
import { useCurrentUser } from '../session/current-user';
import { useRepresentativeSoldier } from '../session/representative-soldier';
import { isUserType, UserTypeLabelMap } from '../user-type/user-type';

import { setFirebaseUserId, setFirebaseUserProperties } from './firebase-user';

/** What analytics calls the chosen design of the calculator. */
export const getCalculatorType = (isNewCalculator: boolean | undefined) =>
  isNewCalculator === undefined ? null : isNewCalculator ? '신규' : '기존';

/** Keeps the analytics service's idea of the user up to date. */
export function useSetFirebaseUser() {
  const user = useCurrentUser();
  const soldierData = useRepresentativeSoldier();
  const isNewCalculator = useIsNewCalculator();
  const { id, userType, createdAt: signupDate } = user ?? {};
  const communityGroupName = user?.communityGroup?.name;

  useEffect(() => {
    setFirebaseUserId(id);
    setFirebaseUserProperties({
      userType,
      communityGroupName,
      signupDate,
      soldierData,
      calculatorType: getCalculatorType(isNewCalculator),
    });
  }, [id, userType, communityGroupName, signupDate, soldierData, isNewCalculator]);
}

/** Names the account in crash reports, for as long as it is signed in. */
export function useSetSentryUser() {
  const { id, email, nickname, userType } = useCurrentUser() ?? {};

  useEffect(() => {
    if (id === undefined) return;
    setCrashUser({
      id: String(id),
      email: email ?? undefined,
      extra: {
        ...(nickname && { nickname }),
        ...(isUserType(userType) && { userType: UserTypeLabelMap[userType] }),
      },
    });
  }, [id, email, nickname, userType]);

  useEffect(() => () => setCrashUser(null), []);
}
