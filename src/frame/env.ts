// Each setting is written out: the bundler puts in only those that it finds by their whole name.
const settings = {
  APP_ENV: process.env.EXPO_PUBLIC_APP_ENV,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  IMAGE_BASE_URL: process.env.EXPO_PUBLIC_IMAGE_BASE_URL,
  DELIVERY_WEB_URL: process.env.EXPO_PUBLIC_DELIVERY_WEB_URL,
  LINK_WEB_URL: process.env.EXPO_PUBLIC_LINK_WEB_URL,
  CONTENT_STORE_URL: process.env.EXPO_PUBLIC_CONTENT_STORE_URL,
  COMMUNITY_GUIDE_URL: process.env.EXPO_PUBLIC_COMMUNITY_GUIDE_URL,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
};

/**
 * These are both the defaults and the list of known names: `readEnv` walks these keys, so a
 * setting that is absent here never reaches `env`.
 */
const usual = {
  APP_ENV: 'development',
  API_URL: 'http://localhost:4100/graphql',
  IMAGE_BASE_URL: 'http://localhost:4100/images',
  DELIVERY_WEB_URL: 'http://localhost:4101',
  LINK_WEB_URL: 'https://link.bramvelt.example',
  CONTENT_STORE_URL: 'http://localhost:4100',
  COMMUNITY_GUIDE_URL: 'https://www.bramvelt.example/community-guide',
  SENTRY_DSN: 'https://0123456789abcdef0123456789abcdef@crashes.bramvelt.example/1',
};

type Env = typeof usual;

/** The settings in force. Wrong ones end the start. By hand, since every start does it first. */
export function readEnv(given: { [Name in keyof Env]?: string | undefined }): Env {
  const names = Object.keys(usual) as (keyof Env)[];
  // `??` fills in only for null and undefined. An empty string is kept and then fails the address
  // check, unlike a setting left out.
  const env = Object.fromEntries(names.map((name) => [name, given[name] ?? usual[name]])) as Env;
  const { APP_ENV, API_URL, IMAGE_BASE_URL, ...others } = env;
  const isRelease = APP_ENV === 'production';
  if (!isRelease && APP_ENV !== 'development') throw new Error('APP_ENV is development or production');
  for (const [name, address] of Object.entries({ API_URL, IMAGE_BASE_URL, ...others })) {
    // Asks for a scheme and at least one host character; what follows is free. A bare word such as
    // 'link' fails.
    if (!/^https?:\/\/[^\s/]+/.test(address)) throw new Error(`${name} is no address`);
  }
  // This also catches a release built without the setting, because the default is plain http.
  if (isRelease && !API_URL.startsWith('https://')) {
    throw new Error('API_URL must be https in production: it carries the sign-in tokens');
  }
  if (isRelease && !IMAGE_BASE_URL.startsWith('https://')) {
    throw new Error(
      'IMAGE_BASE_URL must be https in production: the addresses of uploaded pictures are kept',
    );
  }
  return env;
}

/**
 * Runs while the module loads, so a wrong setting throws in whatever imports it first, before any
 * export can be used.
 */
export const env = readEnv(settings);
export const isDev = env.APP_ENV === 'development';
export const isProd = env.APP_ENV === 'production';

export const { IMAGE_BASE_URL } = env;

/** Page size of every paginated list. */
export const LIMIT_COUNT = 20;
