/*
 * Words a report form in Russian, where the user picks what the report concerns and which problem
 * it has.
 */
import type { Namespace } from '../texts';

/**
 * The values in both lists read like English texts but are codes, so they stay untranslated.
 * "Другое" stands for 'Something else' among the problems and for 'Others' among the surfaces.
 */
export default {
  pageTitle: { label: 'Жалоба' },
  submitButton: { label: 'Отправить' },
  content: { placeholder: 'Опишите проблему подробнее' },
  surfaceLabel: 'Выберите, к чему относится жалоба',
  problemLabel: 'Выберите проблему, о которой хотите сообщить',
  problems: [
    { label: 'Сексуальный контент', value: 'Sexual content' },
    { label: 'Суицид или причинение вреда себе', value: 'Suicide or self-harm' },
    { label: 'Безопасность детей', value: 'Child safety' },
    { label: 'Речь о ненависти и дискриминация', value: 'Hate speech and discrimination' },
    { label: 'Другое', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Изображение', value: 'Image' },
    { label: 'Имя/Слоган', value: 'Name/Tagline' },
    { label: 'Приветствие', value: 'Greeting' },
    { label: 'Сообщения', value: 'Messages' },
    { label: 'Другое', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
