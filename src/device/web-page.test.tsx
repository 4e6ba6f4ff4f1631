/*
 * Renders `WebPage` over a mocked web view and checks by origin whose messages arrive and who gets
 * the stored values. The mock keeps the props of the latest render, so a test plays the web view
 * by calling `onLoadEnd` or `onMessage` itself. Injected scripts are collected and not run, until
 * the last test runs one.
 */
import { render } from '@testing-library/react-native';
import { createElement, Fragment } from 'react';

import { WebPage } from './web-page';

const mockInjected: string[] = [];
let mockPage: Record<string, (event: object) => void>;
jest.mock('react-native-webview', () => ({
  WebView: function WebView({ ref, ...props }: { ref: { current: unknown } }) {
    ref.current = { injectJavaScript: (script: string) => mockInjected.push(script) };
    mockPage = props as never;
    return null;
  },
}));

/**
 * The quote would end a string literal early, so the value survives only if the script escapes it.
 */
const site = { origin: 'https://site.example', stored: { accessToken: 'a"\u2028</script>' } };
const onMessage = jest.fn();
const renderCover = () => createElement(Fragment);

beforeEach(() => {
  mockInjected.length = 0;
  onMessage.mockClear();
  render(
    createElement(WebPage, {
      address: 'https://site.example/',
      site,
      onMessage,
      isInFront: true,
      renderCover,
    }),
  );
});

// An origin is scheme, host and port together, so port 8443 alone makes another one. What stands
// before `@` is a user name: that page's host is `evil.example`.
test.each([
  ['https://site.example/orders?x=1', true],
  ['https://site.example:8443/', false],
  ['http://site.example/', false],
  ['https://site.example.evil.example/', false],
  ['https://site.example@evil.example/', false],
  ['about:blank', false],
  ['', false],
])('a page at %s is trusted: %s', (url, isTrusted) => {
  mockPage['onLoadEnd']?.({ nativeEvent: { url } });
  mockPage['onMessage']?.({ nativeEvent: { url, data: 'hello' } });
  expect(mockInjected).toHaveLength(isTrusted ? 1 : 0);
  expect(onMessage).toHaveBeenCalledTimes(isTrusted ? 1 : 0);
});

test.each([
  ['https://site.example', { accessToken: site.stored.accessToken }],
  ['https://evil.example', {}],
])('the script stores at %s only what that site may have', (origin, expected) => {
  mockPage['onLoadEnd']?.({ nativeEvent: { url: 'https://site.example/' } });
  const stored: Record<string, string> = {};
  const localStorage = { setItem: (key: string, value: string) => (stored[key] = value) };

  // `location` and `localStorage` become the function's parameters, so the script sees these
  // objects and not real globals. The second case is a page that changed between the injection and
  // the run.
  new Function('location', 'localStorage', mockInjected[0] ?? '')({ origin }, localStorage);
  expect(stored).toEqual(expected);
});
