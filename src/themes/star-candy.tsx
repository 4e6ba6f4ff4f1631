import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { Badge, BadgeText } from '@/design/badge';
import { type GlyphProps, Icon } from '@/design/icon';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

/** The store's own currency: a sugar star with soft bumps. */
export function StarCandyColorIcon({ size = 24, style }: GlyphProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path
        d="M12 3.2L14.6 5.9L18.3 5.7L18.1 9.4L20.8 12L18.1 14.6L18.3 18.3L14.6 18.1L12 20.8L9.4 18.1L5.7 18.3L5.9 14.6L3.2 12L5.9 9.4L5.7 5.7L9.4 5.9Z"
        fill={ink.yellow}
        stroke={ink.yellowDeep}
        strokeWidth={2.4}
        strokeLinejoin="round"
      />
      <Circle cx={9.4} cy={9.2} r={1.6} fill={ink.paper} />
    </Svg>
  );
}

/** The API has none to ask for yet. */
const BALANCE = 0;

function StarCandyBadge() {
  return (
    <Badge variant="solid" className="h-7 gap-1 bg-semantic-fill-primary-subtle px-2">
      <Icon as={StarCandyColorIcon} className="size-6" />
      <BadgeText className="text-label2 text-semantic-text-neutral">{BALANCE}</BadgeText>
    </Badge>
  );
}

/** The badge in a top bar, which leads to the candy's own screen. */
export function StarCandyLink() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const open = () => {
    void logEvent(LogEvent.cl.candy);
    openScreen('/store/star-candy');
  };
  return (
    <Pressable
      role="link"
      aria-label={`${t('별사탕')} ${BALANCE}`}
      onPress={open}
      className="active:opacity-65"
    >
      <StarCandyBadge />
    </Pressable>
  );
}

/** What a theme costs, or whatever else there is to say in that place. */
export function PriceBadge({ label }: { label: string }) {
  return (
    <Badge variant="solid" className="h-7 gap-1 self-start px-2">
      <Icon as={StarCandyColorIcon} className="size-5" />
      <BadgeText className="text-label2 text-semantic-text-neutral">{label}</BadgeText>
    </Badge>
  );
}
