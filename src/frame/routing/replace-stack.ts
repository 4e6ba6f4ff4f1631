import { type Href, router } from 'expo-router';

/** Opens a screen in place of all others: going back doesn't lead to them. */
export function replaceStack(href: Href) {
  if (router.canDismiss()) router.dismissAll();
  router.replace(href);
}
