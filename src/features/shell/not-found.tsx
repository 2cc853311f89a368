import { Link, Stack } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { useTheme } from '@/theme/theme-provider';
import { Font } from '@/ui/font';

export function NotFound() {
  const { theme } = useTheme();
  useEffect(() => {
    triggerEvent('+not-found', {});
  }, []);
  return (
    <View style={[styles.page, theme.background.background37]}>
      <Stack.Screen
        options={{
          title: 'Oops!',
          headerStyle: theme.background.background1,
          headerTintColor: theme.colors.text,
          headerShadowVisible: false,
        }}
      />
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
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  link: { marginTop: 12, padding: 12 },
});
