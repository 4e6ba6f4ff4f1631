import { Pressable } from 'react-native';

import { Text } from '@/design/text/text';
import { openBrowser } from '@/frame/browser/open-browser';
import { env } from '@/frame/env';

const TEXT = 'text-caption1 text-semantic-text-primary-strong';

export function CommunityGuidelineBanner() {
  return (
    <Pressable
      role="link"
      onPress={() => void openBrowser({ url: env.COMMUNITY_GUIDE_URL }).catch(() => undefined)}
      className="bg-semantic-fill-primary-subtle px-4 py-2.5"
    >
      <Text numberOfLines={1} className={TEXT}>
        <Text className={`${TEXT} font-semibold`}>커뮤니티 이용가이드</Text>를 준수하여, 클린한 커뮤니티에
        동참해주세요!
      </Text>
    </Pressable>
  );
}
