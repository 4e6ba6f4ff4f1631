/*
 * Draws a one-line link that opens the community guide in the browser through openBrowser, and
 * swallows a failed opening so that the tap ends quietly.
 */
import { Pressable } from 'react-native';

import { Text } from '@/design/text/text';
import { openBrowser } from '@/frame/browser/open-browser';

const GUIDE_URL =
  process.env.EXPO_PUBLIC_COMMUNITY_GUIDE_URL ?? 'https://www.bramvelt.example/community-guide';

/**
 * Shared by the outer and the nested Text, so that the bold part differs from the rest in weight
 * only.
 */
const TEXT = 'text-caption1 text-semantic-text-primary-strong';

/** Reminds writers of the rules, which it opens. */
export function CommunityGuidelineBanner() {
  return (
    <Pressable
      role="link"
      onPress={() => void openBrowser({ url: GUIDE_URL }).catch(() => undefined)}
      className="h-10 justify-center bg-semantic-fill-primary-subtle px-4 active:opacity-80"
    >
      <Text numberOfLines={1} className={TEXT}>
        <Text className={`${TEXT} font-semibold`}>커뮤니티 이용가이드</Text>를 준수하여, 클린한 커뮤니티에
        동참해주세요!
      </Text>
    </Pressable>
  );
}
