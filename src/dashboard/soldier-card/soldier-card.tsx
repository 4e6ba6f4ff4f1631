/*
 * A compact card with a soldier's photo, name, days and percentage. SoldierCard reads the record,
 * makes the soldier instance from it and sets up a status store; Card does the rest below that
 * provider, since its hooks need the store above them. The figures come from the instance through
 * `useDayFigure`, so the percentage here is a figure of the day and doesn't run as it can in the
 * carousel.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Text } from '@/design/text/text';
import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { SoldierPhoto } from '@/soldiers/calculator/photo-change/soldier-photo';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { dashboardThemeIdStyleMap, themeIdOf } from '@/soldiers/records/themes';
import {
  PercentBar,
  PercentBarWrapper,
  PercentHiddenText,
  PercentText,
} from '@/soldiers/status/percent/percent-bar';
import {
  SoldierStatusStoreProvider,
  useDayFigure,
  useSoldierStatusSubscription,
} from '@/soldiers/status/soldier-status-store';

/**
 * The fields named here are for display. What the instance is computed from comes with the spread
 * fragment, so `createSoldierInstance` can take the same record.
 */
export const soldierCardFragment = graphql(
  `
    fragment SoldierCardFragment on SoldierV2 {
      id
      name
      themeId
      profileImageUrl
      userSoldier {
        id
        hidePercentage
      }
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

/** One soldier at a glance; a press opens the calculator on them. */
export function SoldierCard({ data }: { data: FragmentOf<typeof soldierCardFragment> }) {
  const record = readFragment(soldierCardFragment, data);
  return (
    <SoldierStatusStoreProvider>
      {/* Made where no hook gets it: only so does it stay the same, which the card's refreshes rely on. */}
      <Card record={record} soldier={createSoldierInstance(record)} />
    </SoldierStatusStoreProvider>
  );
}

/**
 * Both props are about the same soldier: `record` holds the text, the photo and the user's
 * setting, while `soldier` computes the figures.
 */
interface CardProps {
  record: ResultOf<typeof soldierCardFragment>;
  soldier: SoldierInstance;
}

/**
 * Index and page are both passed as 0 below because equal numbers are what marks the page in view
 * in the carousel. The days and the percentage are worked out even when they are hidden, as hooks
 * may not be skipped from one render to the next.
 */
function Card({ record: { id, name, themeId, profileImageUrl, userSoldier }, soldier }: CardProps) {
  const { t } = useTranslation();
  // Every card is in view as far as the day's figures go.
  useSoldierStatusSubscription({ soldier, index: 0, page: 0 });
  const dday = useDayFigure(() => soldier.dday());
  const percent = useDayFigure(() => soldier.percent());
  // A soldier without a link to the user has no such setting, and the figures are shown.
  const isHidden = userSoldier?.hidePercentage ?? false;

  // Hiding takes away the days beside the name as well as the percentage, as either would tell how
  // far the service is. The bar's wrapper stays at the same height with another track, so the card
  // doesn't change its size.
  return (
    <View style={dashboardThemeIdStyleMap[themeIdOf(themeId)]}>
      <Pressable
        role="button"
        onPress={() => router.push({ pathname: '/soldiers', params: { soldierId: id } })}
        className="gap-4 rounded-[10px] bg-dashboardCalculator-main p-4 active:opacity-90"
      >
        <View className="flex-row items-center gap-3">
          <SoldierPhoto soldierId={id} profileImageUrl={profileImageUrl} size={44} />
          <Text numberOfLines={1} className="flex-1 font-semibold text-title1 text-semantic-static-white">
            {name}
          </Text>
          {!isHidden && (
            <Text className="font-bold text-headline2 tabular-nums text-semantic-static-white">{dday}</Text>
          )}
        </View>
        <PercentBarWrapper
          className={`h-[34px] ${isHidden ? 'bg-dashboardCalculator-hiddenTrack' : 'bg-dashboardCalculator-track'}`}
        >
          {isHidden ? (
            <PercentHiddenText
              title={t('퍼센트 숨김')}
              className="font-medium text-body1 text-[rgba(255,255,255,0.5)]"
            />
          ) : (
            <>
              <PercentBar percent={percent} className="bg-dashboardCalculator-point" />
              <PercentText
                percent={percent}
                fractionDigits={2}
                className="font-medium text-body1 text-dashboardCalculator-text"
              />
            </>
          )}
        </PercentBarWrapper>
      </Pressable>
    </View>
  );
}
