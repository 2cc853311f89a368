/*
 * Lets the user search for characters, mark some and connect them all in one request.
 * useCandidates owns the search words, the paged list and the marks; the screen draws them and
 * sends the marked ids on confirmation. After a success it emits 'connection-refresh', to which
 * the connections screen listens, and then moves on to the new post or back. On the first visit a
 * header explains connections and offers a switch that marks the loaded rows together.
 */
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { currentUserId } from '@/actions/user';
import { connectRolesApi, searchRolesInPostApi } from '@/core/api/post';
import type { ConnectionRole } from '@/core/api/role-records';
import { appEvents } from '@/core/app-events';
import { goBack, replacePage, useLeaveIfOpen } from '@/core/navigation';
import { sayFailed } from '@/core/toast';
import { useLocalize, useTitleCase } from '@/i18n/use-localize';
import { Icon315, Icon316 } from '@/icons/icon-set';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { SearchField } from '@/ui/form/search-field';
import { EmptyState } from '@/ui/lists/empty-state';
import { PagedList } from '@/ui/lists/paged-list';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { countedPage } from '@/ui/lists/counted-page';
import { ConnectionRow } from './connection-row';

/**
 * Used for the request and again for counting the pages; the two have to agree.
 */
const PAGE_SIZE = 10;

interface InviteProps {
  /** Explains what a connection is, and offers to take everybody. */
  isFirstTime: boolean;
  /** The user is on the way to a new post. */
  delta: boolean;
}

export function InviteConnectionsScreen({ isFirstTime, delta }: InviteProps) {
  const localize = useLocalize();
  const titleCase = useTitleCase();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  const { list, text, setText, refresh, isAll, onselectAll } = useCandidates();

  // Collects the marked rows among those loaded so far, and sends nothing if there are none. On a
  // failure the screen and its marks stay, so the user can confirm again. The event goes out
  // before leaving, so that a list of connections below is already told. The move itself goes
  // through leaveIfOpen, because the user may have left during the request.
  const onConfirm = async () => {
    const roleIds = list.items.filter((row) => row.checked).map((row) => row.id);
    if (!roleIds.length) return;
    const { code } = await connectRolesApi({ userId: currentUserId(), roleIds });
    if (code !== 0) return sayFailed();
    appEvents.emit('connection-refresh');
    leaveIfOpen(() => (delta ? replacePage('/create-post') : goBack()));
  };

  // The button's margin already holds the bottom inset, and the negative offset takes that inset
  // out of the keyboard's padding so it is not counted twice. With an inset of 34 the margin is 50
  // and the padding is 34 less than the keyboard would ask for. The Pressable around the header is
  // there for dismissing the keyboard and is kept from screen readers.
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.page}>
      <Navigation title={isFirstTime ? ' ' : localize('connection.invite.label')} shadow bottomLine={false} />
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.head}>
        {isFirstTime && <FirstTimeHeader isAll={isAll} onselectAll={onselectAll} />}
      </Pressable>
      <View style={styles.search}>
        <SearchField
          placeholder={localize('connection.searchPlaceholder.label')}
          text={text}
          onChangeText={setText}
          onSubmitEditing={refresh}
        />
      </View>
      <PagedList
        list={list}
        empty={
          <EmptyState picture={<Illustration name="search" />} text={localize('searchResult.empty.label')} />
        }
        renderItem={({ item }) => (
          <ConnectionRow
            item={item}
            accessibilityRole="checkbox"
            aria-checked={!!item.checked}
            mark={<Tick isOn={!!item.checked} />}
            onPress={() => list.change(item.id, { checked: !item.checked })}
          />
        )}
      />
      <Button
        title={localize('connection.button.confirm')}
        onPress={onConfirm}
        style={[styles.confirm, { marginBottom: bottom + 16 }]}
        textStyle={titleCase}
      />
    </KeyboardAvoidingView>
  );
}

/** The marks live in the rows: a new search starts without any. */
function useCandidates() {
  // What stands in the field, which changes with every key; nothing is searched until `refresh`
  // takes it over.
  const [text, setText] = useState('');
  const [isAll, setAll] = useState(false);
  // Further pages belong to the words that were searched for, whatever was typed since.
  const [searchContent, setSearchContent] = useState('');

  // `checked` is added on the device. A row fresh from the server has it undefined, which is why
  // the screen turns it into a boolean before use.
  const list = usePagedList<ConnectionRole & { checked?: boolean }>({
    idOf: (row) => row.id,
    of: searchContent,
    async load(page) {
      // Page 1 starts a new set of rows without marks, so the switch for all has to go off with
      // them.
      if (page === 1) setAll(false);
      const { code, data } = await searchRolesInPostApi({
        userId: currentUserId(),
        page,
        pageSize: PAGE_SIZE,
        searchContent,
      });
      // As on the connections screen, undefined stands for a failed request and differs from a
      // page without matches.
      return code === 0 ? countedPage({ page, pageSize: PAGE_SIZE }, data?.items, data?.total) : undefined;
    },
  });

  // Setting the same words again would change no state and so load nothing, hence the explicit
  // reload. Going from '' to 'ann' sets searchContent, which the list is keyed by; submitting
  // 'ann' a second time reloads.
  const refresh = () => (text === searchContent ? void list.reload() : setSearchContent(text));
  // Gives the loaded rows one common value instead of flipping them one by one. With the switch
  // off and one of three rows marked, all three end up marked. The rows and the switch both take
  // their new value from the `isAll` of this render, so they agree.
  const onselectAll = () => {
    for (const { id } of list.items) list.change(id, { checked: !isAll });
    setAll(!isAll);
  };
  return { list, text, setText, refresh, isAll, onselectAll };
}

/**
 * Keeps no state of its own: the switch shows `isAll` and hands the tap to useCandidates, which
 * holds the marks.
 */
function FirstTimeHeader({ isAll, onselectAll }: { isAll: boolean; onselectAll: () => void }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  return (
    <>
      <Font accessibilityRole="header" style={[theme.font.font20, theme.fontWeight.semibold]}>
        {localize('connection.pageTitle.label2')}
      </Font>
      <Font style={[theme.font.font14, theme.fontColor.color6, styles.explanation]}>
        {localize('connection.pageTitle.label3')}
      </Font>
      <Press accessibilityRole="checkbox" aria-checked={isAll} onPress={onselectAll} style={styles.all}>
        <Font style={[theme.font.font14, theme.fontWeight.semibold]}>
          {localize('connection.selectAll.label')}
        </Font>
        <Tick isOn={isAll} />
      </Press>
    </>
  );
}

/**
 * Just a picture without a press handler: the row or the switch around it takes the tap and tells
 * its state to screen readers. Its 22 fills the slot that ConnectionRow keeps for a mark.
 */
function Tick({ isOn }: { isOn: boolean }) {
  const { colors } = useTheme().theme;
  const Icon = isOn ? Icon315 : Icon316;
  return <Icon width={22} height={22} color={isOn ? colors.brand : colors.muted} />;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { paddingTop: 16, paddingHorizontal: 20, cursor: 'auto' },
  explanation: { marginTop: 6, lineHeight: 21 },
  all: { minHeight: 44, alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 8 },
  search: { flexDirection: 'row', paddingHorizontal: 20, paddingBottom: 8 },
  confirm: { marginTop: 12, marginHorizontal: 20 },
});
