/*
 * Puts two buttons into the app bar: one copies the celebrity's service profile to the user's
 * soldiers, the other opens the fan ranking. A press on the first goes to the gate from
 * useCopySoldierAd, which holds the copy function. The copy fetches the profile, has
 * useCopySoldier create the soldier through the mutation, and then shows a toast that leads to it.
 */
import { useApolloClient } from '@apollo/client/react';
import { router, useLocalSearchParams } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { Toast, ToastButton, ToastButtonText } from '@/design/toast/toast';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { useCopySoldier } from '../copy-soldier/use-copy-soldier';
import { useCopySoldierAd } from '../copy-soldier/use-copy-soldier-ad';

const getSoldierListQuery = graphql(`
  query GetSoldierList {
    getSoldierList {
      id
      isDeleted
    }
  }
`);

const getCelebritySoldierProfileQuery = graphql(`
  query GetCelebritySoldierProfile($id: Int!) {
    celebrityById(id: $id) {
      id
      name
      englishName
      soldierType
      profileImageUrl
      startDate
      endDate
    }
  }
`);

/**
 * The user comes back with an id and the representative soldier, so Apollo's cache can merge a
 * change of that soldier into the user it holds.
 */
const createSoldierInCelebrityDashboardMutation = graphql(`
  mutation CreateSoldierInCelebrityDashboard($data: CreateSoldierInput!) {
    createSoldierV2(data: $data) {
      soldier {
        id
      }
      user {
        id
        representativeSoldier {
          id
        }
      }
    }
  }
`);

export function CelebrityHeader({ celebrityId }: { celebrityId: number }) {
  const { t } = useTranslation();
  const { celebrityName } = useLocalSearchParams<{ celebrityName?: string }>();
  const openScreen = useOpenScreen();
  const { data } = useCustomQuery(getSoldierListQuery);
  const { copy, isCopying } = useCopyCelebrity(celebrityId);
  // every is true for an empty list, so having no soldiers and having deleted ones alone both
  // count as first. Until the list has loaded, the answer is false.
  const gate = useCopySoldierAd(copy, {
    // Deleted soldiers stay in the list.
    isFirst: data?.getSoldierList.every(({ isDeleted }) => isDeleted) ?? false,
  });

  return (
    <PushedAppBar>
      <OutlineButton
        size="sm"
        variant="tertiary"
        isLoading={isCopying || gate.isLoading}
        onPress={gate.execute}
      >
        <OutlineButtonText>{t('군인프로필 복사')}</OutlineButtonText>
      </OutlineButton>
      <OutlineButton
        size="sm"
        variant="tertiary"
        onPress={() =>
          openScreen({
            pathname: '/cheer/celebrities/[id]/fan-ranking',
            params: { id: String(celebrityId), ...(celebrityName && { celebrityName }) },
          })
        }
      >
        <OutlineButtonText>{t('팬 랭킹')}</OutlineButtonText>
      </OutlineButton>
    </PushedAppBar>
  );
}

function useCopyCelebrity(celebrityId: number) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const copySoldier = useCopySoldier(createSoldierInCelebrityDashboardMutation);
  const { run, isBusy } = useOneAtATime();

  const copy = async () => {
    // Asked for at the press and past the cache, so the copy is made from the server's present
    // data.
    const { data } = await client.query({
      query: getCelebritySoldierProfileQuery,
      variables: { id: celebrityId },
      fetchPolicy: 'network-only',
    });
    const copied = await copySoldier(data?.celebrityById);
    // Without a result the copy ends here, with no success toast.
    if (!copied) return;
    Toast.show({
      description: t('{{name}} 님의 군인프로필이 추가됐어요.', { name: copied.name }),
      right: (
        <ToastButton
          onPress={() => {
            Toast.hide();
            // Returns to the soldiers screen if it is already in the stack, instead of pushing a
            // second one.
            router.dismissTo({ pathname: '/soldiers', params: { soldierId: copied.soldierId } });
          }}
        >
          <ToastButtonText>{t('확인하기')}</ToastButtonText>
        </ToastButton>
      ),
    });
  };

  return {
    isCopying: isBusy,
    // Gives the caller nothing to wait for: a failure that run passes on, be it from the query or
    // the creation, ends in the dialog and not as an unhandled rejection.
    copy: () =>
      void run(copy).catch(() =>
        AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') }),
      ),
  };
}
