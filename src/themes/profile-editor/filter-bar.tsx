/*
 * The parts of a filter row: the bar itself, a plain button, its text and chevron, and a dropdown
 * menu built from the same pieces. The menu is controlled: it shows the value it is given and
 * reports a press through onChange, so the choice lives with the caller.
 */
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import type { ReactNode } from 'react';
import { type PressableProps, View } from 'react-native';

import { cn } from '@/design/cn';
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemText,
  DropdownMenuTrigger,
} from '@/design/dropdown-menu';
import { Icon } from '@/design/icon';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';

/** The row above a tab's list, with a button at either end. */
export function FilterBar({ children }: { children: ReactNode }) {
  return (
    <View className="h-10 flex-row items-center justify-between bg-semantic-background-neutral px-4">
      {children}
    </View>
  );
}

/**
 * Shared by the plain button and the menu's trigger, so both can be pressed equally far outside
 * their small text.
 */
const HIT_SLOP = { top: 10, bottom: 10, left: 16, right: 16 };
const BUTTON = 'flex-row items-center gap-1 active:opacity-65';

/**
 * The props come last, so a className from the caller replaces the shared one instead of adding to
 * it.
 */
export function FilterBarButton(props: PressableProps) {
  return <SlopPressable role="button" hitSlop={HIT_SLOP} className={BUTTON} {...props} />;
}

export function FilterBarText({ className, children }: { className?: string; children: string }) {
  return (
    <Text numberOfLines={1} className={cn('font-medium text-label2 text-semantic-text-neutral', className)}>
      {children}
    </Text>
  );
}

export const FilterBarChevron = ({ className }: { className?: string }) => (
  <Icon as={ChevronDownIcon} className={cn('size-4 text-semantic-icon-neutral', className)} />
);

interface FilterMenuProps<Value extends string> {
  value: Value;
  /**
   * Values serve as keys of the items and find the label, so each may occur only once.
   */
  options: readonly { value: Value; label: string }[];
  onChange: (value: Value) => void;
}

/** The button that shows what is chosen, with the menu to choose something else. */
export function FilterMenu<Value extends string>({ value, options, onChange }: FilterMenuProps<Value>) {
  // A value without a matching option leaves the label empty. The trigger may shrink, so a long
  // label is cut to one line before it pushes the other button out. A list taller than 190
  // scrolls. Pressing the option already chosen calls onChange as well.
  return (
    <DropdownMenu>
      <DropdownMenuTrigger hitSlop={HIT_SLOP} className={cn(BUTTON, 'shrink')}>
        <FilterBarText>{options.find((option) => option.value === value)?.label ?? ''}</FilterBarText>
        <FilterBarChevron />
      </DropdownMenuTrigger>
      <DropdownMenuContent sideOffset={8} className="min-w-[169px]">
        <CustomScrollView style={{ maxHeight: 190 }}>
          {options.map((option) => (
            <DropdownMenuItem
              key={option.value}
              selected={option.value === value}
              onPress={() => onChange(option.value)}
            >
              <DropdownMenuItemText>{option.label}</DropdownMenuItemText>
            </DropdownMenuItem>
          ))}
        </CustomScrollView>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
