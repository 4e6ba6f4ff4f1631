import { openLink } from '@/device/open-link';
import { openBrowser } from '@/frame/browser/open-browser';
import { graphql } from '@/frame/data/graphql';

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

/** Opens a notice's link: a web page, or a screen of the app. Any other scheme could start another app. */
export function openToastNoticeUrl(url: string | null) {
  if (url === null) return;
  if (/^bramvelt:/i.test(url)) void openLink(url);
  else if (/^https?:\/\//i.test(url)) void openBrowser({ url });
}
