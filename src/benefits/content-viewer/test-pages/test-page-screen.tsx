import { useLocalSearchParams } from 'expo-router';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { env } from '@/frame/env';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { NotionViewer } from '../notion-viewer';

import { BottomSection, TopSection } from './sections';

/** For staff: one content page as it will look in the app. */
export function TestPageScreen() {
  const { id } = useLocalSearchParams();
  // It becomes part of an address, and may itself come from one.
  if (typeof id !== 'string' || !/^[\w-]+$/.test(id)) return <UnmatchedError />;

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <PushedAppBar title="노션 뷰어 테스트 페이지" />
      <NotionViewer.Root
        source={{ uri: `${env.CONTENT_STORE_URL}/pages/${id}/output.html` }}
        HeaderComponent={<TopSection />}
        FooterComponent={<BottomSection />}
      />
    </SafeAreaViewFixed>
  );
}
