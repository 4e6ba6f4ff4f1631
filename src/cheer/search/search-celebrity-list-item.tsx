/*
 * Draws one search result as a row that is a button as a whole, with a star for its favourite
 * state. The state comes from the fragment's data, and a press hands the celebrity to the toggle
 * hook, which changes the cache. The row keeps no state of its own for the star, so an undone
 * change shows here too.
 */
import StarIcon from 'lucide-react-native/icons/star';

import { cn } from '@/design/cn';
import { GesturePressable } from '@/design/gesture-pressable';
import { filled } from '@/design/icon';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import {
  CelebrityListItemContainer,
  CelebrityListItemDivider,
  CelebrityListItemProfile,
  celebrityListItemProfileFragment,
  CelebrityListItemRight,
  CelebrityListItemRightIcon,
} from '../celebrity-list-item';

import { useToggleFavorite } from './use-toggle-favorite';

/**
 * The id, both names and the favourite state are read here because the toggle needs them. What the
 * profile needs stays masked in its own fragment and is passed on unread.
 */
export const searchCelebrityListItemFragment = graphql(
  `
    fragment SearchCelebrityListItemFragment on CelebrityRanking {
      celebrity {
        id
        name
        englishName
        ...CelebrityListItemProfileFragment
        favoriteInfo {
          isFavorite
        }
      }
      totalRank
    }
  `,
  [celebrityListItemProfileFragment],
);

/**
 * Made once, outside the component. A new component type on each render would make React mount the
 * icon again.
 */
const FilledStarIcon = filled(StarIcon);

interface SearchCelebrityListItemProps {
  data: FragmentOf<typeof searchCelebrityListItemFragment>;
}

export function SearchCelebrityListItem({ data }: SearchCelebrityListItemProps) {
  const { celebrity, totalRank } = readFragment(searchCelebrityListItemFragment, data);
  const { isFavorite } = celebrity.favoriteInfo;
  // Each row calls the hook for itself, so a change that is running in one row doesn't hold up a
  // press in another.
  const toggleFavorite = useToggleFavorite();
  return (
    <GesturePressable
      onPress={() => toggleFavorite(celebrity)}
      accessibilityState={{ selected: isFavorite }}
      // A browser's buttons are pressed, not selected.
      {...{ 'aria-pressed': isFavorite }}
    >
      <CelebrityListItemContainer className="bg-semantic-background-normal px-4">
        <CelebrityListItemProfile size="sm" data={celebrity} rank={totalRank} />
        <CelebrityListItemRight>
          <CelebrityListItemRightIcon
            as={FilledStarIcon}
            className={cn('size-6 text-semantic-icon-assistive', isFavorite && 'text-semantic-icon-primary')}
          />
        </CelebrityListItemRight>
        <CelebrityListItemDivider />
      </CelebrityListItemContainer>
    </GesturePressable>
  );
}
