/*
 * Shows one theme as a tile: its picture, a badge if it has one, its name and what it costs. The
 * data comes masked from the list's query and is unwrapped here by the same fragment that the
 * query spreads. A press is logged and opens the theme's page.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { Image } from '@/design/image';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { PriceBadge } from '../star-candy';
import { useThemeImageSize } from '../theme-grid';
import { clickOf, priceLabel, useThemeName } from '../theme-product';

/**
 * The list's query spreads this: a field added here is fetched with every page of the store.
 */
export const themeListItemFragment = graphql(`
  fragment ThemeListItemFragment on ProfileProduct {
    id
    defaultImageUrl
    name
    enName
    price
    status
    isExpired
    isPurchased
    inAppPromotion {
      id
    }
  }
`);

const BADGES: Record<string, { fill: string; text: string }> = {
  HOT: { fill: 'bg-semantic-fill-danger-subtle', text: 'text-semantic-text-danger' },
  NEW: { fill: 'bg-semantic-fill-success-subtle', text: 'text-semantic-text-success' },
};

export function ThemeListItem({ data }: { data: FragmentOf<typeof themeListItemFragment> }) {
  const { t } = useTranslation();
  const theme = readFragment(themeListItemFragment, data);
  const name = useThemeName()(theme);
  // The same size the grid reckons with: two columns in a window of 390 leave (390 - 3 × 16) / 2 =
  // 171.
  const imageSize = useThemeImageSize();
  const openScreen = useOpenScreen();
  // A status without an entry gives undefined whatever the record's type says, so the check before
  // the badge has to stay.
  const badge = BADGES[theme.status ?? ''];

  // The log isn't waited for, so the page opens without delay.
  const open = () => {
    void logEvent(LogEvent.cl.product, clickOf(theme));
    openScreen({ pathname: '/store/detail/[id]', params: { id: theme.id } });
  };

  // Owning a theme goes before its price: an owned one never shows a number or that it is free.
  return (
    <Pressable role="link" onPress={open} className="active:opacity-65">
      <View
        className="overflow-hidden rounded-lg border border-semantic-line-strong bg-semantic-background-neutral"
        style={{ width: imageSize, height: imageSize }}
      >
        <Image source={theme.defaultImageUrl} recyclingKey={theme.defaultImageUrl} className="flex-1" />
      </View>
      <View className="mt-2 flex-row items-center gap-1">
        {badge && (
          <Badge variant="solid" className={badge.fill}>
            <BadgeText className={badge.text}>{theme.status}</BadgeText>
          </Badge>
        )}
        <Text numberOfLines={1} className="shrink font-semibold text-body1">
          {name}
        </Text>
      </View>
      <View className="mt-1.5">
        <PriceBadge label={theme.isPurchased ? t('보유중') : priceLabel(theme, t)} />
      </View>
    </Pressable>
  );
}
