/*
 * Draws the app bar of a benefit's detail page, with one share button in it. Container reads the
 * benefit's id from its fragment, builds the web link from it and hands the press handler to Root.
 * Fallback draws the same bar without a handler, which leaves the button in place but disabled.
 */
import ShareIcon from 'lucide-react-native/icons/share-2';

import { SubAppBarIcon, SubAppBarIconButton } from '@/design/app-bar/sub-app-bar';
import { useBottomOffsetWithButtons } from '@/design/bottom-buttons-container';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { shareLink } from '@/device/share';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { env } from '@/frame/env';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

const screenHeaderFragment = graphql(`
  fragment BenefitDetailScreenHeaderFragment on BenefitV2 {
    id
    contentImageUrls
    title
  }
`);

/** Without a press there is nothing to share yet. */
function Root({ onShare }: { onShare?: () => void }) {
  return (
    <PushedAppBar>
      <SubAppBarIconButton aria-label="공유하기" isDisabled={!onShare} onPress={onShare}>
        <SubAppBarIcon as={ShareIcon} />
      </SubAppBarIconButton>
    </PushedAppBar>
  );
}

const Fallback = () => <Root />;

function Container({ data }: { data: FragmentOf<typeof screenHeaderFragment> }) {
  const { id } = readFragment(screenHeaderFragment, data);
  const bottomOffset = useBottomOffsetWithButtons();
  const { run } = useOneAtATime();
  const share = async () => {
    const isShared = await shareLink(`${env.LINK_WEB_URL}/benefit/${id}`);
    // The success message appears only when shareLink resolves to a truthy value, so a share that
    // reports false ends silently. The offset comes from the hook above, since hooks can't be
    // called inside this handler.
    if (isShared) AlertDialog.success({ title: '혜택 정보가 공유됐어요!', bottomOffset });
  };
  return <Root onShare={() => void run(share)} />;
}

export const BenefitDetailScreenHeader = { Container, Fallback, fragment: screenHeaderFragment };
