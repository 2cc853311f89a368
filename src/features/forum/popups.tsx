/*
 * Holds the forum's popups, which are drawn on a shared Dialog and take their words from the
 * translations. The two questions go through one component that adds a cancel button, while the
 * notices have a single button. Costs come from useForumPrices and are put into the translated
 * sentences, so no price is written here. Whether a popup is visible is up to its caller, and none
 * of them closes itself.
 */
import { StyleSheet, View } from 'react-native';

import { useLocalize } from '@/i18n/use-localize';
import { useTheme } from '@/theme/theme-provider';
import { Dialog, DialogText } from '@/ui/popups/dialog';
import { Font } from '@/ui/text/font';

import { PROMISED } from './constants';
import { useForumPrices } from './prices';

/**
 * The handler has to make visible false itself if the popup is to go. Its unknown result lets a
 * caller pass one that returns a promise.
 */
interface NoticeProps {
  visible: boolean;
  onConfirm: () => unknown;
}

/**
 * Cancelling is required here because a question can be left in two ways, by its button or by
 * going back, and both call onCancel.
 */
interface QuestionProps extends NoticeProps {
  onCancel: () => void;
}

/**
 * The button words come from the delete popup's texts for both questions, so changing those
 * translations also changes the popup for creating a post. The rest of the props, visible, title
 * and children, go straight to Dialog.
 */
function Question({ onCancel, onConfirm, ...dialog }: QuestionProps & { title: string; children: string }) {
  const localize = useLocalize();
  return (
    <Dialog
      {...dialog}
      onBack={onCancel}
      buttons={[
        { title: localize('forum.deletePopup.cancel'), kind: 'quiet', onPress: onCancel },
        { title: localize('forum.deletePopup.confirm'), onPress: onConfirm },
      ]}
    />
  );
}

export function ForumDeletePopup(props: QuestionProps) {
  const localize = useLocalize();
  return (
    <Question {...props} title={localize('forum.deletePopup.title')}>
      {localize('forum.deletePopup.content')}
    </Question>
  );
}

/** Asks before the one free post is used up. */
export function CreateForumPostPopup(props: QuestionProps) {
  const localize = useLocalize();
  const prices = useForumPrices();
  return (
    <Question {...props} title={localize('forum.createForumPostPopup.title')}>
      {localize('forum.createForumPostPopup.content', { cost: prices.post })}
    </Question>
  );
}

/**
 * No onBack is given to Dialog here, unlike in the questions and the guide, so the button is the
 * one way out that this component wires up.
 */
export function AfterCreateForumPopup({ visible, onConfirm }: NoticeProps) {
  const localize = useLocalize();
  const prices = useForumPrices();
  return (
    <Dialog
      visible={visible}
      title={localize('forum.afterCreateForumPopup.title')}
      buttons={[{ title: localize('forum.afterCreateForumPopup.confirm'), onPress: onConfirm }]}
    >
      <DialogText>{localize('forum.afterCreateForumPopup.font1', PROMISED)}</DialogText>
      <DialogText>{localize('forum.afterCreateForumPopup.font2', { num: 1 })}</DialogText>
      <DialogText>{localize('forum.afterCreateForumPopup.font3', { cost: prices.forum })}</DialogText>
    </Dialog>
  );
}

export function RefreshForumNotesPopup({ visible, onConfirm }: NoticeProps) {
  const localize = useLocalize();
  const prices = useForumPrices();
  return (
    <Dialog
      visible={visible}
      title={localize('forum.reloadNotesPopup.label')}
      buttons={[{ title: localize('forum.reloadNotesPopup.confirm'), onPress: onConfirm }]}
    >
      <DialogText>{localize('forum.reloadNotesPopup.font1', PROMISED)}</DialogText>
      <DialogText>{localize('forum.reloadNotesPopup.font2', { cost: prices.refresh })}</DialogText>
    </Dialog>
  );
}

/** The guide: what can be done in a forum, and at what price. */
export function IntroForumPopup({ visible, onConfirm }: NoticeProps) {
  const { theme } = useTheme();
  const localize = useLocalize();
  const prices = useForumPrices();
  // Each name is part of two translation keys, label and font1, so renaming one means renaming
  // both texts. The const assertion keeps the names as literal types, which lets the built keys be
  // checked. The first paragraph is passed a cost of 0.
  const paragraphs = [
    ['ForumThemeSelection', 0],
    ['CreateAForum', prices.forum],
    ['PostYourOwnThread', prices.post],
    ['RefreshPosts', prices.refresh],
    ['LoadMoreComments', prices.moreComments],
    ['Comment', prices.comment],
  ] as const;
  // The guide asks nothing, so going back counts as pressing its button.
  return (
    <Dialog
      visible={visible}
      onBack={onConfirm}
      title={localize('forum.forumGuidePopup.title')}
      buttons={[{ title: localize('forum.forumGuidePopup.button'), onPress: onConfirm }]}
    >
      <View style={styles.guide}>
        {paragraphs.map(([name, cost]) => (
          <Font key={name} style={[styles.paragraph, theme.fontColor.color6]}>
            <Font style={[styles.paragraph, theme.fontWeight.semibold]}>
              {localize(`forum.forumGuidePopup.${name}.label`)}
            </Font>{' '}
            {localize(`forum.forumGuidePopup.${name}.font1`, { cost })}
          </Font>
        ))}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ guide: { gap: 10 }, paragraph: { fontSize: 13, lineHeight: 19 } });
