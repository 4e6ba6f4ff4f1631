/*
 * Shows the settings of the meal plan as titled sections, with switches for what is displayed and
 * links to the screens where the plan, allergens and favourite dishes are managed. Each switch
 * takes its value from a hook of the settings store and hands the new one to the matching action,
 * so the screen holds no state of its own. A toggle changes the store, and the hook then renders
 * the screen again.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { List, ListBody, ListTitle } from '@/design/list/list';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Switch } from '@/design/switch';
import { Text } from '@/design/text/text';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { LinkListItem } from '@/frame/routing/link-list-item';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import {
  useFoodSettingActions,
  useShowAllergy,
  useShowCalorie,
  useShowDeliciousMenu,
} from '../records/food-settings';

export function FoodSettingScreen() {
  usePageView(LogEvent.pv.foodMenuSetting);
  // The setters can be taken out of the object because they are closures over the store's set and
  // don't use this.
  const { setShowCalorie, setShowAllergy, setShowDeliciousMenu } = useFoodSettingActions();
  // The value hooks are called inside the JSX below. That works as long as they run in every
  // render in the same order, so a section that holds one must not be put behind a condition here.
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title="식단표 설정" />
      <CustomScrollView>
        <Section title="내 식단표">
          <LinkListItem title="식단표 찾기" href="/food/find-menu" />
        </Section>
        <Divider />
        <Section title="칼로리">
          <SwitchItem title="개별 메뉴 칼로리 표시" value={useShowCalorie()} onToggle={setShowCalorie} />
        </Section>
        <Divider />
        <Section title="알레르기">
          <SwitchItem title="나의 알레르기 표시" value={useShowAllergy()} onToggle={setShowAllergy} />
          <LinkListItem title="나의 알레르기 관리" href="/food/allergy-management" />
        </Section>
        <Divider />
        <Section title="맛있는 메뉴">
          <SwitchItem
            title="맛있는 메뉴 표시"
            value={useShowDeliciousMenu()}
            onToggle={setShowDeliciousMenu}
          />
          <LinkListItem title="맛있는 메뉴 관리" href="/food/delicious-menu-management" />
        </Section>
        <Divider />
        <View className="opacity-40">
          <Section title="알림 설정">
            <SwitchItem title="푸시 알림" value isDisabled />
          </Section>
        </View>
      </CustomScrollView>
    </SafeAreaViewFixed>
  );
}

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View className="py-3">
      <Text role="heading" className="px-4 py-1 font-semibold text-label1 text-semantic-text-alternative">
        {title}
      </Text>
      {children}
    </View>
  );
}

const Divider = () => <View className="h-px bg-semantic-line-normal" />;

/**
 * Without onToggle the switch has no handler, as in the push row, which is also disabled.
 */
interface SwitchItemProps {
  title: string;
  value: boolean;
  onToggle?: (value: boolean) => void;
  isDisabled?: boolean;
}

/**
 * The title serves twice, as the visible text and as the switch's accessible name; the other props
 * go to Switch unchanged.
 */
function SwitchItem({ title, ...props }: SwitchItemProps) {
  return (
    <List>
      <ListBody>
        <ListTitle>{title}</ListTitle>
      </ListBody>
      <Switch aria-label={title} {...props} />
    </List>
  );
}
