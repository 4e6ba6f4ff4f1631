import * as Sentry from '@sentry/react-native';

export interface CrashUser {
  id: string;
  email: string | undefined;
  extra: { nickname?: string; userType?: string };
}

interface CrashReportSettings {
  dsn: string;
  environment: string;
}

const hideTokens = (text: string) => text.replace(/eyJ[\w-]+\.[\w-]+\.[\w-]*/g, '[token]');

/** Sign-in tokens may stand in the text of any error; they must not leave the device. */
export const startCrashReports = ({ dsn, environment }: CrashReportSettings) =>
  Sentry.init({
    dsn,
    environment,
    tracesSampleRate: 0.2,
    beforeSend: (event) => JSON.parse(hideTokens(JSON.stringify(event))) as typeof event,
    beforeBreadcrumb: (crumb) => ({
      ...crumb,
      message: crumb.message && hideTokens(crumb.message),
      // What was written to the console comes along as it is, whole objects and all.
      data: crumb.category === 'console' ? undefined : crumb.data,
    }),
  });

/** Wraps the app's root component. */
export const withCrashReports = Sentry.wrap;

export const setCrashUser = (user: CrashUser | null) => Sentry.setUser(user);

/** Sends a message that is no crash, with whatever helps to understand it. */
export const reportMessage = (text: string, extra: Record<string, unknown> = {}) => {
  Sentry.captureMessage(text, { extra });
};
