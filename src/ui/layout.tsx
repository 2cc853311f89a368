import { usePathname } from 'expo-router';
import { createContext, useContext, useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { EventParams } from '@/core/analytics';
import { markPageLoadEnd, markPageLoadStart } from '@/core/page-timing';
import { reportPageView } from '@/core/page-view';
import { useTheme } from '@/theme/theme-provider';

interface PageTrack {
  /** For a page that knows when its content stands: tells how long that took. */
  markPageLoadEnd?: (extra?: EventParams) => void;
}

const PageTrackContext = createContext<PageTrack>({});

export const usePageTrackContext = () => useContext(PageTrackContext);

interface LayoutProps {
  /** Also the name of the event that each opening of the page sends. */
  pageName: string;
  children: ReactNode;
}

/** Every routed screen stands in one of these: it paints the ground and tells which page was opened. */
export function Layout({ pageName, children }: LayoutProps) {
  const pathname = usePathname();
  const { theme } = useTheme();
  useEffect(() => {
    reportPageView(pageName, pathname);
    // Once per opened page: a screen whose parameters change is still the same visit.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  useEffect(() => markPageLoadStart(pageName), [pageName]);
  const track: PageTrack = { markPageLoadEnd: (extra) => markPageLoadEnd(pageName, extra) };
  return (
    <PageTrackContext value={track}>
      <View style={[styles.page, theme.background.background37]}>{children}</View>
    </PageTrackContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
