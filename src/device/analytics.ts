import {
  getAnalytics,
  logEvent,
  logScreenView,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';

export type EventParameters = Record<string, string | number | boolean>;

// All are async, so that a service that is not set up is a rejection too.
export const analytics = {
  logEvent: async (name: string, params: EventParameters) => logEvent(getAnalytics(), name, params),
  logScreenView: async (path: string) =>
    logScreenView(getAnalytics(), { screen_name: path, screen_class: path }),
  setUserId: async (id: string | null) => setUserId(getAnalytics(), id),
  setUserProperties: async (properties: Record<string, string | null>) =>
    setUserProperties(getAnalytics(), properties),
};
