import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';

/** Without an app id the advertisement library stops the Android app at its start; this is its public sample. */
const SAMPLE_AD_APP = 'ca-app-pub-3940256099942544~3347511713';

/** The store wants a higher code with every release: 1.2.26 is 1002026. */
const versionCode = version.split('.').reduce((code, part) => code * 1000 + Number(part), 0);

const BRAND = '#CB3A62';

const firebaseFile = process.env.EXPO_PUBLIC_FIREBASE_FILE || undefined;

/** Built into the Android app, so that the first frame is already set in them. */
const font = (fontFamily: string, face: string) => ({
  fontFamily,
  fontDefinitions: [
    {
      path: `./node_modules/@expo-google-fonts/open-sans/${face}/OpenSans_${face}.ttf`,
      weight: parseInt(face, 10),
    },
  ],
});
const fonts = [
  font('OpenSans-Regular', '400Regular'),
  font('OpenSans-Italic', '400Regular_Italic'),
  font('OpenSans-Semibold', '600SemiBold'),
];

const config: ExpoConfig = {
  name: 'Kivotalk',
  slug: 'kivotalk',
  version,
  scheme: 'kivotalkapp',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  primaryColor: BRAND,
  android: {
    package: 'app.kivotalk',
    versionCode,
    googleServicesFile: firebaseFile,
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-front.png',
      backgroundImage: './assets/app/icon-ground.png',
      monochromeImage: './assets/app/icon-plain.png',
    },
    // Libraries ask for these; the app uses none of them.
    blockedPermissions: [
      'RECORD_AUDIO',
      'CAMERA',
      'READ_MEDIA_VISUAL_USER_SELECTED',
      'SYSTEM_ALERT_WINDOW',
    ].map((name) => `android.permission.${name}`),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-router', { root: process.env.ROUTES ?? 'src/app' }],
    [
      'expo-splash-screen',
      {
        image: './assets/app/splash.png',
        imageWidth: 160,
        backgroundColor: '#FDF7F5',
        dark: { backgroundColor: '#17131A' },
      },
    ],
    ['expo-font', { android: { fonts } }],
    // Its plugin throws without the project's file.
    ...(firebaseFile ? ['@react-native-firebase/app'] : []),
    // Every language is laid out from left to right, from the very first start.
    ['expo-localization', { supportsRTL: false }],
    // The system would lay a veil over the theme's colour behind its three buttons.
    ['expo-navigation-bar', { enforceContrast: false }],
    'expo-secure-store',
    ['expo-image-picker', { cameraPermission: false, microphonePermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-notifications', { icon: './assets/app/notification.png', color: BRAND }],
    'expo-iap',
    [
      'react-native-google-mobile-ads',
      // It warns at every start without an id for iOS, although nothing is built for it.
      { androidAppId: process.env.EXPO_PUBLIC_ADMOB_APP_ID || SAMPLE_AD_APP, iosAppId: SAMPLE_AD_APP },
    ],
  ],
};

export default config;
