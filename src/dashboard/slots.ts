import { useCurrentUser } from '@/frame/session/current-user';
import { useShouldHideV480Features } from '@/frame/tabs/use-should-hide-v480-features';
import { UserType } from '@/frame/user-type/user-type';

/** The cards of the home screen, top to bottom. `useIsSlotShown` says who sees which. */
export const SLOTS = [
  'BANNER_AD',
  'SOLDIER',
  'VACATION',
  'FOOD',
  'CHEER',
  'COMMUNITY',
  'CPA_BANNER_AD',
  'MAILBOX',
  'DELIVERY',
  'BENEFIT',
  'OPINION',
] as const;

export type Slot = (typeof SLOTS)[number];

const { 팬, 부사관, 장교 } = UserType;

/** Whom a card is not for. Somebody whose type isn't known yet is none of them. */
const EXCLUDED: Partial<Record<Slot, readonly UserType[]>> = {
  COMMUNITY: [팬],
  CPA_BANNER_AD: [팬],
  MAILBOX: [팬],
  DELIVERY: [팬, 부사관, 장교],
  BENEFIT: [팬],
};

export function useIsSlotShown(slot: Slot): boolean {
  const userType = useCurrentUser()?.userType;
  const isHiding = useShouldHideV480Features();
  if (slot === 'VACATION' || slot === 'FOOD') return !isHiding;
  if (slot === 'CHEER') return userType === 팬;
  return !EXCLUDED[slot]?.some((type) => type === userType);
}
