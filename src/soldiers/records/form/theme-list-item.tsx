/*
 * Shows the chosen theme in a row and offers the others in a sheet with pages to swipe through.
 * Themes travel as styles: a container gets the style of a theme, and the swatches inside take
 * their colours from it without being told which theme it is. A tap in the pager goes up to the
 * sheet, which sets the form, logs the choice and closes, with no step to confirm. The row and the
 * pager's mark follow the form's field.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import CheckIcon from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Pressable, useWindowDimensions, View } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Animated as Reanimated } from '@/design/animated';
import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import {
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { SlidingDot } from '@/design/sliding-dot';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { ThemeId } from '@/frame/soldier-record/theme-id';

import { ThemeIdLabelMap, ThemeIdStyleMap } from '../themes';

import { chunkArray } from './chunk-array';
import { FormListItem } from './form-list-item';
import { useSoldierForm, useSoldierFormValue } from './soldier-form';
import { WriteIcon } from './write-icon';

/**
 * Built once when the module loads, because the themes don't change while the app runs. Each inner
 * array is one page of the pager, and the enum's order is the order of the swatches.
 */
const themePages = chunkArray(Object.values(ThemeId).map((id) => ({ id, label: ThemeIdLabelMap[id] })));

export function ThemeListItem() {
  const { t } = useTranslation();
  const sheetRef = useBottomSheetRef();
  // The style sits on the container so that the swatch in the row changes with the form's theme.
  // ThemeOverviewInList therefore needs no prop for it, but must stay inside.
  return (
    <View style={ThemeIdStyleMap[useSoldierFormValue('themeId')]}>
      <FormListItem title={t('테마')} onPress={() => sheetRef.current?.present()}>
        <ThemeOverviewInList />
      </FormListItem>
      <ThemeBottomSheet ref={sheetRef} />
    </View>
  );
}

function ThemeBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { setValue } = useSoldierForm();

  // Runs on each tap, also on the theme that is already chosen: that one is logged and closes the
  // sheet as well. The log's promise isn't awaited, so the sheet doesn't wait for it.
  const select = (themeId: ThemeId) => {
    setValue('themeId', themeId, { shouldDirty: true });
    void logEvent(LogEvent.cl.changeTheme, { themeId });
    ref.current?.dismiss();
  };

  return (
    // Only the pager takes swipes.
    <BottomSheet ref={ref} enableContentPanningGesture={false}>
      <BottomSheetView style={{ paddingBottom: bottom }}>
        <BottomSheetHeader>
          <BottomSheetHeaderText>{t('테마 변경')}</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <ThemePager onSelect={select} />
      </BottomSheetView>
    </BottomSheet>
  );
}

function ThemePager({ onSelect }: { onSelect: (themeId: ThemeId) => void }) {
  const { t } = useTranslation();
  // Paging stops at multiples of the scroll view's width, so a page must be exactly as wide. The
  // window's width serves for both, which holds as long as the sheet spans the window. On a window
  // 390 wide, the second page rests at offset 390.
  const { width } = useWindowDimensions();
  // One animated value lives as long as the pager. A new one in each render would start at 0 again
  // and part the dots from the page in view.
  const [scrollX] = useState(() => new Animated.Value(0));
  const selected = useSoldierFormValue('themeId');
  // The scroll offset goes straight into the animated value, without React state, so swiping
  // doesn't render the pages again. The throttle asks for an event about every 16 ms, roughly one
  // per frame, so the dots keep up. Each swatch has its own theme's style around it, which
  // overrides the style of the form's theme for what is inside.
  return (
    <View>
      <CustomScrollView
        horizontal
        pagingEnabled
        style={{ height: 130 }}
        scrollEventThrottle={16}
        onScroll={(event) => scrollX.setValue(event.nativeEvent.contentOffset.x)}
      >
        {themePages.map((page, index) => (
          <View key={index} className="flex-row justify-between px-4" style={{ width }}>
            {page.map(({ id, label }) => (
              <Pressable
                key={id}
                role="button"
                aria-pressed={id === selected}
                onPress={() => onSelect(id)}
                className="items-center gap-1.5"
                style={ThemeIdStyleMap[id]}
              >
                <ThemeOverviewInBottomSheet isActive={id === selected} />
                <Text
                  numberOfLines={1}
                  className="text-center font-medium text-label2 text-semantic-text-neutral"
                >
                  {t(label)}
                </Text>
              </Pressable>
            ))}
          </View>
        ))}
      </CustomScrollView>
      <SlidingDot
        data={themePages}
        scrollX={scrollX}
        dotSize={6}
        marginHorizontal={2}
        containerStyle={{ transform: [{ translateY: -8 }] }}
      />
    </View>
  );
}

/** The theme's four colours, taken from the container. */
function ThemeOverview({ className }: { className: string }) {
  // Two rows of two equal cells, the main colours above the point colours. The caller's classes
  // set the size and the corners, and the hidden overflow cuts the cells to those corners.
  return (
    <View className={cn('overflow-hidden bg-semantic-background-normal', className)}>
      <View className="flex-1 flex-row">
        <View className="flex-1 bg-calculator-main1" />
        <View className="flex-1 bg-calculator-main2" />
      </View>
      <View className="flex-1 flex-row">
        <View className="flex-1 bg-calculator-point1" />
        <View className="flex-1 bg-calculator-point2" />
      </View>
    </View>
  );
}

function ThemeOverviewInBottomSheet({ isActive }: { isActive: boolean }) {
  // The mark is mounted only while its theme is the chosen one, and that mounting and unmounting
  // is what sets off the fades of 200 ms. It lies over the swatch with all edges at 0, so it
  // follows the swatch's size. These fades belong to Reanimated, whereas the scroll value above is
  // one of React Native's own Animated.
  return (
    <View>
      <ThemeOverview className="size-14 rounded border-[1.5px] border-semantic-line-normal" />
      {isActive && (
        <Reanimated.View
          entering={FadeIn.duration(200)}
          exiting={FadeOut.duration(200)}
          style={{ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 }}
        >
          <View className="flex-1 items-center justify-center rounded border-[3px] border-semantic-line-primary bg-[rgba(0,0,0,0.5)]">
            <Icon as={CheckIcon} className="size-6 text-semantic-static-white" />
          </View>
        </Reanimated.View>
      )}
    </View>
  );
}

function ThemeOverviewInList() {
  // The outer view is what the icon is positioned against. The icon sticks out past the lower
  // right corner, so it has to be a sibling of the swatch: inside it, the hidden overflow would
  // cut it off.
  return (
    <View>
      <ThemeOverview className="size-8 rounded-[3.5px] border border-semantic-line-normal" />
      <WriteIcon className="absolute -bottom-1 -right-1" />
    </View>
  );
}
