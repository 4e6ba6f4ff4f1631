import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BOTTOM_BUTTONS_CONTAINER_HEIGHT } from '@/design/bottom-buttons-container';
import { BOTTOM_OFFSET } from '@/design/toast/toast-host';
import type { FragmentOf } from '@/frame/data/graphql';

import {
  BOTTOM_BANNER_CONTAINER_HEIGHT,
  BottomBannerButton,
  BottomBannerButtonText,
  BottomBannerContainer,
  BottomBannerContentText,
} from './bottom-banner';
import { useShareMailbox, type useShareMailboxFragment } from './use-share-mailbox';

export function BottomShareBanner({ data }: { data: FragmentOf<typeof useShareMailboxFragment> }) {
  const { bottom } = useSafeAreaInsets();
  const { shareMailbox } = useShareMailbox({
    data,
    bottomOffset: BOTTOM_BUTTONS_CONTAINER_HEIGHT + BOTTOM_BANNER_CONTAINER_HEIGHT + bottom + BOTTOM_OFFSET,
  });
  return <BottomShareBannerComponent onPress={() => void shareMailbox()} />;
}

export const FallbackBottomShareBanner = () => <BottomShareBannerComponent isDisabled />;

interface BottomShareBannerComponentProps {
  isDisabled?: boolean;
  onPress?: () => void;
}

function BottomShareBannerComponent({ isDisabled = false, onPress }: BottomShareBannerComponentProps) {
  return (
    <BottomBannerContainer>
      <BottomBannerContentText>내 편지함 주소를 공유할 수 있어요</BottomBannerContentText>
      <BottomBannerButton disabled={isDisabled} onPress={onPress}>
        <BottomBannerButtonText isDisabled={isDisabled}>공유하기</BottomBannerButtonText>
      </BottomBannerButton>
    </BottomBannerContainer>
  );
}
