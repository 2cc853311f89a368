/*
 * Tells the user that an address leads to no screen, reports the visit and offers a link to the
 * start page.
 */
import { Link, Stack } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { useTheme } from '@/theme/theme-provider';
import { Illustration } from '@/ui/pictures/illustration';
import { Font } from '@/ui/text/font';

export function NotFound() {
  const { theme } = useTheme();
  // The empty dependency list ties the report to mounting, so a redraw after a theme change sends
  // no second one.
  useEffect(() => {
    void triggerEvent('+not-found', {});
  }, []);
  // `Stack.Screen` draws nothing here; it sets the options of the header above this screen. In the
  // title style `fontWeight` comes last, so it overrides any weight the theme styles bring.
  return (
    <View style={[styles.page, theme.background.background37]}>
      <Stack.Screen
        options={{
          title: 'Oops!',
          headerTitleAlign: 'center',
          headerTitleStyle: { ...theme.font.font16, ...theme.fontWeight.semibold, fontWeight: 'normal' },
          headerShadowVisible: false,
        }}
      />
      <Illustration name="nothing" />
      <Font style={theme.font.font16}>{"This screen doesn't exist."}</Font>
      <Link href="/" style={styles.link}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
          Go to home screen!
        </Font>
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 8 },
  link: { padding: 12 },
});
