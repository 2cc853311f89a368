import { router, type Href } from 'expo-router';
import { useNavigation, useRoute } from 'expo-router/react-navigation';

/** No screen glues a path together: names with "&" or "%" would break it. Free text travels as a parameter. */
type Params = Record<string, string | number | undefined>;

const go = (pathname: string, params: Params = {}) => ({ pathname, params }) as unknown as Href;

export const TABS = '/(tabs)' as Href;

export const openRole = (roleId: string, params?: Params) =>
  router.push(go('/role/[roleId]', { ...params, roleId }));

export const openCreator = (uid: string, params?: Params) =>
  router.push(go('/user/[uid]', { ...params, uid }));

export const openWebPage = (address: string) => router.push(go('/webview', { jumpUrl: address }));

export const openPage = (path: `/${string}`, params?: Params) => router.push(go(path, params));

export const replacePage = (path: `/${string}`, params?: Params) => router.replace(go(path, params));

/**
 * Opens a route that came from outside: a notification, a banner. The router would take "//host" and "scheme://"
 * for addresses of other apps, so exactly one leading "/" is accepted. Tells whether it did.
 */
export function openRoute(route: unknown): boolean {
  if (typeof route !== 'string' || !/^\/(?![/\\])/.test(route)) return false;
  router.push(route as Href);
  return true;
}

/** Back; a page that was opened by its address has nothing below it and leads to the tabs. */
export function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace(TABS);
}

/** A `replace` from a stacked screen would leave a second, living copy of all tabs behind. */
export const returnToTabs = (tab = '') => router.dismissTo(`/(tabs)${tab}` as Href);

const replaceAll = (route: Href) => {
  if (router.canDismiss()) router.dismissAll();
  router.replace(route);
};

/** After the launch gate, sign-in and onboarding. */
export const enterApp = () => replaceAll(TABS);

export const leaveToLogin = () => replaceAll('/login' as Href);

/** A late reply navigates only while its screen is still on top. */
export function useLeaveIfOpen() {
  const navigation = useNavigation();
  return (leave: () => void) => {
    if (navigation.isFocused()) leave();
  };
}

/** The parameters as they were given. The router's own hook decodes once more and changes or breaks a "%". */
export function useRouteParams<Names extends string>(): Partial<Record<Names, string>> {
  return (useRoute().params ?? {}) as Partial<Record<Names, string>>;
}
