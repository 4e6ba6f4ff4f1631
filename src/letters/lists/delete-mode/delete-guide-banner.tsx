/*
 * Draws a one-line warning that deleted letters can't be recovered, and renders nothing in the
 * 'default' mode. It reads the mode from the shared store, so it has to stand below a
 * ModeStoreProvider.
 */
import CircleAlertIcon from 'lucide-react-native/icons/circle-alert';
import { View } from 'react-native';

import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';

import { useMode } from './mode-store';

/** Warns above the rows while they are being selected. */
export function DeleteGuideBanner() {
  if (useMode() === 'default') return null;
  return (
    <View className="h-10 flex-row items-center justify-center gap-1.5 bg-semantic-fill-danger-subtle">
      <Icon as={CircleAlertIcon} className="size-4 text-semantic-icon-danger" />
      <Text className="font-medium text-label2 text-semantic-text-danger">편지 삭제시 복구할 수 없어요!</Text>
    </View>
  );
}
