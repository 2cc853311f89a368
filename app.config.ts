import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Kivotalk',
  slug: 'kivotalk',
  version: '1.2.26',
  scheme: 'kivotalkapp',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['android', 'web'],
  android: { package: 'app.kivotalk' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  plugins: ['expo-router'],
};

export default config;
