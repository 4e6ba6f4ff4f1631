/*
 * A bar that asks for opinions and opens the survey in the browser when pressed. The whole bar is
 * one button; the bear at its right is drawn from shared parts and has no action of its own.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { Circle, G, Path } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';
import { Text } from '@/design/text/text';
import { openBrowser } from '@/frame/browser/open-browser';

/**
 * Expo writes EXPO_PUBLIC_ variables into the bundle when it is built, so a changed address needs
 * a new bundle. The second address serves when the variable is not set.
 */
const OPINION_URL = process.env.EXPO_PUBLIC_OPINION_URL ?? 'https://www.bramvelt.example/opinion';

/** Leads to a survey about this page. */
export function OpinionBar() {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={() => void openBrowser({ url: OPINION_URL })}
      className="h-20 flex-row items-center justify-between overflow-hidden rounded-[10px] border border-semantic-line-primary bg-theme-brand-primary-95 pl-4 pr-3 active:opacity-80"
    >
      <View className="shrink gap-1">
        <Text numberOfLines={1} className="font-semibold text-title3">
          {t('위 기능에 대한 의견을 들려주세요!')}
        </Text>
        <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
          {t('의견을 귀담아 듣고 개선해 나갈게요.')}
        </Text>
      </View>
      <ListeningBear />
    </Pressable>
  );
}

function ListeningBear() {
  // Drawn on a field of 112 by 160 and shown at half that size, so the 3.5 stroke appears as 1.75.
  // The dots centre on 48, 26, the middle of the bubble. Inside the group points are scaled first
  // and then moved: 44, 4 lands near 92.5, 109.7.
  return (
    <Picture viewBox="0 0 112 160" width={56} height={80}>
      <Path
        d="M22 12h52a14 14 0 0 1 0 28h-14l-10 10-2-10h-26a14 14 0 0 1 0-28Z"
        fill={ink.paper}
        stroke={ink.line}
        strokeWidth={3.5}
        strokeLinejoin="round"
      />
      {[34, 48, 62].map((x) => (
        <Circle key={x} cx={x} cy={26} r={3.4} fill={ink.green} />
      ))}
      <G transform="translate(52 106) scale(0.92)">
        <BearBody />
        <BearHead mood="joy" />
        <BearArm from={[31, 50]} bend={[62, 40]} to={[44, 4]} />
      </G>
    </Picture>
  );
}
