/*
 * Renders a legal text as an HTML page under a navigation bar, inside a light theme. The fixed
 * head and the given markup are joined into one document for the frame, and opening the page is
 * reported once.
 */
import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { createCurrentPageUrl } from '@/core/page-path';
import { HtmlFrame } from '@/platform/html-frame';
import { LightTheme } from '@/ui/light-theme';
import { Navigation } from '@/ui/navigation-bar';

/** Fits a bare document to a phone. */
const HEAD = `<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 20px; font: 15px/1.5 sans-serif; color: #2c2126; background: #fff; overflow-wrap: anywhere }
  h1 { margin: 1.6em 0 0; font-size: 18px }
  h2 { margin: 1.2em 0 0; font-size: 15px }
  h1:first-child { margin: 0 }
  p { margin: 0.6em 0 }
  a { color: #b72a52 }
</style>`;

interface LegalPageProps {
  title: string;
  /** Sent in place of the usual page view. */
  event: string;
  /**
   * Appended to HEAD unchanged, so it has to be body markup without a head of its own; a leading
   * h1 loses its top margin through the h1:first-child rule.
   */
  html: string;
}

/** In English and on white, whatever language and theme are chosen. */
export function LegalPage({ title, event, html }: LegalPageProps) {
  const pathname = usePathname();
  const { bottom } = useSafeAreaInsets();
  // Reads event and pathname when it runs, so the effect needs neither as a dependency.
  const report = useEffectEvent(() => {
    void triggerEvent(event);
    createCurrentPageUrl(pathname);
  });
  // Runs on mount only; new props on a mounted page send no second event.
  useEffect(() => report(), []);
  return (
    <LightTheme fillsScreen>
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <Navigation title={title} />
        <HtmlFrame title={title} html={HEAD + html} />
      </View>
    </LightTheme>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
