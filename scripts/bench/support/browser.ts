import { chromium } from '@playwright/test';

import type { BackEnd } from '../../../journeys/support/back-end';
import { findChromium } from '../../chromium';

/** A browser in Korean. Left alone, each of its windows loads pages for the address bar amid what is measured. */
export const launchBrowser = ({ browserArgs }: BackEnd) =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      ...browserArgs,
      '--accept-lang=ko-KR',
      '--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup',
    ],
  });
