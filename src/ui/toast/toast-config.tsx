/*
 * Maps each toast kind to a function that turns a request into the element to draw. The `Record`
 * type makes the compiler ask for an entry as soon as a kind is added. The host calls these as
 * plain functions while it renders, so hooks belong in the components they return.
 */
import type { ReactNode } from 'react';

import type { ToastKind, ToastRequest } from '@/core/toast';

import { CustomToast } from './custom-toast';
import { DiaryToast, FavoriteCheckToast, PayToast, PlainToast } from './side-bar-toasts';
import { Notice } from './notice';
import { SimpleInfoToast } from './simple-info-toast';
import { SpecialDiaryToast } from './special-diary-toast';

/** What each kind of notice looks like. */
export const postToastConfig: Record<ToastKind, (request: ToastRequest) => ReactNode> = {
  success: (request) => <Notice {...request} />,
  error: (request) => <Notice {...request} />,
  info: (request) => <Notice {...request} />,
  // `props` is spread last, here and below, so a `title` in it wins over `text1`.
  customToast: ({ text1, text2, props }) => <CustomToast title={text1} subtitle={text2} {...props} />,
  simpleInfoToast: ({ text1 }) => <SimpleInfoToast text={text1} />,
  favoriteCheckToast: ({ text1, props }) => <FavoriteCheckToast text={text1} {...props} />,
  diaryToast: ({ text1, text2, props }) => <DiaryToast title={text1} text={text2} {...props} />,
  specialDiaryToast: ({ props }) => <SpecialDiaryToast {...props} />,
  payToast: ({ text1, text2 }) => <PayToast title={text1} text={text2} />,
  bannedToast: ({ text1 }) => <PlainToast text={text1} />,
  chatToast: ({ text1 }) => <PlainToast text={text1} />,
};
