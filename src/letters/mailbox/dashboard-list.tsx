import { View } from 'react-native';

import { cn } from '@/design/cn';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import type { MailboxOwner } from './profile';

export const dashboardListFragment = graphql(`
  fragment DashboardListFragment on Mailbox {
    id
    secureId
    arrivedLettersCount
    shippingLettersCount
    registeredLettersCount
  }
`);

interface DashboardListProps {
  data: FragmentOf<typeof dashboardListFragment>;
  type: MailboxOwner;
}

/** How many letters are on each stretch of the way. It leads to those that the user may see. */
export function DashboardList({ data, type }: DashboardListProps) {
  const { secureId } = readFragment(dashboardListFragment, data);
  const openScreen = useOpenScreen();
  const open = () =>
    openScreen(
      type === 'MY'
        ? '/(authenticated)/(letter)/mailbox/list'
        : { pathname: '/(authenticated)/(letter)/mailbox/[secureId]/list', params: { secureId } },
    );
  return (
    <SlopPressable role="button" hitSlop={16} onPress={open}>
      <LetterCounts data={data} />
    </SlopPressable>
  );
}

export function LetterCounts({ data }: Pick<DashboardListProps, 'data'>) {
  const mailbox = readFragment(dashboardListFragment, data);
  return (
    <View className="flex-row gap-8">
      <Count label="접수된 편지" value={mailbox.registeredLettersCount} />
      <Count label="배송중 편지" value={mailbox.shippingLettersCount} />
      <Count label="도착한 편지" value={mailbox.arrivedLettersCount} className="text-semantic-text-primary" />
    </View>
  );
}

interface CountProps {
  label: string;
  value: number | null;
  className?: string;
}

function Count({ label, value, className }: CountProps) {
  return (
    <View className="items-center">
      <Text className={cn('font-bold text-headline1 text-semantic-text-inverse', className)}>
        {value ?? 0}
      </Text>
      <Text className="font-semibold text-label2 text-semantic-text-inverse">{label}</Text>
    </View>
  );
}
