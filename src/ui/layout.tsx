import { usePathname } from 'expo-router';
import { createContext, useContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import type { EventParams } from '@/core/analytics';
import { leaveToLogin } from '@/core/navigation';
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
  /** A form that only a signed-in person can send. Anybody else is led to the sign-in before they write it. */
  needsUser?: boolean;
  children: ReactNode;
}

/** Times a page from its opening on. */
function usePageTrack(pageName: string): PageTrack {
  useEffect(() => markPageLoadStart(pageName), [pageName]);
  return { markPageLoadEnd: (extra) => markPageLoadEnd(pageName, extra) };
}

/** Every routed screen stands in one of these: it paints the ground and tells which page was opened. */
export function Layout({ pageName, needsUser, children }: LayoutProps) {
  const pathname = usePathname();
  const { theme } = useTheme();
  // Once per opened page: a screen whose parameters change is still the same visit.
  const report = useEffectEvent(() => reportPageView(pageName, pathname));
  useEffect(() => report(), []);
  const track = usePageTrack(pageName);
  // Asked once: a sign-out leaves the page by itself.
  const [isRefused] = useState(() => needsUser && !currentUserId());
  useEffect(() => {
    if (isRefused) leaveToLogin();
  }, [isRefused]);
  return (
    <PageTrackContext value={track}>
      <View style={[styles.page, theme.background.background37]}>{!isRefused && children}</View>
    </PageTrackContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
