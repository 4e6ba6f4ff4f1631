import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DotsBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { cn } from '@/design/cn';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Text } from '@/design/text/text';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';

import { useShareMailbox, useShareMailboxFragment } from '../../mailbox/use-share-mailbox';

const getMyMailboxQuery = graphql(
  `
    query GetMyMailbox {
      getMyMailbox {
        id
        ...UseShareMailboxFragment
      }
    }
  `,
  [useShareMailboxFragment],
);

interface RouteEmptyFetcherProps {
  content: string;
  /** The text then stands where it would with the button. */
  hideButton?: boolean;
}

/** Stands in place of letters that there aren't: sharing the address brings some. */
export function RouteEmptyFetcher({ content, hideButton = false }: RouteEmptyFetcherProps) {
  const { data, loading, refetch } = useCustomQuery(getMyMailboxQuery);
  const { shareMailbox } = useShareMailbox({ data: data?.getMyMailbox });
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <FullScreenCentered className="z-0" style={{ paddingBottom }}>
      {!loading && !data ? (
        <CommonError onPress={() => refetch()} />
      ) : (
        <>
          <DotsBear />
          <Text className="mt-4 text-center text-semantic-text-neutral text-title3">{content}</Text>
          <View
            aria-hidden={hideButton}
            pointerEvents={hideButton ? 'none' : 'auto'}
            className={cn('mt-8', hideButton && 'invisible')}
          >
            <SolidButton
              size="lg"
              className="w-28"
              isLoading={loading}
              disabled={hideButton}
              onPress={() => void shareMailbox()}
            >
              <SolidButtonText>공유하기</SolidButtonText>
            </SolidButton>
          </View>
        </>
      )}
    </FullScreenCentered>
  );
}
