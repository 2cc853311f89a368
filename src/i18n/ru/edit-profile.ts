/*
 * Holds the Russian texts of the profile form, with a separate message for each listed outcome of
 * redeeming a gift code.
 */
import type { Namespace } from '../texts';

/**
 * fieldMaxLength takes the field's name and its limit: "Никнейм" and 20 give "Поле «Никнейм»
 * должно быть не длиннее 20 символов."
 */
export default {
  pageTitle: { label: 'Профиль' },
  avatar: { label: 'Аватар' },
  gender: { label: 'Какое местоимение вам подходит?' },
  submitButton: { label: 'Сохранить' },
  nickname: { label: 'Никнейм', placeholder: 'Ваше имя' },
  introduction: { label: 'Описание', placeholder: 'Этот текст будет показан в вашем профиле.' },
  giftCode: {
    invalidCodeError: 'Код недействителен.',
    alreadyUsedError: 'Код уже использован.',
    expiredError: 'Срок действия кода истек.',
    limitError: 'Лимит активаций кода исчерпан.',
    successToast: 'Код активирован.',
  },
  fieldMaxLength: 'Поле «%{field}» должно быть не длиннее %{length} символов.',
} satisfies Namespace<'editProfile'>;
