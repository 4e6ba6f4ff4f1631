import EllipsisIcon from 'lucide-react-native/icons/ellipsis';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Icon } from '@/design/icon';
import { Placeholder } from '@/design/placeholder';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { useRelativeTime } from '@/frame/clock/use-relative-time';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useIsMe } from '@/frame/session/current-user';

import {
  cheerMessageListItemBodyContainerFragment,
  cheerMessageListItemContainerFragment,
  cheerMessageListItemHeaderFragment,
  trueTimeOf,
} from '../../cheer-message-list';
import {
  CheerMessageLikeButtonContainer,
  CheerMessageListItemBody,
  CheerMessageListItemBodyLoading,
  CheerMessageListItemLayoutContainer,
} from '../../cheer-message-parts';
import { useMoreBottomSheetRefContext } from '../menus/more-bottom-sheet-ref';
import { useMoreBottomSheetActions } from '../menus/more-bottom-sheet-store';

import { CheerMessageTranslateButton } from './cheer-message-translate-button';
import {
  TranslationStoreProvider,
  useIsTranslated,
  useIsTranslating,
  useTranslatedData,
} from './translation-store';

interface CheerMessageListItemContainerProps {
  data: FragmentOf<typeof cheerMessageListItemContainerFragment>;
}

export function CheerMessageListItemContainer({ data }: CheerMessageListItemContainerProps) {
  const message = readFragment(cheerMessageListItemContainerFragment, data);
  return (
    <TranslationStoreProvider>
      <CheerMessageListItemLayoutContainer>
        <CheerMessageListItemHeader data={message} />
        <CheerMessageListItemBodyContainer data={message} />
        <View className="flex-row items-center justify-between">
          <CheerMessageLikeButtonContainer data={message} />
          <CheerMessageTranslateButton data={message} />
        </View>
      </CheerMessageListItemLayoutContainer>
    </TranslationStoreProvider>
  );
}

function CheerMessageListItemHeader({
  data,
}: {
  data: FragmentOf<typeof cheerMessageListItemHeaderFragment>;
}) {
  const { id, user, createdAt } = readFragment(cheerMessageListItemHeaderFragment, data);
  const { t } = useTranslation();
  const age = useRelativeTime(trueTimeOf(createdAt));
  const isMe = useIsMe(user?.id);
  const { moreBottomSheetRef } = useMoreBottomSheetRefContext();
  const { setSelectedCheerMessage } = useMoreBottomSheetActions();
  const userName = user?.userName ?? '-';

  const openMenu = () => {
    setSelectedCheerMessage({ cheerMessageId: id, userId: user?.id ?? -1, userName });
    moreBottomSheetRef.current?.present();
  };
  return (
    <View className="flex-row items-center justify-between gap-4">
      <View className="shrink flex-row items-end gap-1.5">
        <Text numberOfLines={1} className="shrink text-label2 text-semantic-text-neutral">
          {userName}
        </Text>
        <Text className="shrink-0 text-caption1 text-semantic-text-alternative">{age}</Text>
      </View>
      {!isMe && (
        <SlopPressable role="button" aria-label={t('더보기')} hitSlop={6} onPress={openMenu}>
          <Icon as={EllipsisIcon} className="size-4 text-semantic-icon-alternative" />
        </SlopPressable>
      )}
    </View>
  );
}

function CheerMessageListItemBodyContainer({
  data,
}: {
  data: FragmentOf<typeof cheerMessageListItemBodyContainerFragment>;
}) {
  const { title, content } = readFragment(cheerMessageListItemBodyContainerFragment, data);
  const isTranslating = useIsTranslating();
  const isTranslated = useIsTranslated();
  const translatedData = useTranslatedData();
  if (isTranslating) return <CheerMessageListItemBodyLoading />;
  return <CheerMessageListItemBody {...((isTranslated && translatedData) || { title, content })} />;
}

export function CheerMessageListItemLoading() {
  return (
    <CheerMessageListItemLayoutContainer>
      <View className="flex-row items-end gap-1.5">
        <Placeholder.Square width={37} height={18} borderRadius={4} />
        <Placeholder.Square width={29} height={16} borderRadius={4} />
      </View>
      <CheerMessageListItemBodyLoading />
      <Placeholder.Square width={48} height={16} borderRadius={4} />
    </CheerMessageListItemLayoutContainer>
  );
}
