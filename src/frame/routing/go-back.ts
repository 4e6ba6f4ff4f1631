import { router } from 'expo-router';

/** Goes back one screen, or to the start when a link opened this one first. */
export const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));
