/*
 * Lists sample toasts and draws each one in place, using the renderer that the toast configuration
 * holds for its type. Pressing a sample sends the same request through `showToast`, so the still
 * picture can be compared with the live toast.
 */
import { View } from 'react-native';

import { showToast, type ToastRequest } from '@/core/toast';
import { Press } from '@/ui/press';
import { postToastConfig } from '@/ui/toast/toast-config';

import { Page, Piece } from '../page';
import { portrait } from '../portrait';

/**
 * Empty handlers spread into the props of toasts that can be pressed, so that their buttons have
 * something to call.
 */
const press = { toDetail: () => {}, onPress: () => {} };

/**
 * The four diary types expand into four requests, which makes 15 samples in all. Those with
 * `autoHide: false` ask to stay until dismissed.
 */
const TOASTS: ToastRequest[] = [
  { type: 'success', text1: 'Copied' },
  { type: 'error', text1: 'Network error', text2: 'Please try again in a moment.' },
  { type: 'info', text1: 'Your character is being reviewed' },
  {
    type: 'customToast',
    props: {
      title: 'ID Card is ready',
      subtitle: 'Also view in character info > share.',
      onPressText: 'OK',
      ...press,
    },
  },
  { type: 'customToast', props: { title: 'Upload failed', status: 'error', ...press } },
  { type: 'simpleInfoToast', text1: 'ID Card is being generated' },
  {
    type: 'favoriteCheckToast',
    text1: "You've favorited a conversation",
    props: { name: 'OK >>', ...press },
  },
  {
    type: 'diaryToast',
    text1: 'Mira',
    text2: 'wrote in her diary about yesterday evening.',
    autoHide: false,
    props: { avatar: portrait, ...press },
  },
  ...['normal', 'crush', 'lover', 'partner'].map((diary_type): ToastRequest => ({
    type: 'specialDiaryToast',
    autoHide: false,
    props: { diary_type, ...press },
  })),
  {
    type: 'payToast',
    text1: 'Purchase failed',
    text2: 'Please check your network or device settings.',
    autoHide: false,
  },
  { type: 'bannedToast', text1: 'This character has been banned.' },
  { type: 'chatToast', text1: 'Private role cannot create new chat.' },
];

export default function Toasts() {
  // Types repeat, as with `customToast`, so the index is the key; that holds while the list is
  // constant. `pointerEvents="none"` keeps buttons inside a sample from taking the touch, which
  // goes to the outer `Press` instead.
  return (
    <Page title="Toasts">
      {TOASTS.map((toast, index) => (
        <Piece key={index} name={toast.type}>
          <Press
            accessibilityRole="none"
            accessibilityLabel={`Show ${toast.type}`}
            onPress={() => showToast(toast)}
          >
            <View pointerEvents="none" style={{ alignItems: 'center' }}>
              {postToastConfig[toast.type](toast)}
            </View>
          </Press>
        </Piece>
      ))}
    </Page>
  );
}
