/*
 * Lists the user's personas and lets them be added, edited, deleted or, when opened from a chat,
 * chosen for the conversation. usePersonaList owns the rows, the mark and the reload, and this
 * screen adds the row menu and the actions. Pressing a card only moves the local mark; the submit
 * button sends the choice to the service. A save reloads the list through the 'persona-refresh'
 * event, while a delete emits no such event and is followed by refresh here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { PERSONA_ADD, PERSONA_CHANGE } from '@/core/event-names';
import { goBack, openPage, useLeaveIfOpen } from '@/core/navigation';
import type { RouteParams } from '@/core/routes';
import { useLocalize } from '@/i18n/use-localize';
import { Icon56, Icon68, Icon87 } from '@/icons/icon-set';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { EmptyState } from '@/ui/lists/empty-state';
import { LoadFailed } from '@/ui/lists/load-failed';
import { PullDown } from '@/ui/lists/pull-down';
import { useRowMenu } from '@/ui/lists/use-row-menu';
import { ScrollLoading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { Illustration } from '@/ui/pictures/illustration';
import { AnchoredMenu, type MenuItem } from '@/ui/popups/anchored';

import { PersonaCard } from './persona-card';
import { deletePersona, isInOpenChat, selectPersona, type PersonaRow } from './personas';
import { usePersonaList } from './use-persona-list';

/**
 * Passes no personaId, which is what makes the form create a persona instead of editing one.
 */
function toCreate() {
  void triggerEvent(PERSONA_ADD);
  openPage('/create-persona');
}

export function PersonaListScreen(params: RouteParams<'/persona'>) {
  const { colors } = useTheme().theme;
  const localize = useLocalize();
  const leaveIfOpen = useLeaveIfOpen();
  const { bottom } = useSafeAreaInsets();
  const { list, chosen, choose, refreshing, refresh } = usePersonaList(params);
  // Not simply the chosen one: a reload moves the choice, and an open "Delete" would hit another persona.
  const { chosen: menuFor, openMenu, menu } = useRowMenu<PersonaRow>();
  // Decides whether cards act as radios and the submit button is shown. Without it the cards take
  // no press, but their menus still work.
  const isForChat = params.source === 'chat';

  // Goes no further during a reload, which is about to move the mark, or when no row is marked. If
  // the service refuses, selectPersona has already told the user and gives false, so the screen
  // stays open for another try.
  const onPersonaSubmit = async () => {
    void triggerEvent(PERSONA_CHANGE);
    if (!refreshing && chosen && (await selectPersona(chosen, params.convId))) leaveIfOpen(goBack);
  };

  const menuOf = (persona: PersonaRow): MenuItem[] => {
    const remove: MenuItem = {
      label: localize('persona.deleteButton.label'),
      icon: <Icon56 width={18} height={18} color={colors.bad} />,
      danger: true,
      // deletePersona reports a refusal itself and still resolves, so the list is reloaded after
      // that as well.
      onPress: () => deletePersona(persona, params.convId).then(refresh),
    };
    const edit: MenuItem = {
      label: localize('persona.editButton.label'),
      icon: <Icon68 width={18} height={18} color={colors.text} />,
      // 'Y' makes the form emit 'refresh-persona' after saving, which is needed when the open chat
      // uses this persona. It is worked out at the press, so it follows the chat's state at that
      // moment.
      onPress: () =>
        openPage('/create-persona', {
          personaId: persona.id,
          isRefresh: isInOpenChat(persona.id) ? 'Y' : 'N',
        }),
    };
    // The default persona can be edited but not deleted.
    return persona.id === list?.defaultId ? [edit] : [remove, edit];
  };

  // Comparing persona with chosen by identity works because chosen is found in the same rows. A
  // missing list means a failed load and an empty one means no personas yet; both notices wait
  // until loading is over.
  return (
    <>
      <Navigation
        shadow
        bottomLine={false}
        title={localize('persona.pageTitle.label')}
        right={
          <IconButton label={localize('persona.createTitle.label')} onPress={toCreate} style={styles.add}>
            <Icon87 width={15} height={15} color={colors.brand} />
          </IconButton>
        }
      />
      <PullDown refreshing={refreshing} onPull={refresh}>
        {(pull) => (
          <ScrollView {...pull} contentContainerStyle={[styles.list, { paddingBottom: bottom }]}>
            <ScrollLoading isRefreshing={refreshing} />
            {list?.rows.map((persona) => (
              <PersonaCard
                key={persona.id}
                persona={persona}
                isChosen={persona === chosen}
                onPress={isForChat ? () => choose(persona.id) : undefined}
                onMenu={(event) => {
                  // Marks the card whose menu opens. The mark is kept as an id, while the menu
                  // keeps the row itself.
                  choose(persona.id);
                  openMenu(event, persona);
                }}
              />
            ))}
            {!refreshing && !list && <LoadFailed onRetry={refresh} />}
            {!refreshing && list?.rows.length === 0 && (
              <EmptyState
                picture={<Illustration name="characters" />}
                button={{ title: localize('persona.createTitle.label'), onPress: toCreate }}
              />
            )}
          </ScrollView>
        )}
      </PullDown>
      {isForChat && (
        <Button
          title={localize('persona.submitButton1.label')}
          onPress={onPersonaSubmit}
          style={[styles.done, { marginBottom: bottom + 16 }]}
        />
      )}
      <AnchoredMenu {...menu} items={menuFor ? menuOf(menuFor) : []} />
    </>
  );
}

/**
 * flexGrow stretches short content to the full height of the scroll view, which matters when a
 * notice stands there alone.
 */
const styles = StyleSheet.create({
  add: { minWidth: 50 },
  list: { flexGrow: 1, padding: 15 },
  done: { marginHorizontal: 15, marginTop: 12 },
});
