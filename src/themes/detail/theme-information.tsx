/*
 * Shows what a theme looks like before it is bought: its picture, name and price, and below them
 * the sample images. It only draws the fragment it is given and keeps no state. The whole page
 * scrolls vertically, while several samples scroll sideways in a row of their own.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { FadeInImage } from '@/design/fade-in-image';
import { Image } from '@/design/image';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { PriceBadge } from '../star-candy';
import { priceLabel, useThemeName } from '../theme-product';

export const themeInformationFragment = graphql(`
  fragment ThemeInformationFragment on ProfileProduct {
    id
    defaultImageUrl
    sampleImageUrls
    name
    enName
    price
  }
`);

/**
 * The width is also part of the snapping distance below, so the images and the snapping change
 * together.
 */
const SAMPLE = { width: 250, height: 500, borderRadius: 12 };
const GAP = 16;

export function ThemeInformation({ data }: { data: FragmentOf<typeof themeInformationFragment> }) {
  const { t } = useTranslation();
  const theme = readFragment(themeInformationFragment, data);
  const name = useThemeName()(theme);
  // The address is the key, so a theme must not list the same sample twice.
  const samples = theme.sampleImageUrls.map((source) => (
    <FadeInImage key={source} source={source} style={SAMPLE} />
  ));

  // A single sample is centred without scrolling. Otherwise the row snaps every 250 + 16 = 266:
  // the second image starts at 16 + 266 = 282, so after one step it rests 16 from the edge, just
  // as the first did. With no samples the row stays empty.
  return (
    <CustomScrollView className="flex-1" contentContainerStyle={{ paddingTop: 20, gap: 32 }}>
      <View className="flex-row items-center gap-4 px-4">
        <Image
          source={theme.defaultImageUrl}
          className="size-[72px] rounded-lg border border-semantic-line-strong bg-semantic-background-neutral"
        />
        <View className="shrink gap-1.5">
          <Text className="font-semibold text-title1">{name}</Text>
          <PriceBadge label={priceLabel(theme, t)} />
        </View>
      </View>
      <View className="gap-3">
        <Text role="heading" className="px-4 font-semibold text-title2">
          {t('예시 이미지')}
        </Text>
        <View className="bg-semantic-background-neutral py-6">
          {samples.length === 1 ? (
            <View className="items-center">{samples}</View>
          ) : (
            <CustomScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              snapToInterval={SAMPLE.width + GAP}
              decelerationRate="fast"
              contentContainerStyle={{ paddingHorizontal: GAP, gap: GAP }}
            >
              {samples}
            </CustomScrollView>
          )}
        </View>
      </View>
    </CustomScrollView>
  );
}
