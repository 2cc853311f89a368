/*
 * Lays out the editor's form and the two sheets that pick its persona and its characters. The
 * draft belongs to the parent: the fields show what they are given and report each edit as the few
 * properties that changed, which the parent merges and passes down again. The one state held here
 * is which sheet is open. A confirmed sheet reports its choice and closes, while a cancelled one
 * closes and leaves the draft as it was.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon361, Icon362, Icon364 } from '@/icons/icon-set';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { CountedField } from '@/ui/form/counted-field';
import { Label } from '@/ui/form/label';
import { Face } from '@/ui/pictures/face';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import {
  FORUM_CHARACTER_MAX_LENGTH,
  FORUM_DETAILED_DESCRIPTION_MAX_LENGTH,
  FORUM_TOPIC_MAX_LENGTH,
} from '../constants';
import type { Draft } from './draft';
import { ForumCharacterPicker, ForumPersonaPicker } from './pickers';

export function EditorFields({
  draft,
  onChange,
}: {
  draft: Draft;
  /**
   * Gets just the changed properties, so the receiver must merge them into the draft. Replacing
   * the draft with them would drop the other fields.
   */
  onChange: (fields: Partial<Draft>) => void;
}) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // One value for both sheets, so that two can't be open together; undefined means that neither
  // is.
  const [sheet, setSheet] = useState<'persona' | 'roles'>();
  const tile = [styles.tile, theme.background.background16];
  const personaLabel = localize('forum.selectYourIdentityLabel');

  // The scroll view lets its children handle taps while the keyboard is up, so a tap on a tile
  // doesn't put the keyboard away. It is dismissed here, before the sheet comes up.
  const open = (which: 'persona' | 'roles') => {
    Keyboard.dismiss();
    setSheet(which);
  };
  const close = () => setSheet(undefined);
  // For the sheets' confirmations. Text fields call `onChange` directly, as they have no sheet to
  // close.
  const take = (fields: Partial<Draft>) => {
    onChange(fields);
    close();
  };
  const [, run] = useBusy();
  // Reports the whole remaining list, since a merge replaces `roles` as one property. With roles
  // a, b and c, removing b reports a and c; an id that isn't in the list changes nothing.
  const removeCharacter = (id: string) =>
    run(() => onChange({ roles: draft.roles.filter((role) => role.id !== id) }));

  // The sheets stand beside the scroll view, not inside it, and stay mounted while `visible`
  // switches them. The tile for adding a character is there while fewer than
  // FORUM_CHARACTER_MAX_LENGTH are chosen: with two roles it is the third tile, and with three it
  // goes away until one is removed.
  return (
    <>
      <KeyboardAwareScrollView
        bottomOffset={140}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.form}
      >
        <Section required label={localize('forum.forumTopicLabel')}>
          <CountedField
            multiline
            placeholder={localize('forum.forumTopicPlaceholder')}
            longest={FORUM_TOPIC_MAX_LENGTH}
            value={draft.topic}
            onChangeText={(topic) => onChange({ topic })}
            style={styles.topic}
          />
        </Section>
        <Section required label={personaLabel}>
          <Press
            accessibilityLabel={`${personaLabel} ${draft.persona.name}`}
            onPress={() => open('persona')}
            style={tile}
          >
            <Member {...draft.persona} />
            <View style={styles.corner}>
              <Icon361 width={16} height={16} color={theme.colors.text} />
            </View>
          </Press>
        </Section>
        <Section label={localize('forum.chooseTheRoleToJoinTheForumLabel')}>
          <View style={styles.tiles}>
            {draft.roles.map((role) => (
              <View key={role.id} testID="member" style={tile}>
                <Member {...role} />
                <Press
                  accessibilityLabel={`${localize('forum.deleteBtn')} ${role.name}`}
                  hitSlop={8}
                  onPress={() => removeCharacter(role.id)}
                  style={styles.corner}
                >
                  <Icon362 width={16} height={16} color={theme.colors.muted} />
                </Press>
              </View>
            ))}
            {draft.roles.length < FORUM_CHARACTER_MAX_LENGTH && (
              <IconButton label={localize('forum.searchTitle2')} onPress={() => open('roles')} style={tile}>
                <Icon364 width={28} height={28} color={theme.colors.text} />
              </IconButton>
            )}
          </View>
        </Section>
        <Section label={localize('forum.detailedDescriptionLabel')}>
          <CountedField
            multiline
            placeholder={localize('forum.detailedDescriptionPlaceholder')}
            longest={FORUM_DETAILED_DESCRIPTION_MAX_LENGTH}
            value={draft.description}
            onChangeText={(description) => onChange({ description })}
            style={styles.description}
          />
        </Section>
      </KeyboardAwareScrollView>
      <ForumPersonaPicker
        visible={sheet === 'persona'}
        activeValue={draft.persona}
        onConfirm={(persona) => take({ persona })}
        onCancel={close}
      />
      <ForumCharacterPicker
        visible={sheet === 'roles'}
        activeValue={draft.roles}
        onConfirm={(roles) => take({ roles })}
        onCancel={close}
      />
    </>
  );
}

/**
 * Everything except `children` goes on to the label, so a new label property needs to be added to
 * the type here and nowhere else in this component.
 */
function Section({ children, ...label }: { label: string; required?: boolean; children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={[styles.section, theme.background.background1]}>
      <Label {...label} wrapStyle={styles.label} />
      {children}
    </View>
  );
}

/**
 * Takes just the two properties that personas and roles share, so both can be spread into it. An
 * empty name, as in a draft without a persona, leaves out the text and its gap, and the face alone
 * is centred in the tile.
 */
const Member = ({ name, avatar_full }: { name: string; avatar_full: string }) => (
  <>
    <Face address={avatar_full} size={36} />
    {!!name && <Font numberOfLines={1}>{name}</Font>}
  </>
);

/**
 * There are at most three tiles: 3 × 94 plus two gaps of 9 makes 300. The form and the section
 * each pad 15 on both sides, 60 in all, so three tiles fit in one row from a width of 360; on
 * anything narrower the last one wraps.
 */
const styles = StyleSheet.create({
  form: { padding: 15, gap: 12 },
  section: { padding: 15, borderRadius: 16 },
  label: { paddingBottom: 10 },
  topic: { minHeight: 64 },
  description: { minHeight: 170 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 9 },
  tile: {
    width: 94,
    height: 88,
    padding: 8,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  corner: { position: 'absolute', top: 0, right: 0, padding: 6 },
});
