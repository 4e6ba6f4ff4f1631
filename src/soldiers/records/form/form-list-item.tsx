/*
 * Lays out one row of the form: title and optional description at the left, the caller's content
 * at the right, and a divider. Without a description, or with an empty one, no second line is
 * drawn.
 */
import type { ReactNode } from 'react';

import { List, ListBody, ListDescription, ListDivider, ListTitle } from '@/design/list/list';

interface FormListItemProps {
  title: string;
  description?: string;
  onPress?: () => void;
  /** What stands at the right. */
  children: ReactNode;
}

export function FormListItem({ title, description, onPress, children }: FormListItemProps) {
  return (
    <List onPress={onPress}>
      <ListBody className="gap-px">
        <ListTitle className="font-medium text-body2">{title}</ListTitle>
        {description && <ListDescription>{description}</ListDescription>}
      </ListBody>
      {children}
      <ListDivider />
    </List>
  );
}
