import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { View } from 'react-native';

import { Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOnOpened } from '@/frame/routing/use-on-opened';
import { SearchField } from '@/frame/search/search-field';

export const HEADER_HEIGHT = 48;

export function Header() {
  const leaveScreen = useLeaveScreen();
  const inputRef = useRef<TextInput>(null);
  useOnOpened(() => inputRef.current?.focus());

  return (
    <View className="flex-row items-center gap-4 px-4" style={{ height: HEADER_HEIGHT }}>
      <SlopPressable role="button" aria-label="뒤로 가기" hitSlop={12} onPress={leaveScreen}>
        <Icon as={ChevronLeftIcon} />
      </SlopPressable>
      <SearchField ref={inputRef} label="검색어" placeholder="검색어를 입력해주세요" className="flex-1" />
    </View>
  );
}
