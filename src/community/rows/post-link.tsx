import type { PropsWithChildren } from 'react';
import { Pressable } from 'react-native';

import { contained } from '@/design/scroll/contained';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

/** Makes a row open its post. */
export function PostLink({ id, children }: PropsWithChildren<{ id: number }>) {
  const openScreen = useOpenScreen();
  return (
    <Pressable
      role="link"
      style={contained}
      onPress={() => openScreen({ pathname: '/community/posts/[id]', params: { id: String(id) } })}
    >
      {children}
    </Pressable>
  );
}
