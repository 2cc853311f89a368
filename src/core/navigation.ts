import { router, type Href } from 'expo-router';
import { useNavigation, useRoute } from 'expo-router/react-navigation';

import type { RouteParams, RoutePath, Routes } from './routes';

/** A route's parameters as arguments: none, optional or required, as its row says. */
type ParamsArgument<Params> = [Params] extends [undefined]
  ? []
  : Partial<Params> extends Params
    ? [params?: Params]
    : [params: Params];

/** No screen glues a path together: names with "&" or "%" would break it. Free text travels as a parameter. */
const href = (pathname: string, params: object = {}) => ({ pathname, params }) as unknown as Href;

export const TABS = '/(tabs)' as Href;

export const openPage = <Path extends RoutePath>(path: Path, ...[params]: ParamsArgument<Routes[Path]>) =>
  router.push(href(path, params));

export const replacePage = <Path extends RoutePath>(path: Path, ...[params]: ParamsArgument<Routes[Path]>) =>
  router.replace(href(path, params));

export const openRole = (roleId: string, params?: Omit<Routes['/role/[roleId]'], 'roleId'>) =>
  openPage('/role/[roleId]', { ...params, roleId });

export const openCreator = (uid: string, params?: Omit<Routes['/user/[uid]'], 'uid'>) =>
  openPage('/user/[uid]', { ...params, uid });

export const openWebPage = (address: string) => openPage('/webview', { jumpUrl: address });

/**
 * Opens a route that came from outside: a notification, a banner. The router would take "//host" and "scheme://"
 * for addresses of other apps, so exactly one leading "/" is accepted. Tells whether it did.
 */
export function openRoute(route: unknown, params?: Record<string, string>): boolean {
  if (typeof route !== 'string' || !/^\/(?![/\\])/.test(route)) return false;
  router.push(params ? href(route, params) : (route as Href));
  return true;
}

/** Back; a page that was opened by its address has nothing below it and leads to the tabs. */
export function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace(TABS);
}

type Tab<Path = RoutePath> = Path extends `/(tabs)${infer Name}` ? Name : never;

/** A `replace` from a stacked screen would leave a second, living copy of all tabs behind. */
export const returnToTabs = (tab: Tab = '') => router.dismissTo(`/(tabs)${tab}` as Href);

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

/** Gives the names of the screens that lie below this one, the nearest last. None after opening it by its address. */
export function useScreensBelow() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const routes = navigation.getState()?.routes ?? [];
    return routes
      .slice(
        0,
        routes.findIndex((route) => route.key === key),
      )
      .map(({ name }) => name);
  };
}

/** The parameters as they were given. The router's own hook decodes once more and changes or breaks a "%". */
export function useRouteParams<Path extends RoutePath>(): RouteParams<Path> {
  return useRoute().params ?? {};
}
