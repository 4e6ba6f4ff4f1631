import { createProvidedStore } from '@/frame/storage/provided';

import { CommunityGroup } from '../records/community-group';

interface InitialGroup {
  /** The board that the address asks for. */
  searchParamCommunityGroupId?: string | undefined;
  userCommunityGroupId: CommunityGroup;
}

export function getInitialCommunityGroupId({
  searchParamCommunityGroupId,
  userCommunityGroupId,
}: InitialGroup): CommunityGroup {
  if (searchParamCommunityGroupId !== undefined) return Number(searchParamCommunityGroupId);
  return userCommunityGroupId === CommunityGroup.지인 ? CommunityGroup.라운지 : userCommunityGroupId;
}

interface HeaderTabBarStore {
  selectedCommunityGroupId: CommunityGroup;
  actions: { setSelectedCommunityGroupId: (id: CommunityGroup) => void };
}

const { Provider, useSelect } = createProvidedStore<HeaderTabBarStore, { initialGroup: CommunityGroup }>(
  'Missing HeaderTabBarStoreProvider',
  ({ initialGroup }) =>
    (set) => ({
      selectedCommunityGroupId: initialGroup,
      actions: {
        setSelectedCommunityGroupId: (selectedCommunityGroupId) => set({ selectedCommunityGroupId }),
      },
    }),
);

/** Which board the tab shows. */
export const HeaderTabBarStoreProvider = Provider;
export const useSelectedCommunityGroupId = () => useSelect((state) => state.selectedCommunityGroupId);
export const useHeaderTabBarActions = () => useSelect((state) => state.actions);
