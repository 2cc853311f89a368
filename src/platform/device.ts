import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const deviceModel = Device.modelName ?? '';
export const osVersion = Device.osVersion ?? '';

/** False in an emulator, which gets no push messages, and in a browser. */
export const isPhysicalDevice = Platform.OS !== 'web' && Device.isDevice;

/** No screen has a layout for tablets yet: they show what phones show. */
export const isIPad = () => false;

export interface PreferredLocale {
  languageCode: string;
  regionCode: string | null;
}

/** The device's languages, the favourite one first. Never empty. */
export const preferredLocales = (): PreferredLocale[] =>
  getLocales().map(({ languageCode, regionCode }) => ({ languageCode: languageCode ?? 'en', regionCode }));
