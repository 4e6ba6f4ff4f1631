/*
 * Draws placeholders for one meal page: a header and a fixed number of dish rows, built from the
 * same list parts as the loaded page so that little moves when the menus arrive.
 */
import { View } from 'react-native';

import { List, ListDivider } from '@/design/list/list';
import { Placeholder } from '@/design/placeholder';

const ROWS = 7;

export function MenuLoading() {
  return (
    <View className="flex-1">
      <MenuListHeaderLoading />
      {Array.from({ length: ROWS }, (_, row) => (
        <MenuListItemLoading key={row} />
      ))}
    </View>
  );
}

/**
 * Repeats the row classes of MenuListHeader in menu-page.tsx. A change of height or padding there
 * has to be made here too, or the header jumps when the real one replaces it.
 */
function MenuListHeaderLoading() {
  return (
    <View className="h-14 flex-row items-center justify-between px-4">
      <View className="flex-row items-center gap-2">
        <Placeholder.Text width={40} fontSize={20} lineHeight={28} />
        <Placeholder.Square width={34} height={18} borderRadius={9} />
      </View>
      <Placeholder.Text width={90} fontSize={14} lineHeight={20} />
    </View>
  );
}

function MenuListItemLoading() {
  return (
    <List>
      <Placeholder.Text width={96} fontSize={16} lineHeight={24} />
      <Placeholder.Text width={56} fontSize={12} lineHeight={16} />
      <View className="flex-1" />
      <Placeholder.Square width={48} height={18} borderRadius={9} />
      <ListDivider />
    </List>
  );
}
