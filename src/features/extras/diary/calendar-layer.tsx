/*
 * Puts the calendar on a scrolling page with its own title bar, and opens a popup about the diary
 * types from the button on the right. Only the popup's visibility is held here. The days, their
 * loading and the day presses pass straight through to the calendar, and going back is left to the
 * caller.
 */
import { useState, type ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalize } from '@/i18n/use-localize';
import { Icon391 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';

import { CalendarComponent } from './calendar';
import { TypePopup } from './guide-popups';

/**
 * Built on the calendar's own props, so a prop added there is asked for here and handed on without
 * a change to this component.
 */
interface CalendarLayerProps extends ComponentProps<typeof CalendarComponent> {
  title: string;
  onClose: () => void;
}

/** Takes the place of the diary's page while a day is chosen. */
export function CalendarLayer({ title, onClose, ...calendar }: CalendarLayerProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Added to the page's bottom padding, so that the last week can be scrolled clear of the
  // system's bottom inset.
  const { bottom } = useSafeAreaInsets();
  const [showsTypes, setShowsTypes] = useState(false);
  return (
    <>
      <Navigation
        title={title}
        bottomLine={false}
        navigationStyle={theme.background.background37}
        onBack={async () => onClose()}
        right={
          <IconButton
            label={localize('diaryDetail.typeDiary')}
            onPress={() => setShowsTypes(true)}
            style={styles.side}
          >
            <Icon391 width={24} height={24} />
          </IconButton>
        }
      />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
        <CalendarComponent {...calendar} />
      </ScrollView>
      <TypePopup visible={showsTypes} onClose={() => setShowsTypes(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  side: { marginRight: 6 },
  page: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8 },
});
