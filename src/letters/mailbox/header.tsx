import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { BackButton } from '@/frame/routing/back-button';

export const headerFragment = graphql(`
  fragment HeaderFragment on Mailbox {
    id
    name
  }
`);

interface HeaderProps {
  /** Without it the bar has no title: nobody knows yet whose mailbox this is. */
  data?: FragmentOf<typeof headerFragment>;
  hasDivider?: boolean;
}

/** Stands above another user's mailbox. */
export function Header({ data, hasDivider = true }: HeaderProps) {
  const mailbox = readFragment(headerFragment, data);
  return (
    <SubAppBar>
      <BackButton />
      {mailbox && (
        <SubAppBarTitle>
          <SubAppBarTitleText>{mailbox.name}님의 편지함</SubAppBarTitleText>
        </SubAppBarTitle>
      )}
      {hasDivider && <SubAppBarDivider />}
    </SubAppBar>
  );
}
