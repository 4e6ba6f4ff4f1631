import { useCurrentUser } from '@/frame/session/current-user';

import { UserType } from './user-type';

/** Whether the soldier stands for the signed-in user. */
export function useIsRepresentative(id: number | string): boolean {
  const user = useCurrentUser();
  return (
    user?.userType != null &&
    UserType.canHaveRepresentative(user.userType) &&
    user.representativeSoldier?.id === Number(id)
  );
}
