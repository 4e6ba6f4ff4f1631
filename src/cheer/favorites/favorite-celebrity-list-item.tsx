/*
 * Draws one favourite and, while a choice is open, a trash button beside it. A press only adds the
 * celebrity to the shared store; the list reads the same store and leaves the row out, and nothing
 * goes to the server from here.
 */
import TrashIcon from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';

import { type FragmentOf, readFragment } from '@/frame/data/graphql';

import {
  CelebrityListItemContainer,
  CelebrityListItemDivider,
  CelebrityListItemProfile,
  CelebrityListItemRight,
  CelebrityListItemRightIcon,
  CelebrityListItemRightIconButton,
} from '../celebrity-list-item';
import { favoriteCelebrityListItemInFavoriteCelebrityFragment } from '../favorite-celebrity-list';

import { useDeleteStateActions, useIsChoosing } from './delete-state-store';

interface FavoriteCelebrityListItemProps {
  data: FragmentOf<typeof favoriteCelebrityListItemInFavoriteCelebrityFragment>;
}

export function FavoriteCelebrityListItem({ data }: FavoriteCelebrityListItemProps) {
  const { t } = useTranslation();
  const celebrity = readFragment(favoriteCelebrityListItemInFavoriteCelebrityFragment, data);
  // The store keeps both names besides the id, as the notice after the removal is written from its
  // entries and picks a name by language.
  const { id, name, englishName } = celebrity;
  // `add` appends without looking for duplicates, which relies on the row disappearing once it is
  // chosen.
  const { add } = useDeleteStateActions();
  const isChoosing = useIsChoosing();
  return (
    <CelebrityListItemContainer className="bg-semantic-background-normal px-4">
      <CelebrityListItemProfile size="sm" data={celebrity} />
      {isChoosing && (
        <CelebrityListItemRight>
          <CelebrityListItemRightIconButton
            aria-label={`${name} ${t('삭제')}`}
            onPress={() => add({ id, name, englishName })}
          >
            <CelebrityListItemRightIcon as={TrashIcon} className="size-6 text-semantic-icon-danger" />
          </CelebrityListItemRightIconButton>
        </CelebrityListItemRight>
      )}
      <CelebrityListItemDivider />
    </CelebrityListItemContainer>
  );
}
