/*
 * Lets a developer open the app's dialogs, sheets, pickers, overlays and anchored menu from one
 * page. A single state value names the popup that is open, and a popup compares it with its own
 * name to decide whether it is visible. Buttons set the name, and a shared `close` clears it. The
 * menu has separate state, because it needs the point of the press rather than a name, and the
 * picked mood is remembered between openings.
 */
import { useState } from 'react';

import { showToast } from '@/core/toast';
import { sleep } from '@/core/timing';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { SquarePicker } from '@/ui/form/square-picker';
import { LoadingOverlay, SpinnerOverlay } from '@/ui/loading';
import { AnchoredMenu, pointOf, type Point } from '@/ui/popups/anchored';
import { CodePopup } from '@/ui/popups/code-popup';
import { ConfirmDialog } from '@/ui/popups/confirm-dialog';
import { CountdownDialog } from '@/ui/popups/countdown-dialog';
import { Dialog } from '@/ui/popups/dialog';
import { FocusedPopup } from '@/ui/popups/focused-popup';
import { Sheet } from '@/ui/popups/sheet';
import { Press } from '@/ui/press';
import { Font } from '@/ui/text/font';

import { Page, Piece } from '../page';

/**
 * Label and value are the same word, so the chosen value can be printed on the opener button as it
 * is.
 */
const MOODS = ['Calm', 'Cheerful', 'Curious', 'Dreamy', 'Grumpy', 'Shy', 'Stern', 'Wild'].map((label) => ({
  label,
  value: label,
}));

/**
 * Names that `open` may hold. A new popup needs its name here, an opener that sets it and an
 * element that compares against it; the type then catches a misspelt name.
 */
type Popup =
  | 'dialog'
  | 'long'
  | 'confirm'
  | 'form'
  | 'countdown'
  | 'code'
  | 'sheet'
  | 'picker'
  | 'loading'
  | 'spinner'
  | 'news';

export default function Popups() {
  const { theme } = useTheme();
  // Undefined means that nothing is open. As it holds one name, opening a popup replaces the one
  // before: two of these dialogs cannot be visible together.
  const [open, setOpen] = useState<Popup>();
  // Where the menu is anchored, taken from the press event; undefined keeps it closed. Kept apart
  // from `open` because the menu's Delete item itself sets `open` to 'dialog'.
  const [menu, setMenu] = useState<Point>();
  // Has to match a value in `MOODS` for the picker to have something to mark as selected.
  const [mood, setMood] = useState('Dreamy');
  const close = () => setOpen(undefined);
  // For the two overlays, which are given no close callback here: the timer clears `open` after
  // 3000 ms, so the page comes back without a press.
  const wait = (kind: Popup) => {
    setOpen(kind);
    setTimeout(close, 3000);
  };
  // A plain function that returns an element, not a component. Defined as a component inside
  // `Popups`, it would be a new type at each render and React would remount the buttons.
  const opener = (title: string, onPress: () => void) => (
    <Button kind="quiet" title={title} onPress={onPress} />
  );
  // The popups stay in the tree and are switched by `visible`. Two handlers differ from the plain
  // `close`: Save in the form only shows a toast, so that the toast can be seen above a dialog
  // that is still open, and `onConfirm` returns a promise that waits 1500 ms before closing, which
  // stands for a slow purchase.
  return (
    <Page title="Popups and menus">
      <Piece name="Dialog">
        {opener('A question', () => setOpen('dialog'))}
        {opener('With a field', () => setOpen('form'))}
        {opener('With long texts', () => setOpen('long'))}
      </Piece>
      <Piece name="ConfirmDialog">{opener('Costs hearts', () => setOpen('confirm'))}</Piece>
      <Piece name="CountdownDialog, CodePopup">
        {opener('With time to think', () => setOpen('countdown'))}
        {opener('Asks for a code', () => setOpen('code'))}
      </Piece>
      <Piece name="Sheet">{opener('A sheet', () => setOpen('sheet'))}</Piece>
      <Piece name="SquarePicker">{opener(`Mood: ${mood}`, () => setOpen('picker'))}</Piece>
      <Piece name="LoadingOverlay, SpinnerOverlay">
        {opener('Three seconds', () => wait('loading'))}
        {opener('Three seconds, plain', () => wait('spinner'))}
      </Piece>
      <Piece name="FocusedPopup">{opener('Two pieces of news, one by one', () => setOpen('news'))}</Piece>
      <Piece name="AnchoredMenu">
        <Press onPress={(event) => setMenu(pointOf(event))} style={{ padding: 16 }}>
          <Font style={theme.font.font14}>Press anywhere in this line</Font>
        </Press>
      </Piece>

      <AnchoredMenu
        at={menu}
        onClose={() => setMenu(undefined)}
        items={[
          { label: 'Newest first', chosen: true, onPress: () => {} },
          { label: 'Oldest first', onPress: () => {} },
          { label: 'Delete', danger: true, onPress: () => setOpen('dialog') },
        ]}
      />
      <Dialog
        visible={open === 'dialog'}
        onClose={close}
        title="Delete this memory?"
        buttons={[
          { title: 'Cancel', kind: 'quiet', onPress: close },
          { title: 'Delete', onPress: close },
        ]}
      >
        Mira will no longer know that you are afraid of geese.
      </Dialog>
      <Dialog
        visible={open === 'form'}
        onClose={close}
        title="A new name"
        buttons={[
          { title: 'Save', onPress: () => showToast({ type: 'success', text1: 'Saved, above the popup' }) },
        ]}
      >
        <Field placeholder="Name" />
      </Dialog>
      <Dialog
        visible={open === 'long'}
        onClose={close}
        onCloseMark={close}
        title="Leave this page without saving the memory?"
        buttons={[
          { title: 'Stay', kind: 'quiet', onPress: close },
          { title: 'Leave, and throw away everything that I have written', onPress: close },
        ]}
      />
      <ConfirmDialog
        visible={open === 'confirm'}
        onClose={close}
        title="Unlock the post"
        button="Unlock"
        price={{ cost: 16, isDiscounted: true }}
        dontShowAgain={{ label: 'Don’t show again', storageKey: 'gallery_confirm' }}
        onConfirm={() => sleep(1500).then(close)}
      >
        Are you sure you want to unlock this post?
      </ConfirmDialog>
      <CountdownDialog
        visible={open === 'countdown'}
        title="Forget everything?"
        cancel={{ title: 'Cancel', onPress: close }}
        confirm={{ title: 'Forget', onPress: close }}
      >
        This cannot be undone.
      </CountdownDialog>
      <CodePopup
        visible={open === 'code'}
        onAction={close}
        title="Gift code"
        lines={['Each code can be used <b>once</b>.']}
        button="Redeem"
        redeem={async () => {}}
      />
      <Sheet visible={open === 'sheet'} onClose={close} height="45%" handle>
        <Font style={[theme.font.font16, { padding: 20 }]}>Pull the handle down, or press above.</Font>
      </Sheet>
      <SquarePicker
        visible={open === 'picker'}
        items={MOODS}
        selectedValue={[mood]}
        title="Mood"
        tip="The character begins the conversation in it."
        onCancel={close}
        onConfirm={(value) => {
          // Confirming without a value keeps the old mood, and the picker closes either way. After
          // 'Shy' is confirmed, the opener reads "Mood: Shy" and the next opening starts from it.
          if (value) setMood(value);
          close();
        }}
      />
      <LoadingOverlay visible={open === 'loading'} />
      <SpinnerOverlay visible={open === 'spinner'} />
      <News due={open === 'news'} title="The first" />
      <News due={open === 'news'} title="The second" />
    </Page>
  );
}

/**
 * One announcement that is due until it has been read. The page mounts two that become due at the
 * same moment, which leaves it to `FocusedPopup` to sort out which is shown. The inner dialog is
 * permanently `visible`, as the wrapper's `due` does the gating.
 */
function News({ due, title }: { due: boolean; title: string }) {
  // Local to each instance, so reading the first leaves the second due. It is not reset while the
  // page stays mounted, so a read item does not come back.
  const [read, setRead] = useState(false);
  return (
    <FocusedPopup due={due && !read}>
      <Dialog visible title={title} buttons={[{ title: 'Read', onPress: () => setRead(true) }]} />
    </FocusedPopup>
  );
}
