/*
 * Loads the user's allergies and the list of possible ones in one query, and lets the user tick
 * chips until a button saves the choice. The chosen ids live in AllergyManagementHome, which the
 * chips change and SelectAndPassButton sends. A successful save first puts the new list into
 * Apollo's cache and then returns to the tabs; a failed one stays here, with the choice kept.
 */
import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import { cn } from '@/design/cn';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { windowSize } from '@/design/window-size';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useReturnToTabs } from '@/frame/routing/use-return-to-tabs';

const soldierAllergyListFragment = graphql(`
  fragment SoldierAllergyListFragment on Allergy @_unmask {
    id
    code
    name
  }
`);

const allergyListItemFragment = graphql(`
  fragment AllergyListItemFragment on Allergy @_unmask {
    id
    code
    name
  }
`);

/**
 * One query for both lists means the chips are never drawn before it is known which of them are
 * ticked.
 */
const getAllergyManagementHomeDataQuery = graphql(
  `
    query GetAllergyManagementHomeData {
      getUserAllergyList {
        id
        ...SoldierAllergyListFragment
      }
      getAllergyList {
        id
        ...AllergyListItemFragment
      }
    }
  `,
  [soldierAllergyListFragment, allergyListItemFragment],
);

/**
 * Takes the whole choice and not the difference, so an empty array means no allergies. The ids in
 * the answer are needed to rebuild the cached list.
 */
const updateUserAllergyListMutation = graphql(`
  mutation UpdateUserAllergyList($allergyIds: [Int!]!) {
    updateUserAllergyList(allergyIds: $allergyIds) {
      id
      code
      name
    }
  }
`);

/** Where users tell what the menus shall warn them of. */
export function AllergyManagementScreen() {
  usePageView(LogEvent.pv.allergyManagement);
  const { data, loading, refetch } = useCustomQuery(getAllergyManagementHomeDataQuery);
  // Data is looked at before loading: as long as there is data the form stays mounted, and the
  // ticks the user has set survive a reload.
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title="나의 알레르기 관리" />
      {data ? (
        <AllergyManagementHome data={data} />
      ) : (
        <View className="flex-1">
          <NotThereYet isLoading={loading} onRetry={() => refetch()} />
        </View>
      )}
    </SafeAreaViewFixed>
  );
}

/**
 * Must be mounted with data already there, since the ids are taken from it on the first render
 * only.
 */
function AllergyManagementHome({ data }: { data: ResultOf<typeof getAllergyManagementHomeDataQuery> }) {
  // A reload doesn't touch what has been chosen since.
  const [selectedIds, setSelectedIds] = useState(() => data.getUserAllergyList.map(({ id }) => id));
  return (
    <>
      <View className="gap-1 px-4 py-6">
        <Text className="font-bold text-title1">알레르기를 선택해주세요</Text>
        <Text className="text-semantic-text-alternative">식단표에서 주의해야 할 메뉴를 알려드릴게요!</Text>
      </View>
      <CustomScrollView className="flex-1" contentContainerClassName="flex-row flex-wrap gap-3 px-4 pb-6">
        {data.getAllergyList.map(({ id, name }) => {
          // Decides both the look and what a press does. With [1, 3] chosen, a press on 3 leaves
          // [1], and a press on 5 gives [1, 3, 5].
          const isSelected = selectedIds.includes(id);
          return (
            <AllergyChip
              key={id}
              label={name}
              isSelected={isSelected}
              onPress={() =>
                setSelectedIds((ids) => (isSelected ? ids.filter((other) => other !== id) : [...ids, id]))
              }
            />
          );
        })}
      </CustomScrollView>
      <SelectAndPassButton selectedIds={selectedIds} />
    </>
  );
}

/** Four fill a row between the margins. */
const CHIP_WIDTH = (windowSize.width - 68) / 4;

interface AllergyChipProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * Holds no state: the tick is whatever the parent says. The width leaves out 68 for two margins of
 * 16 and three gaps of 12, so a window of 360 gives (360 - 68) / 4 = 73. A longer name is cut to
 * one line.
 */
function AllergyChip({ label, isSelected, onPress }: AllergyChipProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      className={cn(
        'h-14 items-center justify-center rounded-xl bg-semantic-fill-interactive-quaternary px-1',
        isSelected && 'bg-semantic-fill-interactive-selected-multi',
      )}
      style={{ width: CHIP_WIDTH }}
    >
      <Text
        numberOfLines={1}
        className={cn(
          'font-medium text-body2 text-semantic-text-neutral',
          isSelected && 'font-semibold text-semantic-text-primary',
        )}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Offers two ways to save through one mutation. The first button is disabled while nothing is
 * chosen, so an empty list can be sent only by the second one, which says so in words and ignores
 * any ticks.
 */
function SelectAndPassButton({ selectedIds }: { selectedIds: number[] }) {
  const returnToTabs = useReturnToTabs();
  const handleError = useCreateMutationErrorHandler();
  const [update, { loading }] = useMutation(updateUserAllergyListMutation, {
    context: { inTurn: 'allergies' },
    update: (cache, { data }) => {
      // Missing when the answer carries no data; the cached list then stays as it was. An empty
      // array is an answer too and does clear it.
      const list = data?.updateUserAllergyList;
      // Every screen with menus reads the cached list.
      cache.modify({
        fields: {
          // The allergies themselves are already in the cache, written from the answer, so the
          // list needs only references to them.
          getUserAllergyList: (before: unknown, { toReference }) =>
            list?.map(({ id }) => toReference({ __typename: 'Allergy', id })) ?? before,
        },
      });
    },
  });
  // The error handler is the second argument of then, so it hears of a failed mutation but not of
  // an error thrown while returning to the tabs.
  const save = (allergyIds: number[]) =>
    void update({ variables: { allergyIds } }).then(returnToTabs, handleError);

  // Both buttons follow the same loading flag, so whichever was pressed, the two show the save
  // together.
  return (
    <View className="items-stretch gap-3 px-4 py-3">
      <SolidButton
        size="xl"
        isDisabled={selectedIds.length === 0}
        isLoading={loading}
        onPress={() => {
          void logEvent(LogEvent.cl.allergySelectComplete);
          save(selectedIds);
        }}
      >
        <SolidButtonText>선택하기</SolidButtonText>
      </SolidButton>
      <TextButton
        variant="tertiary"
        isLoading={loading}
        onPress={() => {
          void logEvent(LogEvent.cl.allergySelectNone);
          save([]);
        }}
      >
        <TextButtonText>알레르기가 없어요</TextButtonText>
      </TextButton>
    </View>
  );
}
