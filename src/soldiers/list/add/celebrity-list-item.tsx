/*
 * Shows one celebrity of the ranking and copies it to the user's soldiers on a press. The press
 * hands the copy to the ad context, which decides when it runs; the copy then sends the mutation,
 * tells of the success and stores the id among the copied ones. That shared set keeps the row
 * disabled afterwards, so the row's own flag only has to cover the time of the request.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import {
  CelebrityListItemContainer,
  CelebrityListItemDivider,
  CelebrityListItemProfile,
  celebrityListItemProfileFragment,
  CelebrityListItemRight,
  CelebrityListItemRightIcon,
} from '@/cheer/celebrity-list-item';
import { useCopySoldier } from '@/cheer/copy-soldier/use-copy-soldier';
import { cn } from '@/design/cn';
import { PlusInCircleIcon } from '@/design/filled-circle-icons';
import { SlopPressable } from '@/design/slop-pressable';
import { Spinner } from '@/design/spinner';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { copiedCelebrities } from './copied-celebrities';
import { useCopySoldierRewardedAdContext } from './copy-soldier-rewarded-ad';

/**
 * The celebrity is passed whole to copySoldier, so the fields are named here besides the nested
 * fragment, whose own fields stay masked for this row.
 */
export const celebrityListItemInListPageFragment = graphql(
  `
    fragment CelebrityListItemInListPageFragment on CelebrityRanking {
      celebrity {
        id
        name
        englishName
        profileImageUrl
        startDate
        endDate
        ...CelebrityListItemProfileFragment
        soldierType
      }
      totalRank
    }
  `,
  [celebrityListItemProfileFragment],
);

/**
 * Selecting the user with its id lets the normalized cache take over a changed representative
 * together with the new soldier.
 */
const createSoldierInListPageMutation = graphql(`
  mutation CreateSoldierInListPage($data: CreateSoldierInput!) {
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

interface CelebrityListItemProps {
  data: FragmentOf<typeof celebrityListItemInListPageFragment>;
}

/** A press makes a soldier of the celebrity. */
export function CelebrityListItem({ data }: CelebrityListItemProps) {
  const { t } = useTranslation();
  const { celebrity, totalRank } = readFragment(celebrityListItemInListPageFragment, data);
  const { id } = celebrity;
  // The flag belongs to the one ad of the list, so all mounted rows show the spinner while it is
  // set.
  const { isLoading, execute } = useCopySoldierRewardedAdContext();
  const copySoldier = useCopySoldier(createSoldierInListPageMutation);
  const addCopiedId = copiedCelebrities.useSelect((state) => state.addId);
  // The ids are kept outside the row because a virtualized list can unmount it during scrolling,
  // and local state would be lost with it.
  const isCopied = copiedCelebrities.useSelect(({ ids }) => ids.has(id));
  const [isCopying, setIsCopying] = useState(false);
  const isDisabled = isCopied || isCopying;

  const copy = async () => {
    setIsCopying(true);
    const copied = await copySoldier(celebrity);
    // Without a result there is no dialog and no stored id, so the row can be pressed again.
    if (copied) {
      AlertDialog.success({ title: t('{{name}} 님의 군인프로필이 추가됐어요.', { name: copied.name }) });
      addCopiedId(id);
    }
    // The id is stored before this flag falls, which leaves no moment in which a copied row is
    // enabled.
    setIsCopying(false);
  };

  return (
    <SlopPressable
      role="button"
      disabled={isDisabled}
      hitSlop={{ left: 12, right: 12 }}
      onPress={() => execute(() => void copy())}
    >
      <CelebrityListItemContainer className="bg-semantic-static-white px-1">
        <CelebrityListItemProfile data={celebrity} rank={totalRank} />
        <CelebrityListItemRight>
          {isLoading ? (
            <View className="size-7 items-center justify-center">
              <Spinner />
            </View>
          ) : (
            <CelebrityListItemRightIcon
              as={PlusInCircleIcon}
              className={cn('size-7 text-semantic-icon-neutral', isDisabled && 'text-semantic-icon-disable')}
            />
          )}
        </CelebrityListItemRight>
        <CelebrityListItemDivider />
      </CelebrityListItemContainer>
    </SlopPressable>
  );
}
