/*
 * Sends nothing: the user and the messages are kept in `standIns` for tests, and the root
 * component comes back unwrapped.
 */
import { standIns } from './browser-stand-ins';
import type * as phone from './crash-reports';

export const startCrashReports: typeof phone.startCrashReports = () => undefined;

export const withCrashReports = <Root>(root: Root) => root;

export const setCrashUser: typeof phone.setCrashUser = (user) => {
  standIns.crashReports.user = user;
};

export const reportMessage: typeof phone.reportMessage = (text, extra = {}) => {
  standIns.crashReports.reports.push({ text, extra });
};
