import type { EventParameters } from './analytics';
import type { CrashUser } from './crash-reports';
import type { LocalNotification, NotificationTap } from './notifications';

export interface BrowserStandIns {
  /** What an ad slot does when it is asked to load. */
  ads: 'fail' | 'silent' | 'fill';
  adUserProperties: Record<string, number>;
  analytics: {
    events: { name: string; params: EventParameters }[];
    screens: string[];
    userId: string | null;
    userProperties: Record<string, string | null>;
  };
  crashReports: { user: CrashUser | null; reports: { text: string; extra: Record<string, unknown> }[] };
  scheduledNotifications: Map<string, LocalNotification & { at: Date | undefined }>;
  tapNotification: (tap: NotificationTap) => void;
  /** What the app may see of the photo library, which is a few pictures here. */
  photoAccess: 'all' | 'limited' | 'none';
  reviewRequests: number;
  widgetFeed: string;
}

declare global {
  // A test may set some of them before the app starts.
  var standIns: Partial<BrowserStandIns> | undefined;
}

/** What the browser keeps in place of the phone's services, for tests to read as `window.standIns`. */
export const standIns: BrowserStandIns = {
  ads: 'fail',
  adUserProperties: {},
  analytics: { events: [], screens: [], userId: null, userProperties: {} },
  crashReports: { user: null, reports: [] },
  scheduledNotifications: new Map(),
  tapNotification: () => undefined,
  photoAccess: 'all',
  reviewRequests: 0,
  widgetFeed: '',
  ...globalThis.standIns,
};
globalThis.standIns = standIns;
