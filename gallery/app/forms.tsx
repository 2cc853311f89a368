/*
 * Shows a counted text field, a picker and a comment bar working on made-up data. Short sleeps
 * stand for a service, so that the waiting states can be seen. The page keeps the sent comments,
 * while each Choice keeps its own selection.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { countCodePoints } from '@/core/text/code-points';
import { sleep } from '@/core/timing';
import { sayFailed } from '@/core/toast';
import { Button } from '@/ui/button';
import { CommentBar, type CommentBarHandle } from '@/ui/form/comment-bar';
import { CountedField } from '@/ui/form/counted-field';
import { PickerSheet } from '@/ui/popups/picker-sheet';
import { Font } from '@/ui/text/font';

import { Page, Piece } from '../page';

const SIZE = 20;
/**
 * Five first names with six last names make 30, enough for a second page in the picker.
 */
const NAMES = ['Mira', 'Jun', 'Odile', 'Caspian', 'Noor'].flatMap((first) =>
  ['Vale', 'Arden', 'Sato', 'Quill', 'Moreau', 'Lind'].map((last) => `${first} ${last}`),
);

/**
 * Pages count from 1. Without a search, page 1 gives 20 names and page 2 the other 10, with
 * `ended` true as 40 is at least 30. A search for "mira" finds 6 and ends on page 1.
 */
async function loadNames(page: number, search: string) {
  await sleep(300);
  const found = NAMES.filter((name) => name.toLowerCase().includes(search.toLowerCase()));
  return { items: found.slice((page - 1) * SIZE, page * SIZE), ended: page * SIZE >= found.length };
}

export default function Forms() {
  // Six code points but seven UTF-16 units, so the counter shows which of the two it goes by.
  const [name, setName] = useState('Mira 🌙');
  const [comments, setComments] = useState<string[]>([]);
  const bar = useRef<CommentBarHandle<string>>(null);
  // The result tells the bar whether the text was taken. Any text containing "fail" gives a toast
  // and false, and is not added to the list.
  const send = async (text: string, to?: string) => {
    await sleep(700);
    const fails = text.includes('fail');
    if (fails) sayFailed();
    else setComments([...comments, to ? `@${to} ${text}` : text]);
    return !fails;
  };
  return (
    <View style={styles.fill}>
      <Page title="Pickers and comments">
        <Piece name="CountedField, in code points">
          <CountedField longest={10} lengthOf={countCodePoints} value={name} onChangeText={setName} />
        </Piece>
        <Piece name="PickerSheet">
          <Choice title="Choose one" max={1} />
          <Choice title="Choose up to three" max={3} />
        </Piece>
        <Piece name='CommentBar: a text with "fail" comes back'>
          <Button kind="quiet" title="Reply to Mira" onPress={() => bar.current?.write('Mira')} />
          {comments.map((comment, index) => (
            <Font key={index}>{comment}</Font>
          ))}
        </Piece>
      </Page>
      <CommentBar
        ref={bar}
        placeholder={(to) => (to ? `Reply @${to}` : 'Say something')}
        badge={<Font>Free</Font>}
        onSend={send}
      />
    </View>
  );
}

/**
 * A picker with the button that opens it. It starts with the first `max` names, so with three
 * chosen the limit is already reached. The selection changes only on confirming; cancelling closes
 * the sheet and leaves it as it was.
 */
function Choice({ title, max }: { title: string; max: number }) {
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<readonly string[]>(NAMES.slice(0, max));
  return (
    <>
      <Button kind="quiet" title={title} onPress={() => setOpen(true)} />
      <Font>{chosen.join(', ')}</Font>
      <PickerSheet<string>
        visible={isOpen}
        title={title}
        subtitle={(count) => `${count}/${max}`}
        searchPlaceholder="Search"
        load={loadNames}
        idOf={(name) => name}
        rowOf={(name) => ({ name, text: 'Keeps a lighthouse, and every letter ever sent to it' })}
        chosen={chosen}
        max={max}
        onConfirm={(names) => {
          setChosen(names);
          setOpen(false);
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
