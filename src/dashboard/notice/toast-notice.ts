import { openLink } from '@/device/open-link';
import { openBrowser } from '@/frame/browser/open-browser';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useCurrentUser } from '@/frame/session/current-user';
import { useIsTestMode } from '@/frame/settings/settings-store';

export const getLatestToastNoticeQuery = graphql(`
  query GetLatestToastNotice($communityGroupId: Int, $isPublished: Boolean) {
    getLatestToastNotice(communityGroupId: $communityGroupId, isPublished: $isPublished) {
      id
      type
      title
      content
      url
    }
  }
`);

/** The newest notice for the user. Staff in test mode see the one that isn't published yet. */
export function useLatestToastNotice() {
  const communityGroupId = useCurrentUser()?.communityGroup?.id;
  const isTestMode = useIsTestMode();
  const { data } = useCustomQuery(getLatestToastNoticeQuery, {
    variables: { isPublished: !isTestMode, ...(communityGroupId != null && { communityGroupId }) },
  });
  return data?.getLatestToastNotice;
}

const ignore = () => undefined;

/** Opens a notice's link: a screen of the app, or else a web page. */
export function openToastNoticeUrl(url: string | null) {
  if (url === null) return;
  if (/^bramvelt:/i.test(url)) void openLink(url).catch(ignore);
  else void openBrowser({ url }).catch(ignore);
}
