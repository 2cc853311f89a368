/*
 * Composes the user agent for web views: the system's own string, or a Chrome-like one built from
 * device data, followed by tokens for the app, Expo and the web view package.
 */
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import webView from 'react-native-webview/package.json';

import { APP_VERSION } from './settings';

const BROWSER = /Mozilla\/5\.0\s+\(.*\)\s+AppleWebKit\/./;

/** How the app introduces itself to web pages: as the device's browser, with its own name behind. */
export async function generateWebViewUA(): Promise<string> {
  // A failed lookup counts as an empty string, which does not match `BROWSER` and so leads to
  // `likeABrowser`.
  const system = (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '';
  const { name, sdkVersion } = Constants.expoConfig ?? {};
  return [
    BROWSER.test(system) ? system : likeABrowser(system),
    `${name || 'KivotalkApp'}/${APP_VERSION}`,
    `Expo/${sdkVersion || 'unknown'} WebView/${webView.version}`,
    'business=chat',
  ].join(' ');
}

function likeABrowser(system: string): string {
  // An empty string holds neither token, so the version becomes 142.0.0.0.
  const version = (/Chrome\/([\d.]+)/.exec(system) ?? /CriOS\/([\d.]+)/.exec(system))?.[1] ?? '142.0.0.0';
  const device = `Android ${Device.osVersion || '14'}; ${Device.modelName || Device.modelId || 'Android'}`;
  return `Mozilla/5.0 (Linux; ${device}) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/${version} Mobile Safari/537.36`;
}
