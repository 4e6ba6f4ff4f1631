/*
 * Takes the hooks that were handed to the mocked `Sentry.init` and calls them directly with a
 * token in the text.
 */
import * as Sentry from '@sentry/react-native';

import { startCrashReports } from './crash-reports';

jest.mock('@sentry/react-native', () => ({ init: jest.fn() }));

test('no report holds a sign-in token', () => {
  startCrashReports({ dsn: 'https://key@crashes.example/1', environment: 'development' });
  const { beforeSend, beforeBreadcrumb } = jest.mocked(Sentry.init).mock.lastCall?.[0] ?? {};
  const text = 'refused: Bearer eyJhbGciOi.eyJzdWIi.c2ln-bmF0_dXJl, try again';
  const circular: { text: string; self?: unknown } = { text };
  // `JSON.stringify` throws on such an object, so the test also fails if console data is passed
  // on.
  circular.self = circular;

  const reports = [
    beforeSend?.({ type: undefined, exception: { values: [{ value: text }] } }, {}),
    beforeBreadcrumb?.({ category: 'console', message: text, data: { arguments: [circular] } }),
  ];
  const sent = JSON.stringify(reports);
  // One from the event, one from the breadcrumb.
  expect(sent.match(/refused: Bearer \[token\], try again/g)).toHaveLength(2);
  expect(sent).not.toContain('eyJ');
});
