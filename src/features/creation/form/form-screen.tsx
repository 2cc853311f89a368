/*
 * Builds the page on which a character is created or edited. `CreateUgcPage` makes one form store
 * and shares it through context; `Form` runs the session, whose `phase` decides what is on screen.
 * During 'loading' there is only the top bar and the spinner, then the sections and the bottom bar
 * appear, and 'submitting' or 'saving' lays a layer over them. The text lives in the store and the
 * progress in the session, and the two bars read both to decide what can be pressed.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { triggerEvent } from '@/core/analytics';
import { USER_STATUS } from '@/core/codes';
import { CREATE_PREVIEW, CREATORSOP_CLICK } from '@/core/event-names';
import { openPage } from '@/core/navigation';
import { findProblem } from '@/core/role-definition';
import { useLocalize } from '@/i18n/use-localize';
import { IntroIcon } from '@/icons/creation-icons';
import { DraftLogo } from '@/icons/discovery-icons';
import { Icon333, Icon383 } from '@/icons/icon-set';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { onSystemBack } from '@/platform/system-back';
import { useAppSelector } from '@/state/hooks';
import { useTheme } from '@/theme/theme-provider';
import { Button, IconButton } from '@/ui/button';
import { Loading } from '@/ui/loading';
import { Navigation } from '@/ui/navigation-bar';
import { useScreenFocused } from '@/ui/screen-focus';
import { Font } from '@/ui/text/font';
import { useDelayedPress } from '@/ui/use-delayed-press';

import { AdvancedSettings } from './advanced-settings';
import { BasicSettings } from './basic-settings';
import { createFormStore, definitionOf, FormContext, selectIsUploading, useForm } from './form-store';
import { ConfirmDraftPopup, DraftLimitToast, RemainToast, UpdateToast } from './popups';
import { PreviewPopup } from './preview';
import { useFormSession, type FormParams, type FormSession } from './session';
import { OpeningDialogue, TemplateSection } from './story-sections';

/** Where a character is written: a new one, a draft, or a change to one's own. */
export function CreateUgcPage(params: FormParams) {
  // The function itself is passed, not its result, so React calls it once per opened page. Written
  // as a call, it would build a spare store at each render.
  const [form] = useState(createFormStore);
  return (
    <FormContext value={form}>
      <Form {...params} />
    </FormContext>
  );
}

/**
 * A component cannot read a context that it provides itself, so whatever needs the store has to
 * run from here down.
 */
function Form(params: FormParams) {
  const session = useFormSession(params);
  const { phase } = session;
  // Only `id` makes it an edit. A page opened with a `draftId` keeps the title and the button of a
  // new character.
  const isEdit = !!params.id;
  const isLoading = phase === 'loading';

  // A slip of the thumb must not cost the text. While it loads there is none to lose.
  const holdsBack = useScreenFocused() && !isLoading;
  // A handler that returns true tells the system that the press is dealt with. `onSystemBack`
  // returns its own remover, which the effect passes on as cleanup, so the hold ends when the
  // screen loses focus or closes.
  useEffect(() => (holdsBack ? onSystemBack(() => true) : undefined), [holdsBack]);

  // The sections mount only after loading, so their first render already sees the loaded role. The
  // empty layer claims each touch that lands on it, which keeps the form from being changed by
  // touch while it is being sent or saved. It must come after the bars and sections in the tree to
  // lie above them.
  return (
    <>
      <TopBar session={session} isEdit={isEdit} />
      <View style={styles.fill}>
        {!isLoading && (
          <>
            <Sections isLoaded={isEdit || !!params.draftId} />
            <BottomBar session={session} isEdit={isEdit} />
          </>
        )}
        <Loading visible={isLoading} />
      </View>
      {(phase === 'submitting' || phase === 'saving') && (
        <View onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
      )}
      <ConfirmDraftPopup session={session} />
      <PreviewPopup visible={session.popup === 'preview'} onClose={session.close} />
      <UpdateToast session={session} />
      <DraftLimitToast session={session} />
      <RemainToast session={session} />
    </>
  );
}

interface BarProps {
  session: FormSession;
  isEdit: boolean;
}

function TopBar({ session, isEdit }: BarProps) {
  const { colors } = useTheme().theme;
  const localize = useLocalize();
  // The hook stands to the left of `||` on purpose: on the right it would be skipped in some
  // renders, which React does not allow.
  const isOff = useForm(selectIsUploading) || session.phase !== 'ready';
  // The event is not awaited, so the guide opens without waiting for analytics.
  const toUgcGuide = () => {
    void triggerEvent(CREATORSOP_CLICK);
    openPage('/ugc-guide');
  };
  // The back arrow gets its handler in every phase, while the tools are switched off outside
  // 'ready' and during uploads. An existing character has no use for the drafts button, so it is
  // left out there.
  return (
    <Navigation
      title={localize(isEdit ? 'ugc.pageEditTitle.label' : 'ugc.pageCreateTitle.label')}
      bottomLine={false}
      onBack={session.onBack}
      right={
        <View style={styles.tools}>
          <IconButton label={localize('common.spoken.guide')} disabled={isOff} onPress={toUgcGuide}>
            <IntroIcon width={20} height={20} color={colors.text} />
          </IconButton>
          {!isEdit && (
            <IconButton
              label={localize('roleDrafts.pageTitle.label')}
              disabled={isOff}
              onPress={() => session.open('confirmDraft')}
            >
              <DraftLogo width={20} height={20} color={colors.text} />
            </IconButton>
          )}
        </View>
      }
    />
  );
}

function Sections({ isLoaded }: { isLoaded: boolean }) {
  const { theme } = useTheme();
  const localize = useLocalize();
  // With no user loaded the optional access gives undefined, which compares as not banned.
  const isBanned = useAppSelector((state) => state.user.user?.user_status === USER_STATUS.banned);
  // Read with `?.` when the delayed scroll runs, since the page may be gone by then.
  const column = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  // The unfolded fields have to be laid out first.
  const scrollToEndSoon = useDelayedPress(() => column.current?.scrollToEnd(), 300);
  // With 'handled', a button inside the column reacts to the first tap even while the keyboard is
  // up. A ban on the account both shows the notice and hides the visibility choice in
  // `BasicSettings`.
  return (
    <KeyboardAwareScrollView
      ref={column}
      bottomOffset={78}
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      contentContainerStyle={styles.sections}
    >
      {isBanned && (
        <View style={[styles.banned, theme.background.background18]}>
          <Icon383 width={24} height={24} color={theme.colors.brand} />
          <Font style={[theme.fontColor.color1, styles.fill]}>{localize('profile.bannedTxt')}</Font>
        </View>
      )}
      <BasicSettings isBanned={isBanned} />
      <TemplateSection unikey="public_info" step={2} />
      <TemplateSection unikey="personality" step={3} />
      <OpeningDialogue />
      <AdvancedSettings startsOpen={isLoaded} onExpand={scrollToEndSoon} />
    </KeyboardAwareScrollView>
  );
}

function BottomBar({ session, isEdit }: BarProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const isUploading = useForm(selectIsUploading);
  // `!!` has to be inside the selector. `definitionOf` builds a new object at each call, and a
  // selector may not return one; as a boolean, the result redraws the bar only when the form turns
  // valid or invalid.
  const isInvalid = useForm((state) => !!findProblem(definitionOf(state)));
  const onPreviewOpen = () => {
    session.open('preview');
    void triggerEvent(CREATE_PREVIEW);
  };
  // The padding adds 20 to the system's inset: an inset of 34 gives 54, and none gives 20. Uploads
  // disable both buttons, because the picture is not yet part of the definition. `isInvalid`
  // changes only the look of the submit button.
  return (
    <View style={[styles.bar, theme.background.background1, { paddingBottom: bottom + 20 }]}>
      <IconButton
        label={localize('common.spoken.preview')}
        disabled={isUploading}
        onPress={onPreviewOpen}
        style={[styles.preview, theme.background.background18]}
      >
        <Icon333 width={22} height={22} color={theme.colors.brand} />
      </IconButton>
      {/* Dimmed, yet it takes the press: that is how one learns what is missing. */}
      <Button
        title={localize(isEdit ? 'ugc.button3' : 'ugc.button4')}
        disabled={isUploading}
        busy={session.phase !== 'ready'}
        onPress={session.onCreate}
        style={[styles.submit, isInvalid && styles.dimmed]}
      />
    </View>
  );
}

/**
 * A radius of 27 is half of 54, which makes the preview button a circle and rounds the ends of the
 * submit button.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  tools: { flexDirection: 'row', paddingRight: 6 },
  sections: { padding: 12, gap: 12 },
  banned: { padding: 12, borderRadius: 16, flexDirection: 'row', alignItems: 'center', gap: 10 },
  bar: { paddingTop: 12, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  preview: { width: 54, height: 54, borderRadius: 27 },
  submit: { flex: 1, minHeight: 54, borderRadius: 27 },
  dimmed: { opacity: 0.5 },
});
