/*
 * Draws one tile of the editor's theme grid as a radio button that puts its theme into the profile
 * form. A locked theme can be chosen too, which lets the user see it in the preview before paying.
 * While such a theme is chosen, its tile also offers a buy button, which only asks the parent to
 * start the purchase.
 */
import LockIcon from 'lucide-react-native/icons/lock-keyhole';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { Image } from '@/design/image';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { useThemeImageSize } from '../../theme-grid';
import { clickOf, useThemeName } from '../../theme-product';
import { toProfileTheme, useProfileForm, useProfileFormValue } from '../profile-form';

/**
 * The tile shows the empty image, the preview draws imageUrl as the frame, and the purchase sheet
 * needs the default image and the price from the form's copy.
 */
export const themeListItemInProfileEditFragment = graphql(`
  fragment ThemeListItemInProfileEditFragment on ProfileProduct {
    id
    defaultImageUrl
    emptyImageUrl
    imageUrl
    name
    enName
    price
    isPurchased
    inAppPromotion {
      id
    }
  }
`);

interface ThemeListItemProps {
  data: FragmentOf<typeof themeListItemInProfileEditFragment>;
  /**
   * Passes no theme: the button appears only on the chosen tile, so the parent finds the right
   * theme in the form.
   */
  onBuy: () => void;
}

export function ThemeListItem({ data, onBuy }: ThemeListItemProps) {
  const { t } = useTranslation();
  const theme = readFragment(themeListItemInProfileEditFragment, data);
  const name = useThemeName()(theme);
  const imageSize = useThemeImageSize();
  const { setValue } = useProfileForm();
  // Compared by id, since the form may hold another object for the same theme, as it does after a
  // purchase. Without a chosen theme no tile matches.
  const isChosen = useProfileFormValue('profileTheme')?.id === theme.id;

  const choose = () => {
    void logEvent(LogEvent.cl.pesProfileTheme, { product_id: theme.id, is_having: theme.isPurchased });
    setValue('profileTheme', toProfileTheme(theme));
  };
  const buy = () => {
    void logEvent(LogEvent.cl.pesBuyProfileTheme, clickOf(theme));
    onBuy();
  };

  // The buy button sits beside the pressable tile, not inside it, so a press on it does not choose
  // the theme again.
  return (
    <View style={{ width: imageSize, height: imageSize }}>
      <Pressable
        role="radio"
        aria-checked={isChosen}
        aria-label={name}
        onPress={choose}
        className={cn(
          'flex-1 overflow-hidden rounded-lg active:opacity-65',
          theme.isPurchased ? 'bg-theme-neutral-98' : 'bg-theme-neutral-95',
        )}
      >
        <Image
          source={theme.emptyImageUrl}
          recyclingKey={theme.emptyImageUrl}
          className={cn('flex-1', !theme.isPurchased && 'opacity-60')}
        />
        {!theme.isPurchased && (
          <View className="absolute right-3 top-3 size-7 items-center justify-center rounded-full bg-theme-neutral-50">
            <Icon as={LockIcon} className="size-[16.8px] text-theme-neutral-95" />
          </View>
        )}
        {isChosen && (
          <View className="absolute inset-0 rounded-lg border-[3px] border-semantic-line-primary" />
        )}
      </Pressable>
      {isChosen && !theme.isPurchased && (
        <SolidButton className="absolute bottom-3 self-center px-[33.5px]" onPress={buy}>
          <SolidButtonText>{t('구매하기')}</SolidButtonText>
        </SolidButton>
      )}
    </View>
  );
}
