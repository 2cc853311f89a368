/*
 * Offers the ready themes and a card for one's own, and leads from either to the editor. The list
 * is drawn from the store, while the load started here refreshes that store, so its result isn't
 * read directly. Themes from an earlier visit can therefore show at once and remain if the service
 * answers with an error.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { openPage } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { Icon370 } from '@/icons/icon-set';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { useLoad } from '@/ui/lists/use-load';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { CLEAR_BAR, ForumBackdrop } from '../backdrop';
import { ListHeading } from '../list-heading';
import { CARD_RADIUS, Shadow } from '../shadow';
import { CUSTOM_THEME, getForumTemplate } from './templates';

/**
 * Builds both names from `kind`: `diyforum` reports `diyforum_click` and passes `diyforum_create`
 * as the source. The editor accepts just the sources in its own list, so a new kind must be added
 * there too.
 */
function toCreate(kind: 'officialforum' | 'diyforum', templateId: string) {
  void triggerEvent(`${kind}_click`);
  openPage('/forum-create', { source: `${kind}_create`, templateId });
}

/** The first step to a new forum: a ready theme, or one's own. */
export function ForumOptions() {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const templates = useAppSelector(({ forum }) => forum.templateList);
  // Only the phase is used, for the loading cover. The themes arrive through the selector above
  // once `getForumTemplate` has dispatched them.
  const { phase } = useLoad({ load: getForumTemplate });
  const bold = [theme.font.font14, theme.fontWeight.semibold];
  return (
    <>
      <ForumBackdrop />
      <Navigation {...CLEAR_BAR} title={localize('forum.pageTitle')} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 12 }}>
        <ListHeading label={localize('forum.forumTopicLabel')} />
        {templates.map(({ id, topic, description }) => (
          <Shadow key={id}>
            <Press testID="template" onPress={() => toCreate('officialforum', id)} style={styles.card}>
              <Font style={bold}>{topic}</Font>
              <Font numberOfLines={1} style={theme.fontColor.color6}>
                {description}
              </Font>
            </Press>
          </Shadow>
        ))}
        <Shadow>
          <Press
            onPress={() => toCreate('diyforum', CUSTOM_THEME)}
            style={[styles.card, styles.custom, theme.borderColor.borderColor2]}
          >
            <Icon370 width={16} height={16} color={theme.colors.brand} />
            <Font style={[bold, theme.fontColor.color1]}>{localize('forum.customizeThemeBtn')}</Font>
          </Press>
        </Shadow>
      </ScrollView>
      <Loading visible={phase === 'loading'} />
    </>
  );
}

/**
 * `custom` is applied after `card`, so its gap of 8 replaces the 4 while the padding stays. It has
 * a radius of its own because the dashed border is drawn on the pressable itself.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 12, gap: 4 },
  custom: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: CARD_RADIUS,
  },
});
