/// <reference types="nativewind/types" />
/// <reference types="expo/types/metro-require" />

/** The names of all files in src/routes; metro.config.js writes the list. */
declare module 'route-files' {
  const files: string[];
  export default files;
}

/** What the app's packages say of themselves; metro.config.js writes the list. */
declare module 'licenses' {
  const licenses: import('./scripts/licenses').License[];
  export default licenses;
}

declare namespace NodeJS {
  interface ProcessEnv {
    EXPO_PUBLIC_APP_ENV?: string;
    EXPO_PUBLIC_API_URL?: string;
    EXPO_PUBLIC_DELIVERY_WEB_URL?: string;
    EXPO_PUBLIC_LINK_WEB_URL?: string;
    EXPO_PUBLIC_IMAGE_BASE_URL?: string;
    EXPO_PUBLIC_CONTENT_STORE_URL?: string;
    EXPO_PUBLIC_COMMUNITY_GUIDE_URL?: string;
    EXPO_PUBLIC_DEV_SIGN_IN?: string;
    EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID?: string;
    EXPO_PUBLIC_TERMS_URL?: string;
    EXPO_PUBLIC_TERMS_EN_URL?: string;
    EXPO_PUBLIC_PRIVACY_URL?: string;
    EXPO_PUBLIC_PRIVACY_EN_URL?: string;
    EXPO_PUBLIC_NOTICE_URL?: string;
    EXPO_PUBLIC_PATCH_NOTES_URL?: string;
    EXPO_PUBLIC_SUPPORT_MAIL?: string;
    EXPO_PUBLIC_STAFF_CODE?: string;
    EXPO_PUBLIC_STAFF_DOMAINS?: string;
    EXPO_PUBLIC_OPINION_URL?: string;
    EXPO_PUBLIC_HOME_OPINION_URL?: string;
    EXPO_PUBLIC_DELIVERY_PRICING_URL?: string;
    EXPO_PUBLIC_DELIVERY_CHAT_URL?: string;
    EXPO_PUBLIC_POST_URL?: string;
    EXPO_PUBLIC_APP_STORE_URL?: string;
    EXPO_PUBLIC_PLAY_STORE_URL?: string;
    EXPO_PUBLIC_SENTRY_DSN?: string;
    EXPO_PUBLIC_PRIMARY_UNIT_IDS?: string;
    EXPO_PUBLIC_ADMOB_UNIT_IDS?: string;
  }
}

/** A bundled picture, as a browser gets it. */
declare module '*.jpg' {
  const picture: { uri: string; width: number; height: number };
  export default picture;
}
