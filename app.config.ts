import type { ExpoConfig } from 'expo/config';

const pretendard = [
  'Thin',
  'ExtraLight',
  'Light',
  'Regular',
  'Medium',
  'SemiBold',
  'Bold',
  'ExtraBold',
  'Black',
];

const config: ExpoConfig = {
  name: '브람벨트',
  slug: 'bramvelt',
  version: '5.0.0',
  scheme: 'bramvelt',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  android: {
    package: 'com.bramvelt.app',
    googleServicesFile: process.env['GOOGLE_SERVICES_FILE'] ?? './google-services.example.json',
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#97dbbf' },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png', lang: 'ko' },
  plugins: [
    ['expo-router', { root: './src/routes' }],
    [
      'expo-splash-screen',
      { image: './assets/icon-foreground.png', imageWidth: 200, backgroundColor: '#ffffff' },
    ],
    ['expo-localization', { supportsRTL: false }],
    'expo-secure-store',
    '@react-native-firebase/app',
    // Android keeps only the icon's transparency, and paints the rest in one colour.
    ['expo-notifications', { icon: './assets/notification-icon.png' }],
    'expo-tracking-transparency',
    ['expo-media-library', { granularPermissions: ['photo'] }],
    ['expo-image-picker', { cameraPermission: false, microphonePermission: false }],
    // Its package stays at 16.2 until React Native's Kotlin is newer: later ones don't compile.
    // Unless set, the id that AdMob gives out for tests.
    [
      'react-native-google-mobile-ads',
      {
        androidAppId: process.env['ADMOB_APP_ID'] ?? 'ca-app-pub-3940256099942544~3347511713',
        // The plugin complains without one, though there is no such build.
        iosAppId: 'ca-app-pub-3940256099942544~1458002511',
      },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: [
            // On Android a font's family is its file's name.
            ...pretendard.map(
              (weight) => `./node_modules/pretendard/dist/public/static/Pretendard-${weight}.otf`,
            ),
            './node_modules/@expo-google-fonts/nanum-pen-script/400Regular/NanumPenScript_400Regular.ttf',
          ],
        },
      },
    ],
  ],
  experiments: { typedRoutes: false, reactCompiler: true },
  extra: {
    componentCatalogueEnabled: process.env['COMPONENT_CATALOGUE_ENABLED'] ?? 'false',
  },
};

export default config;
