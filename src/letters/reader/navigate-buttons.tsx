/*
 * Puts an arrow at each edge of the letter that leads to its neighbour in the list. A press only
 * changes the selected letter in the reader store, and useReadLetter then asks for that letter and
 * its own neighbours. Where there is no neighbour, an invisible area of the same size takes the
 * arrow's place.
 */
import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';

import { cn } from '@/design/cn';
import { type Glyph, Icon } from '@/design/icon';
import { SlopPressable } from '@/design/slop-pressable';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

import { useReaderActions } from './reader-store';
import { ShownWithNav } from './shown-with-nav';

export const navigateButtonsFragment = graphql(`
  fragment NavigateButtonsFragment on LetterSiblingIds {
    leftId
    rightId
  }
`);

interface NavigateButtonsProps {
  data: FragmentOf<typeof navigateButtonsFragment> | null | undefined;
}

/** The ways to the letters before and after this one in its list. */
export function NavigateButtons({ data }: NavigateButtonsProps) {
  const siblings = readFragment(navigateButtonsFragment, data);
  // Missing data counts as loading, while data with an empty id means that the list ends on that
  // side.
  const isLoading = !siblings;
  return (
    <>
      <NavigateButton
        letterId={siblings?.leftId}
        isLoading={isLoading}
        label="이전 편지"
        icon={ChevronLeftIcon}
        place="left-0"
        shape="rounded-r-full"
      />
      <NavigateButton
        letterId={siblings?.rightId}
        isLoading={isLoading}
        label="다음 편지"
        icon={ChevronRightIcon}
        place="right-0"
        shape="rounded-l-full"
      />
    </>
  );
}

interface NavigateButtonProps {
  letterId: number | null | undefined;
  isLoading: boolean;
  label: string;
  icon: Glyph;
  place: string;
  shape: string;
}

function NavigateButton({ letterId, isLoading, label, icon, place, shape }: NavigateButtonProps) {
  const { setSelectedLetterId } = useReaderActions();
  // While loading, the empty area catches taps even with the nav hidden. Once it is known that
  // there is no neighbour, it does so only while the nav shows; after that, a tap there reaches
  // the letter.
  if (!letterId) {
    // Whoever presses on must not hit the letter below, which would hide or show the bars.
    return (
      <ShownWithNav worksHidden={isLoading} className={cn('absolute top-1/2 z-10 -mt-8', place)}>
        <SlopPressable accessible={false} role="none" tabIndex={-1} hitSlop={16} className="h-16 w-8" />
      </ShownWithNav>
    );
  }
  // The arrow works while it is faded out too, so one can leaf through the letters without showing
  // the bars. It is 64 high and pulled up by 32, which centres it on the half height.
  return (
    <ShownWithNav worksHidden className={cn('absolute top-1/2 z-10 -mt-8', place)}>
      <SlopPressable
        role="button"
        aria-label={label}
        hitSlop={16}
        onPress={() => setSelectedLetterId(letterId)}
        className={cn('h-16 w-8 items-center justify-center bg-[#00000099]', shape)}
      >
        <Icon as={icon} className="size-5 text-theme-neutral-97" />
      </SlopPressable>
    </ShownWithNav>
  );
}
