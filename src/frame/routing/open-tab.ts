import { type Href, router } from 'expo-router';

/** Shows a bottom tab. Pushed from a screen above the tabs, it would bring a second set of them. */
export const openTab = (href: Href) => (router.canDismiss() ? router.dismissTo(href) : router.push(href));
