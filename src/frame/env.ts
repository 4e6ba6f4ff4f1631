import { z } from 'zod';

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

export const envSchema = z
  .object({
    APP_ENV: z.enum(['development', 'production']).default('development'),
    API_URL: z.url().default('http://localhost:4100/graphql'),
    IMAGE_BASE_URL: z.url().default('http://localhost:4100/images'),
    DELIVERY_WEB_URL: z.url().default('http://localhost:4101'),
    LINK_WEB_URL: z.url().default('https://link.bramvelt.example'),
    CONTENT_STORE_URL: z.url().default('http://localhost:4100'),
    COMMUNITY_GUIDE_URL: z.url().default('https://www.bramvelt.example/community-guide'),
    SENTRY_DSN: z.url().default('https://0123456789abcdef0123456789abcdef@crashes.bramvelt.example/1'),
  })
  .refine(({ APP_ENV, API_URL }) => APP_ENV !== 'production' || API_URL.startsWith('https://'), {
    message: 'API_URL must be https in production: it carries the sign-in tokens',
  })
  .refine(
    ({ APP_ENV, IMAGE_BASE_URL }) => APP_ENV !== 'production' || IMAGE_BASE_URL.startsWith('https://'),
    {
      message: 'IMAGE_BASE_URL must be https in production: the addresses of uploaded pictures are kept',
    },
  );

export const env = envSchema.parse(settings);
export const isDev = env.APP_ENV === 'development';
export const isProd = env.APP_ENV === 'production';

export const { IMAGE_BASE_URL } = env;

/** Page size of every paginated list. */
export const LIMIT_COUNT = 20;
