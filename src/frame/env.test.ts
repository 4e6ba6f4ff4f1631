import { envSchema } from './env';

test.each([
  [{}, true],
  [{ APP_ENV: 'production', API_URL: 'https://api.bramvelt.example/graphql' }, true],
  [{ APP_ENV: 'production', API_URL: 'http://api.bramvelt.example/graphql' }, false],
  [{ APP_ENV: 'production' }, false],
  [{ APP_ENV: 'test' }, false],
  [{ LINK_WEB_URL: 'link' }, false],
])('the settings %j are good: %s', (settings, isGood) =>
  expect(envSchema.safeParse(settings).success).toBe(isGood),
);
