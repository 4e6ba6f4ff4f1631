/*
 * Writes what the app would send to analytics into `standIns`, where tests can read it.
 */
import type { analytics as phone } from './analytics';
import { standIns } from './browser-stand-ins';

const log = standIns.analytics;

export const analytics: typeof phone = {
  logEvent: async (name, params) => {
    log.events.push({ name, params });
  },
  logScreenView: async (path) => {
    log.screens.push(path);
  },
  setUserId: async (id) => {
    log.userId = id;
  },
  setUserProperties: async (properties) => {
    // Merges: a property that isn't named keeps its earlier value.
    Object.assign(log.userProperties, properties);
  },
};
