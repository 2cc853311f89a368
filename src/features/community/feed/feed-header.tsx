/*
 * Draws the feed's top bar, whose title opens the rules and whose buttons lead to the character
 * sheet and the reminders page. One state value names the overlay that is open, so the two cannot
 * show together and share one close function. Both stay mounted and are switched by their visible
 * prop, so the sheet keeps the rows it has loaded between openings.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import { POST_NOTIFICATION, POSTCHAR_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon405, Icon406 } from '@/icons/icon-set';
import { HelpIcon } from '@/icons/ui-icons';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { RedDot } from '@/ui/red-dot';
import { Font } from '@/ui/text/font';

import { CharacterCircleSheet } from './character-circle-sheet';
import { PostRulePopup } from './feed-popups';

/**
 * Needs nothing from the component, so it stands outside it. The event is not awaited and does not
 * hold up the page change.
 */
function toRemind() {
  void triggerEvent(POST_NOTIFICATION);
  openPage('/community-remind');
}

/** The feed's top bar, with the rules and the circle that it opens. */
export function FeedHeader() {
  const { theme } = useTheme();
  const localize = useLocalize();
  // Selects just this flag, so other changes in the store do not redraw the bar.
  const hasDot = useAppSelector(({ redDot }) => redDot.postRemindRedDot);
  // Undefined means that neither overlay is open.
  const [open, setOpen] = useState<'rules' | 'circle'>();
  const close = () => setOpen(undefined);
  const onOpenRoleManager = () => {
    void triggerEvent(POSTCHAR_CLICK);
    setOpen('circle');
  };

  return (
    <>
      <Navigation
        shadow
        bottomLine={false}
        left={<View style={styles.side} />}
        center={
          <Press onPress={() => setOpen('rules')} style={styles.title}>
            <Font numberOfLines={1} style={[theme.font.font16, theme.fontWeight.semibold, styles.shrinks]}>
              {localize('community.pageListTitle.label')}
            </Font>
            <HelpIcon width={16} height={16} color={theme.colors.muted} />
          </Press>
        }
        right={
          <View style={styles.side}>
            <IconButton label={localize('community.whoCanPost')} onPress={onOpenRoleManager}>
              <Icon405 width={24} height={24} color={theme.colors.text} />
            </IconButton>
            <IconButton label={localize('assistant.pageTitle.label')} onPress={toRemind}>
              <Icon406 width={24} height={24} color={theme.colors.text} />
              {hasDot && <RedDot dotStyle={styles.dot} />}
            </IconButton>
          </View>
        }
      />
      <PostRulePopup visible={open === 'rules'} onClose={close} />
      <CharacterCircleSheet visible={open === 'circle'} onCancel={close} />
    </>
  );
}

/**
 * The empty left side has the same width of 96 as the right one with its two buttons, which keeps
 * the title in the middle. The title and its text both shrink, so a long text is cut to one line
 * and the help icon keeps its place.
 */
const styles = StyleSheet.create({
  side: { width: 96, flexDirection: 'row' },
  title: { flexShrink: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinks: { flexShrink: 1 },
  dot: { top: 9, right: 7 },
});
