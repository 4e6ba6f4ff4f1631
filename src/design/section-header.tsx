/*
 * Builds the title row of a screen section and the column that holds a whole dashboard section.
 * DashboardSection puts the parts together: the title on the left, an optional node on the right,
 * and the children beneath the row. The parts keep no state and pass the props they don't use
 * themselves on to the View or Text they draw.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { cn } from './cn';
import { Icon } from './icon';
import { SlopPressable } from './slop-pressable';
import { Text, type TextProps } from './text/text';

interface BoxProps extends ViewProps {
  className?: string | undefined;
}

/**
 * The caller's className is taken out of the props and merged, so the spread that follows can't
 * wipe out the row's own classes.
 */
export function SectionHeader({ className, ...props }: BoxProps) {
  return <View className={cn('flex-row items-center gap-2 px-4', className)} {...props} />;
}

/**
 * Takes all the width that the right part leaves, which pushes that part to the edge.
 */
export function SectionHeaderLeft({ className, ...props }: BoxProps) {
  return <View className={cn('flex-1', className)} {...props} />;
}

export function SectionHeaderRight(props: BoxProps) {
  return <View {...props} />;
}

export function SectionHeaderTitle({ className, ...props }: TextProps) {
  return (
    <Text
      role="heading"
      aria-level={2}
      numberOfLines={1}
      className={cn('font-bold text-headline2 text-semantic-text-normal', className)}
      {...props}
    />
  );
}

interface MoreButtonProps {
  title: string;
  onPress?: () => void;
}

/**
 * The margins lie outside the pressable, so its hitSlop wins them back: 11 above and 3 below, the
 * same as mt and mb. Change both together.
 */
export function MoreButton({ title, onPress }: MoreButtonProps) {
  return (
    <SlopPressable
      role="button"
      className="mb-[3px] mt-[11px] flex-row items-center gap-0.5"
      hitSlop={{ top: 11, bottom: 3, left: 4, right: 4 }}
      onPress={onPress}
    >
      <Text className="text-label2 text-semantic-text-alternative">{title}</Text>
      <Icon as={ChevronRightIcon} className="size-3 text-semantic-icon-alternative" />
    </SlopPressable>
  );
}

/** The column of one dashboard section: its header and its card or list. */
export function DashboardListItemContainer({ className, ...props }: BoxProps) {
  return <View className={cn('gap-5 pb-14', className)} {...props} />;
}

interface DashboardSectionProps {
  title: string;
  /** Stands at the end of the title's row. */
  right?: ReactNode;
  children: ReactNode;
}

/** One dashboard section under its title. */
export function DashboardSection({ title, right, children }: DashboardSectionProps) {
  // Without `right` its wrapper is left out too, so the row's gap takes nothing from the title.
  return (
    <DashboardListItemContainer>
      <SectionHeader>
        <SectionHeaderLeft>
          <SectionHeaderTitle>{title}</SectionHeaderTitle>
        </SectionHeaderLeft>
        {right && <SectionHeaderRight>{right}</SectionHeaderRight>}
      </SectionHeader>
      {children}
    </DashboardListItemContainer>
  );
}
