import { useCurrentUser } from '@/frame/session/current-user';

/** The boards. The number is what the back-end keeps. */
export enum CommunityGroup {
  /** Everybody's. */
  라운지,
  병사,
  곰신,
  가족,
  직업군인,
  연예인팬,
  연예인팬글로벌,
  지인,
}

export const CommunityGroupLabelMap: Record<CommunityGroup, string> = {
  [CommunityGroup.라운지]: '라운지',
  [CommunityGroup.병사]: '병사',
  [CommunityGroup.곰신]: '곰신',
  [CommunityGroup.가족]: '가족',
  [CommunityGroup.직업군인]: '직업군인',
  [CommunityGroup.연예인팬]: '연예인 팬 (한국어)',
  [CommunityGroup.연예인팬글로벌]: '연예인 팬 (글로벌)',
  [CommunityGroup.지인]: '지인',
};

/** What requests about a board say in place of its number. */
export const isLounge = (group: CommunityGroup) => group === CommunityGroup.라운지;

/** The signed-in user's own board. */
export const useOwnCommunityGroup = (): CommunityGroup =>
  useCurrentUser()?.communityGroup?.id ?? CommunityGroup.병사;
