/*
 * Draws the bar above a list's rows, with a menu that shows and changes their order. Filter takes
 * no props, because it is handed to the list as a header component; it gets the present order and
 * the change handler from ContainerContext instead. The provider owns the state, so this menu only
 * reports what was pressed.
 */
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import { View } from 'react-native';

import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemText,
  DropdownMenuTrigger,
} from '@/design/dropdown-menu';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import type { introspection } from '@/frame/data/graphql-env';
import { createProvidedContext } from '@/frame/storage/provided';

export type BenefitSortingType = introspection['types']['BenefitSortingType']['enumValues'];

/**
 * The Record type demands a label for each value of the schema's enum, so a new order fails to
 * compile until it is named here.
 */
const SORTING_LABELS: Record<BenefitSortingType, string> = {
  RECOMMENDED: '추천순',
  LATEST: '최신순',
  DEADLINE: '마감순',
};
/**
 * The menu lists the orders as they are written above, so moving a label moves its item. The cast
 * is needed because Object.keys returns plain strings.
 */
const SORTING_TYPES = Object.keys(SORTING_LABELS) as BenefitSortingType[];

interface ContainerContextValue {
  sortingType: BenefitSortingType;
  handleSortingTypeChange: (sortingType: BenefitSortingType) => void;
}

export const [ContainerContext, useContainerContext] = createProvidedContext<ContainerContextValue>(
  'must be used within a ContainerContext',
);

/** Stands above a list's rows and orders them. */
export function Filter() {
  // Needs a ContainerContext above it. A press on the order already selected is reported too, so
  // the handler must cope with an unchanged value.
  const { sortingType, handleSortingTypeChange } = useContainerContext();
  return (
    <View className="flex-row items-center justify-between px-4 pb-1.5 pt-4">
      <Text className="text-label2 text-semantic-text-neutral">전체 혜택</Text>
      <DropdownMenu>
        <DropdownMenuTrigger hitSlop={8} className="flex-row items-center gap-0.5">
          <Text className="text-label2 text-semantic-text-neutral">{SORTING_LABELS[sortingType]}</Text>
          <Icon as={ChevronDownIcon} className="size-4 text-semantic-icon-neutral" />
        </DropdownMenuTrigger>
        <DropdownMenuContent align="end" sideOffset={8} className="w-[140px]">
          {SORTING_TYPES.map((value) => (
            <DropdownMenuItem
              key={value}
              selected={value === sortingType}
              onPress={() => handleSortingTypeChange(value)}
            >
              <DropdownMenuItemText>{SORTING_LABELS[value]}</DropdownMenuItemText>
            </DropdownMenuItem>
          ))}
        </DropdownMenuContent>
      </DropdownMenu>
    </View>
  );
}
