import type { Href } from 'expo-router';

import { List, ListBody, ListRightChevronIcon, ListTitle } from '@/design/list/list';

import { useOpenScreen } from './use-open-screen';

interface ChevronListItemProps {
  title: string;
  onPress: () => void;
}

/** A row that leads somewhere. */
export function ChevronListItem({ title, onPress }: ChevronListItemProps) {
  return (
    <List onPress={onPress}>
      <ListBody>
        <ListTitle>{title}</ListTitle>
      </ListBody>
      <ListRightChevronIcon />
    </List>
  );
}

/** A row that opens another screen. */
export function LinkListItem({ title, href }: { title: string; href: Href }) {
  const openScreen = useOpenScreen();
  return <ChevronListItem title={title} onPress={() => openScreen(href)} />;
}
