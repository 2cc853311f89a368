import * as NavigationBar from 'expo-navigation-bar';
import * as SystemUI from 'expo-system-ui';

/** The navigation bar is see-through and shows the window behind the app, which therefore takes the bar's colour. */
export function colourSystemBars(colour: string, dark: boolean) {
  void SystemUI.setBackgroundColorAsync(colour).catch(() => {});
  NavigationBar.setStyle(dark ? 'light' : 'dark');
}
