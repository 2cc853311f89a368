import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { Icon71, Icon72 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';

import { Button } from '../button';
import { SearchField } from '../form/search-field';
import { EmptyState } from '../lists/empty-state';
import { PagedList } from '../lists/paged-list';
import { usePagedList, type Page } from '../lists/use-paged-list';
import { Face } from '../pictures/face';
import { Press } from '../press';
import { Font } from '../text/font';
import { CloseMark } from './close-mark';
import { Sheet } from './sheet';

interface Row {
  avatar?: string;
  name: string;
  /** Below the name. */
  text?: string;
  /** At the end of the row. */
  note?: string;
}

interface PickerProps<Item> {
  title: string;
  /** Gets the number of marked rows, for "3/5". */
  subtitle?: (count: number) => string;
  /** With it the sheet has a search field. */
  searchPlaceholder?: string;
  /** One page for the text that was last submitted. Undefined stands for a failed call. */
  load: (page: number, search: string) => Promise<Page<Item> | undefined>;
  idOf: (item: Item) => string | number;
  rowOf: (item: Item) => Row;
  /** Marked from the start; it may also arrive with the pages. */
  chosen: readonly Item[];
  /** With 1 a tap moves the mark. With more, taps beyond it do nothing. */
  max?: number;
  emptyText?: string;
  /** Above the button. */
  footer?: ReactNode;
  confirmTitle?: string;
  /** For a caller that keeps the marks beyond a cancel. */
  onMark?: (items: readonly Item[]) => void;
  /** While the promise that it returns is pending, the button takes no further press. */
  onConfirm: (items: readonly Item[]) => unknown;
  onCancel: () => void;
}

/**
 * Chooses characters or personas from a paged list. Every opening starts afresh, from `chosen`. The caller closes
 * it, in `onConfirm` as well as in `onCancel`.
 */
export function PickerSheet<Item>({ visible, ...props }: PickerProps<Item> & { visible: boolean }) {
  return (
    <Sheet visible={visible} onClose={props.onCancel} height="80%">
      <Picker {...props} />
    </Sheet>
  );
}

function Picker<Item>({ load, idOf, rowOf, max = Infinity, ...props }: PickerProps<Item>) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const list = usePagedList({ of: search, idOf, load: (page) => load(page, search) });
  // Kept apart from the rows: a marked one stays marked while a search hides it.
  const [changed, setChanged] = useState<{ marked: readonly Item[]; known: readonly Item[] }>();
  const isNew = (item: Item) => !changed?.known.some((one) => idOf(one) === idOf(item));
  // Chosen rows that arrive with a later page join those marked by hand.
  const marked = changed ? [...changed.marked, ...(max > 1 ? props.chosen.filter(isNew) : [])] : props.chosen;
  const isFull = max > 1 && marked.length >= max;

  const renderItem = ({ item }: { item: Item }) => {
    const others = marked.filter((one) => idOf(one) !== idOf(item));
    const isMarked = others.length < marked.length;
    const next = max === 1 ? [item] : isMarked ? others : [...others, item];
    return (
      <PickerRow
        {...rowOf(item)}
        role={max === 1 ? 'radio' : 'checkbox'}
        isMarked={isMarked}
        disabled={isFull && !isMarked}
        onPress={() => {
          setChanged({ marked: next, known: [...props.chosen, ...next] });
          props.onMark?.(next);
        }}
      />
    );
  };

  return (
    <>
      <View style={styles.head}>
        <Font
          accessibilityRole="header"
          style={[theme.font.font16, theme.fontWeight.semibold, styles.centred]}
        >
          {props.title}
        </Font>
        {props.subtitle && (
          <Font style={[theme.fontColor.color6, styles.centred]}>{props.subtitle(marked.length)}</Font>
        )}
        <CloseMark onPress={props.onCancel} />
      </View>
      {!!props.searchPlaceholder && (
        <View style={styles.search}>
          <SearchField
            autoFocus={false}
            placeholder={props.searchPlaceholder}
            text={typed}
            onChangeText={(text) => {
              setTyped(text);
              if (!text) setSearch('');
            }}
            onSubmitEditing={() => setSearch(typed)}
          />
        </View>
      )}
      <View style={styles.fill}>
        <PagedList list={list} renderItem={renderItem} empty={<EmptyState text={props.emptyText} />} />
      </View>
      <View style={styles.foot}>
        {props.footer}
        <Button
          title={props.confirmTitle ?? localize('dialog.mentionPopup.button')}
          onPress={() => props.onConfirm(marked)}
        />
      </View>
    </>
  );
}

interface PickerRowProps extends Row {
  role: 'radio' | 'checkbox';
  isMarked: boolean;
  disabled: boolean;
  onPress: () => void;
}

function PickerRow({ avatar, name, text, note, role, isMarked, disabled, onPress }: PickerRowProps) {
  const { theme } = useTheme();
  const { brand, field, faint } = theme.colors;
  return (
    <Press
      accessibilityRole={role}
      aria-checked={isMarked}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.row,
        { backgroundColor: field, borderColor: isMarked ? brand : 'transparent' },
        disabled && styles.disabled,
      ]}
    >
      <Face address={avatar} size={40} />
      <View style={styles.fill}>
        <Font numberOfLines={1} style={[theme.font.font14, theme.fontWeight.semibold]}>
          {name}
        </Font>
        {!!text && (
          <Font numberOfLines={2} style={theme.fontColor.color6}>
            {text}
          </Font>
        )}
      </View>
      {!!note && <Font style={theme.fontColor.color6}>{note}</Font>}
      {isMarked ? <Icon71 color={brand} /> : <Icon72 color={faint} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { paddingTop: 18, paddingBottom: 12, paddingHorizontal: 52, gap: 4 },
  centred: { textAlign: 'center' },
  search: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
  },
  disabled: { opacity: 0.45 },
  foot: { padding: 16, paddingTop: 12, gap: 14 },
});
