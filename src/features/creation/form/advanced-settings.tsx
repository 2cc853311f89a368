/*
 * Draws the fifth section of the character form: two lists of name-and-content cards, then three
 * longer text fields. The cards keep no text of their own: they read it from the form store and
 * write back a whole new array through `form.change`. `Entries` subscribes to the length of its
 * list alone and `EntryText` to a single string, so typing in one card does not redraw the cards
 * around it. An entry has no id; its position in the array is what ties a card to its data.
 */
import { StyleSheet, View } from 'react-native';

import { triggerEvent } from '@/core/analytics';
import type { RoleEntry } from '@/core/api/role';
import { NEWNPC_CLICK, OTHERINFO_CLICK } from '@/core/event-names';
import { ENTRY_FIELDS, MOST, type EntryKey } from '@/core/role-definition';
import { countCodePoints } from '@/core/text/code-points';
import { useLocalize } from '@/i18n/use-localize';
import { Icon441 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { IconButton } from '@/ui/button';
import { CountedField } from '@/ui/form/counted-field';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';
import { useBusy } from '@/ui/use-busy';

import { FieldLabelComp } from './field-label';
import { useForm, useFormStore } from './form-store';
import { Section } from './section';
import { LabelledText, TEXT_AREA } from './text-area-card';

/**
 * The spread hands `startsOpen` and `onExpand` to `Section` unchanged. The form page opens the
 * section from the start when it shows an existing character or a draft.
 */
export function AdvancedSettings(section: { startsOpen: boolean; onExpand: () => void }) {
  const localize = useLocalize();
  return (
    <Section title={localize('ugc.advanced_settings.label')} step={5} {...section}>
      <FieldLabelComp
        label={localize('ugc.advanced_settings.npc_label2')}
        tips={{
          title: localize('ugc.advanced_settings.npc_popup_title'),
          text: localize('ugc.advanced_settings.npc_popup_content'),
        }}
      />
      <Entries list="npc" title="NPC" event={NEWNPC_CLICK} />
      <FieldLabelComp label={localize('ugc.advanced_settings.other_info_label')} />
      <Entries
        list="other_info"
        title={localize('ugc.advanced_settings.info_label')}
        event={OTHERINFO_CLICK}
      />
      <LabelledText
        unikey="user_persona_content"
        placeholder={localize('ugc.advanced_settings.user_persona_placeholder')}
        tips={{
          title: localize('ugc.advanced_settings.user_persona_popup_title'),
          text: localize('ugc.advanced_settings.user_persona_popup_content'),
        }}
      />
      <LabelledText
        unikey="speaking_style"
        placeholder={localize('ugc.advanced_settings.speaking_style_placeholder')}
      />
      <LabelledText
        unikey="life_experience"
        placeholder={localize('ugc.advanced_settings.life_experience_placeholder')}
      />
    </Section>
  );
}

/** The cards of one list, and the button that adds one. */
function Entries({ list, title, event }: { list: EntryKey; title: string; event: string }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const form = useFormStore();
  // A number compares equal from one keystroke to the next. Selecting the array itself would
  // redraw the whole list at each letter, because every write builds a new array.
  const count = useForm(({ role }) => role[list].length);
  // `>=` rather than `===`, because a loaded list is not cut to the limit when the store opens it.
  const isFull = count >= MOST.entries;
  const [, run] = useBusy();
  // Reads the list from the store at the moment of the call, not from the last render, so two
  // changes in a row build on each other. The computed key replaces only this list and leaves the
  // rest of the role as it is.
  const change = (next: (entries: RoleEntry[]) => RoleEntry[]) =>
    form.change({ [list]: next(form.get().role[list]) });
  const add = () => {
    void triggerEvent(event);
    // The cut holds the limit even if a press arrives before the button has been redrawn as
    // disabled: with the list already full, the blank entry is the one that falls off the end.
    change((entries) => [...entries, { name: '', content: '' }].slice(0, MOST.entries));
  };
  // Cards are keyed by position. When the second of three entries is removed, the first two cards
  // stay, the former third text moves up into card 2, and the numbers in the titles close up by
  // themselves.
  return (
    <>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.card, theme.borderColor.borderColor13]}>
          <View style={styles.head}>
            <Font style={[theme.font.font14, theme.fontWeight.semibold]}>{`${title} ${index + 1}`}</Font>
            <IconButton
              label={localize('common.spoken.removeNamed', { name: `${title} ${index + 1}` })}
              onPress={() => run(() => change((entries) => entries.filter((_entry, at) => at !== index)))}
            >
              <Icon441 width={16} height={16} color={theme.colors.muted} />
            </IconButton>
          </View>
          <EntryText list={list} index={index} part="name" />
          <EntryText list={list} index={index} part="content" />
        </View>
      ))}
      <Press
        disabled={isFull}
        onPress={add}
        style={[styles.add, theme.borderColor.borderColor2, isFull && styles.off]}
      >
        <Font style={[theme.font.font14, theme.fontWeight.semibold, theme.fontColor.color1]}>
          {`+ ${localize(`ugc.advanced_settings.${list}_btn`)} (${count}/${MOST.entries})`}
        </Font>
      </Press>
    </>
  );
}

/**
 * Looked up by list and then by part, so a list added to `EntryKey` needs its own row here. `as
 * const` keeps the values as literal keys instead of plain strings.
 */
const PLACEHOLDERS = {
  npc: { name: 'ugc.advanced_settings.npc_label3', content: 'ugc.advanced_settings.npc_label4' },
  other_info: {
    name: 'ugc.advanced_settings.other_info_label2',
    content: 'ugc.advanced_settings.other_info_label3',
  },
} as const;

function EntryText({ list, index, part }: { list: EntryKey; index: number; part: keyof RoleEntry }) {
  const localize = useLocalize();
  const form = useFormStore();
  // The store calls its listeners before React has removed anything. After the first of two
  // entries is deleted, the field at index 1 is still asked for its value once more, and the
  // fallback gives it an empty text instead of an error.
  const value = useForm(({ role }) => role[list][index]?.[part] ?? '');
  const { longest, label } = ENTRY_FIELDS[list][part];
  // Copies only the entry at `index`; the others keep their identity. If that entry is gone by
  // now, `map` matches nothing and the texts stay as they were.
  const write = (text: string) => {
    const entries = form.get().role[list];
    form.change({ [list]: entries.map((entry, at) => (at === index ? { ...entry, [part]: text } : entry)) });
  };
  return (
    <View style={styles.text}>
      <CountedField
        multiline={part === 'content'}
        accessibilityLabel={localize(label)}
        placeholder={localize(PLACEHOLDERS[list][part])}
        value={value}
        onChangeText={write}
        longest={longest}
        lengthOf={countCodePoints}
        style={part === 'content' && TEXT_AREA}
      />
    </View>
  );
}

/**
 * The right margin of -12 in `head` cancels the card's padding of 12, so the remove button reaches
 * the edge of the card.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 12, borderWidth: 1, borderRadius: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginRight: -12 },
  text: { marginBottom: 10 },
  add: { minHeight: 44, borderWidth: 1, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.5 },
});
