import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { Keyboard } from 'react-native';

import { List, ListBody, ListDivider, ListRightIcon, ListRightText, ListTitle } from '@/design/list/list';

interface PickerListItemProps {
  title: string;
  value: string;
  /** Looks as if it couldn't be pressed yet. */
  isDimmed?: boolean;
  onPress: () => void;
}

/** A row with a value that is chosen in a sheet or a dialog. */
export function PickerListItem({ title, value, isDimmed = false, onPress }: PickerListItemProps) {
  const press = () => {
    // It would cover what opens.
    Keyboard.dismiss();
    onPress();
  };
  const color = isDimmed && { className: 'text-semantic-text-disable' };
  return (
    <List onPress={press}>
      <ListBody>
        <ListTitle {...color}>{title}</ListTitle>
      </ListBody>
      <ListRightText {...color}>{value}</ListRightText>
      <ListRightIcon
        as={ChevronRightIcon}
        className={isDimmed ? 'text-semantic-icon-disable' : 'text-semantic-icon-assistive'}
      />
      <ListDivider />
    </List>
  );
}
