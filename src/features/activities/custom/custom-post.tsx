/*
 * Draws one block of an activity page in which the user picks a radio choice, types a link and
 * sends both in. The press handler checks the picture requirement, has the record built from the
 * page's shared data and this block's reward, and turns the reply into a toast where there is one.
 * Choice and link are local state and are reset only after code 0, so a refused entry can be sent
 * again as typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { currentUserId } from '@/actions/user';
import type { PostBlock } from '@/core/api/activity-records';
import { submitApi } from '@/core/api/submissions';
import { showToast } from '@/core/toast';
import { useTheme } from '@/theme/theme-provider';
import { Button } from '@/ui/button';
import { Field } from '@/ui/form/field';
import { Radio } from '@/ui/form/radio';

import { Card, Heading, HistoryLink } from './block-parts';
import { buildSubmission, submissionResult, type OpenActivity } from './submitting';

interface CustomPostProps {
  block: PostBlock;
  page: OpenActivity;
  /** Brings field and button out from under the keyboard. */
  scrollToEnd: () => void;
}

export function CustomPost({ block, page, scrollToEnd }: CustomPostProps) {
  const { theme, isDarkTheme } = useTheme();
  const { language, imageMap } = page;
  const [chosen, setChosen] = useState(0);
  const [link, setLink] = useState('');
  const choices = block.radio?.[language];
  // Stands below the hooks, since React needs the same hooks to run on each render. Without
  // choices for the page's language the whole block is left out, link field included.
  if (!choices?.length) return null;

  const submitPost = async () => {
    // The map covers the whole page, so a picture uploaded in another block meets this requirement
    // too.
    if (block.isRequiredImage && !Object.keys(imageMap).length)
      return showToast({ type: 'info', text1: block.toast?.imgToast?.[language] });
    const entry = { link, views: choices[chosen] ?? '' };
    // One index ties choice to reward: with chosen = 1, choices[1] goes out with block.reward[1],
    // so both lists must keep the same order.
    const reply = await submitApi(buildSubmission(currentUserId(), page, block.reward?.[chosen], entry));
    const toast = submissionResult(reply, 'post', block.toast?.success?.[language]);
    if (toast) showToast(toast);
    if (reply.code !== 0) return;
    // Another link may have been typed meanwhile.
    setLink((now) => (now === link ? '' : now));
    setChosen(0);
  };

  return (
    <Card>
      <Heading text={block.label1?.[language]} />
      <View style={styles.choices}>
        {choices.map((label, index) => (
          <Radio
            key={index}
            label={label}
            checked={index === chosen}
            activeColor={theme.colors.brand}
            inActiveColor={theme.colors.muted}
            onChecked={() => setChosen(index)}
          />
        ))}
      </View>
      <Heading text={block.label2?.[language]} />
      <Field
        accessibilityLabel={block.label2?.[language]}
        value={link}
        onChangeText={setLink}
        onFocus={scrollToEnd}
        inputMode="url"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardAppearance={isDarkTheme ? 'dark' : 'light'}
      />
      <Button title={block.btn?.[language] ?? ''} disabled={!link.trim()} onPress={submitPost} />
      <HistoryLink html={block.label3?.[language]} taskType={page.id} />
    </Card>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, paddingBottom: 6 },
});
