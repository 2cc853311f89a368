import type { ExpoConfig } from 'expo/config';

/** Without an app id the advertisement library stops the Android app at its start; this is its public sample. */
const SAMPLE_AD_APP = 'ca-app-pub-3940256099942544~3347511713';

const config: ExpoConfig = {
  name: 'Kivotalk',
  slug: 'kivotalk',
  version: '1.2.26',
  scheme: 'kivotalkapp',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  android: {
    package: 'app.kivotalk',
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-front.png',
      backgroundImage: './assets/app/icon-ground.png',
      monochromeImage: './assets/app/icon-plain.png',
    },
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.CAMERA'],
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
    'expo-secure-store',
    ['expo-image-picker', { cameraPermission: false, microphonePermission: false }],
    ['expo-media-library', { savePhotosPermission: 'Kivotalk saves pictures that you choose to keep.' }],
    ['expo-notifications', { color: '#CB3A62' }],
    'expo-iap',
    [
      'react-native-google-mobile-ads',
      { androidAppId: process.env.EXPO_PUBLIC_ADMOB_APP_ID || SAMPLE_AD_APP },
    ],
  ],
};

export default config;
