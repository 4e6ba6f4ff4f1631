import gt from 'semver/functions/gt';
import valid from 'semver/functions/valid';

import { APP_VERSION } from '@/device/app-info';

/** Compares a version from the remote configuration with the app's. What is no version asks for no update. */
export function checkShouldUpdate(value: string | null | undefined, currentVersion = APP_VERSION) {
  const targetVersion = value ?? '';
  // Mostly nothing is asked for: then the code that compares isn't even read.
  const shouldUpdate =
    targetVersion !== '' &&
    valid(targetVersion) !== null &&
    valid(currentVersion) !== null &&
    gt(targetVersion, currentVersion);
  return { shouldUpdate, currentVersion, targetVersion };
}
