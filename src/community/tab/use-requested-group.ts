import { useLocalSearchParams } from 'expo-router';

import { CommunityGroup, useOwnCommunityGroup } from '../records/community-group';

/** The board that somebody asks for who opens the tab, and when. One that isn't the user's counts as none. */
export function useRequestedGroup() {
  const { communityGroupId, _timestamp } = useLocalSearchParams<{
    communityGroupId?: string;
    _timestamp?: string;
  }>();
  const own = useOwnCommunityGroup();
  const shown = own === CommunityGroup.지인 ? [CommunityGroup.라운지] : [own, CommunityGroup.라운지];
  const group = shown.some((id) => String(id) === communityGroupId) ? communityGroupId : undefined;
  return { group, timestamp: _timestamp };
}
