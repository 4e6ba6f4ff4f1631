/*
 * Checks which partial settings `readEnv` accepts and which make it throw.
 */
import { readEnv } from './env';

const release = {
  APP_ENV: 'production',
  API_URL: 'https://api.bramvelt.example/graphql',
  IMAGE_BASE_URL: 'https://images.bramvelt.example',
};

// An undefined address falls back to its plain-http development default, which production refuses,
// so leaving one out fails like a wrong one.
test.each([
  [{}, true],
  [{ ...release }, true],
  [{ ...release, API_URL: 'http://api.bramvelt.example/graphql' }, false],
  [{ ...release, API_URL: undefined }, false],
  [{ ...release, IMAGE_BASE_URL: undefined }, false],
  [{ APP_ENV: 'production' }, false],
  [{ APP_ENV: 'test' }, false],
  [{ LINK_WEB_URL: 'link' }, false],
])('the settings %j are good: %s', (settings, isGood) => {
  const read = () => readEnv(settings);
  if (isGood) expect(read).not.toThrow();
  else expect(read).toThrow();
});
