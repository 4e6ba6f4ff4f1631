/*
 * Provides a radio group of user types and its items. The group puts the selected type and the
 * change callback into a context; an item reads them there, compares the selected type with its
 * own and reports its own type on a press. The choice itself belongs to the caller, so an item
 * looks selected only once the caller passes the new selectedUserType back in.
 */
import { createContext, type ReactNode, use } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';
import type { KoreanText } from '@/translations/korean-text';

import type { UserType } from './user-type';

interface Choice {
  /**
   * Undefined while nothing is picked; no item is checked then.
   */
  selectedUserType: UserType | undefined;
  onChange: (userType: UserType) => void;
}

const UserTypeRadioGroupContext = createContext<Choice | null>(null);

export function UserTypeRadioGroup({ children, ...choice }: Choice & { children: ReactNode }) {
  return (
    <UserTypeRadioGroupContext value={choice}>
      <View role="radiogroup">{children}</View>
    </UserTypeRadioGroupContext>
  );
}

/**
 * Only the first character changes: "soldier" becomes "Soldier". Korean has no capitals, so such
 * titles come out as they went in.
 */
export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

interface UserTypeRadioGroupItemProps {
  userType: UserType;
  title: KoreanText;
  description: KoreanText;
}

export function UserTypeRadioGroupItem({ userType, title, description }: UserTypeRadioGroupItemProps) {
  const { t } = useTranslation();
  const group = use(UserTypeRadioGroupContext);
  // The context is null outside a group. Throwing here shows the misplaced item at its first
  // render, not at its first press.
  if (!group)
    throw new Error('RadioGroup compound components cannot be rendered outside the RadioGroup component');
  const isSelected = group.selectedUserType === userType;

  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={() => group.onChange(userType)}
      className={cn(
        'flex-1 rounded-xl border border-semantic-line-normal px-1',
        isSelected && 'border-[1.5px] border-semantic-line-primary bg-primitive-hunter-green-99',
      )}
    >
      <View className="flex-1 justify-end pb-0.5">
        <Text
          className={cn('text-center font-semibold text-body1', isSelected && 'text-semantic-text-primary')}
        >
          {capitalizeFirstLetter(t(title))}
        </Text>
      </View>
      <View className="flex-1">
        <Text className="text-center text-caption1 text-semantic-text-neutral">{t(description)}</Text>
      </View>
    </Pressable>
  );
}
