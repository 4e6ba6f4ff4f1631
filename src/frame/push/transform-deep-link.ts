const OWN_PROTOCOL = 'bramvelt:';
const MAKER_PROTOCOL = 'quendale:';

/** Leads to a bottom tab, unlike all others. */
export const COMMUNITY_LINK = 'bramvelt://community';

const isWholeNumber = (text: string | null) => text !== null && /^\d+$/.test(text);

/** Turns a link of the maker's scheme into the app's own, to be opened one after the other; null for any other. */
export function transformDeepLink(url: string): string[] | null {
  let link: URL;
  try {
    link = new URL(url);
  } catch {
    return null;
  }
  if (link.protocol === OWN_PROTOCOL) return [url];
  if (link.protocol !== MAKER_PROTOCOL || link.hostname !== 'bramvelt') return null;

  if (link.pathname === '/community') return [COMMUNITY_LINK];
  if (link.pathname !== '/post') return null;
  const postId = link.searchParams.get('postId');
  const replyId = link.searchParams.get('replyId');
  const links = [
    ...(isWholeNumber(postId) ? [`bramvelt://community/posts/${postId}`] : []),
    ...(isWholeNumber(replyId) ? [`bramvelt://community/replies/${replyId}`] : []),
  ];
  return links.length > 0 ? links : null;
}
