/*
 * Lays out the frame around a dream screen: the sky at the back, then the bar, the content and the
 * loading layer, and the intro popup on top. The caller supplies the picture, title and content;
 * the intro's visibility is kept here, so the help button works without the caller's part.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBack } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon395 } from '@/icons/icon-set';
import { IconBack } from '@/icons/ui-icons';
import { IconButton } from '@/ui/button';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';

import { DreamIntroPopup } from './dream-intro-popup';
import { VEIL } from './dream-look';
import { NightSky } from './night-sky';
import { StarComp } from './sky-layers';

interface DreamScreenProps {
  picture: number;
  title?: string;
  hasStars?: boolean;
  /**
   * Covers the content with a veil, but the content stays mounted beneath it.
   */
  isLoading: boolean;
  /**
   * Told about a press on help before the popup opens; it has no say in whether it opens.
   */
  onIntro?: () => void;
  children: ReactNode;
}

/** What home, detail and history share: the sky, the top bar, the loading layer and the intro. */
export function DreamScreen({ picture, title, hasStars, isLoading, onIntro, children }: DreamScreenProps) {
  const localize = useLocalize();
  // Also hides the page from screen readers while the popup covers it.
  const [showsIntro, setShowsIntro] = useState(false);
  const openIntro = () => {
    onIntro?.();
    setShowsIntro(true);
  };
  const icon = { width: 24, height: 24, color: '#fff' };
  return (
    <NightSky picture={picture}>
      {hasStars && <StarComp />}
      <View aria-hidden={showsIntro} style={styles.page}>
        <Navigation
          title={title}
          bottomLine={false}
          navigationStyle={styles.bar}
          left={
            <IconButton label={localize('common.spoken.back')} onPress={goBack} style={styles.side}>
              <IconBack {...icon} />
            </IconButton>
          }
          right={
            <IconButton label={localize('common.spoken.help')} onPress={openIntro} style={styles.side}>
              <Icon395 {...icon} />
            </IconButton>
          }
        />
        {children}
        <Loading visible={isLoading} bgConfig={styles.veil} />
      </View>
      <DreamIntroPopup visible={showsIntro} onCancel={() => setShowsIntro(false)} />
    </NightSky>
  );
}

/**
 * The page's own zIndex of 0 keeps the bar's 11 within the page, so the popup, which comes after
 * the page, still covers the bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, zIndex: 0 },
  // Above the loading layer: a call that hangs must not lock anybody in.
  bar: { backgroundColor: 'transparent', zIndex: 11 },
  side: { marginHorizontal: 10 },
  veil: { backgroundColor: VEIL },
});
