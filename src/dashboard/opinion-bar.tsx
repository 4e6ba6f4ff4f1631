/*
 * Draws a bar that opens a survey in the browser when pressed, with a bear holding a form at its
 * right side. The bear is put together from shared body parts and shapes of its own, and the bar
 * cuts off what reaches below its edge.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { G, Path, Rect } from 'react-native-svg';

import { BearArm, BearBody, BearHead } from '@/design/art/bear-parts';
import { ink } from '@/design/art/palette';
import { Picture } from '@/design/art/picture';
import { FadeIn } from '@/design/fade-in';
import { Text } from '@/design/text/text';
import { openBrowser } from '@/frame/browser/open-browser';

/**
 * The address can be set for a build through the environment; the fallback applies only if the
 * variable is not set at all.
 */
const HOME_OPINION_URL =
  process.env.EXPO_PUBLIC_HOME_OPINION_URL ?? 'https://www.bramvelt.example/home-opinion';

/** Leads to a survey about the home screen. */
export function OpinionBar() {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={() => void openBrowser({ url: HOME_OPINION_URL })}
      className="mx-4 mb-2 h-20 flex-row items-center justify-between overflow-hidden rounded-[10px] bg-semantic-fill-interactive-tertiary px-4 active:opacity-80"
    >
      <View className="shrink gap-1">
        <Text numberOfLines={2} className="font-semibold text-title2">
          {t('새로운 홈 어떠셨나요?')}
        </Text>
        <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
          {t('여러분의 의견이 궁금해요.')}
        </Text>
      </View>
      <View className="size-20 items-center">
        <FadeIn duration={400} style={{ top: 5 }}>
          <ReportBear />
        </FadeIn>
      </View>
    </Pressable>
  );
}

/** With a form to fill in. The bar hides its feet. */
function ReportBear() {
  // Drawn at half the size of its viewBox, 136 by 192 units on 68 by 96. The group moves the
  // origin to the middle, 136 / 2 = 68, so left and right parts mirror each other by the sign of
  // x, as the arms at -31 and 31 do. Later shapes cover earlier ones: the form lies over the body,
  // and the arms come last so that they seem to hold it. The form's clip and ticks share its group
  // and tilt with it by 6 degrees.
  return (
    <Picture viewBox="0 0 136 192" width={68} height={96}>
      <G transform="translate(68 64)">
        <BearBody />
        <BearHead mood="smile" />
        <G transform="rotate(-6 0 66)">
          <Rect
            x={-29}
            y={44}
            width={58}
            height={62}
            rx={6}
            fill={ink.paper}
            stroke={ink.line}
            strokeWidth={3.5}
          />
          <Path d="M-8 44h16" stroke={ink.green} strokeWidth={9} strokeLinecap="round" />
          <Path
            d="M-18 62l4 4 7-8M2 62h16M-18 80l4 4 7-8M2 80h16"
            fill="none"
            stroke={ink.green}
            strokeWidth={3.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
        <BearArm from={[-31, 50]} bend={[-44, 70]} to={[-30, 76]} />
        <BearArm from={[31, 50]} bend={[44, 70]} to={[30, 72]} />
      </G>
    </Picture>
  );
}
