/*
 * Provides the Russian texts for a first-run flow that asks for gender, age and favourite kinds of
 * characters, then offers to turn on notifications.
 */
import type { Namespace } from '../texts';

/**
 * In gender, value is a code, so it keeps the number used in English whatever the label says. The
 * texts label3, label4 and label5 are pieces of one sentence: label3 ends in a space and leaves
 * room for a number, as in "более 100 персонажей, которые могут вас заинтересовать".
 */
export default {
  gender: [
    { label: '👨 Мужской', value: 2, show: 'Мужской', display: '👨 Мужской' },
    { label: '👩 Женский', value: 1, show: 'Женский', display: '👩 Женский' },
    { label: '🤖 Другое', value: 3, show: 'Другое', display: '🤖 Другое' },
  ],
  yourGender: 'Ваш пол',
  yourAge: 'Ваш возраст',
  genderIntro:
    'Для несовершеннолетних рекомендации и доступные действия строго ограничены; NSFW и любой другой неподобающий контент запрещены.',
  buttonContinue: 'Продолжить',
  buttonStart: 'Начать',
  buttonSetting: 'Открыть настройки',
  buttonSkip: 'Пропустить',
  charaterLove: 'Какие персонажи в Kivotalk вам интересны?',
  label1: 'Будьте в курсе',
  label2: 'Включите уведомления в настройках, чтобы не пропускать сообщения от ботов',
  label3: 'Вас ждет более ',
  label4: 'персонажей, которые могут',
  label5: 'вас заинтересовать',
  label10: 'Выберите 1-4 типа.',
  toastError: 'Укажите свой пол',
  toastErrorInterestGender: 'Выберите, персонажи какого пола вам интересны',
  toastErrorInterestCharacter: 'Выберите типы персонажей, которые вам нравятся',
  likes: 'Каких персонажей вы предпочитаете?',
  likesDescription:
    'Можно выбрать несколько вариантов. На главной странице мы будем рекомендовать персонажей того пола, который вам интересен.',
} satisfies Namespace<'boarding'>;
