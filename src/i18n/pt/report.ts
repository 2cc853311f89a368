/*
 * Supplies the Portuguese text for reporting content, where the user picks the part concerned,
 * picks a reason and may add details.
 */
import type { Namespace } from '../texts';

/**
 * Only label is translated in problems and surfaces. The English value identifies the choice
 * whatever the language, so "Segurança infantil" still stands for 'Child safety'; translating a
 * value would make the same report look different from one language to another.
 */
export default {
  pageTitle: { label: 'Denunciar' },
  submitButton: { label: 'Enviar' },
  content: { placeholder: 'Digite mais detalhes sobre sua denúncia' },
  surfaceLabel: 'Selecione o que você quer denunciar',
  problemLabel: 'Selecione o que você quer denunciar',
  problems: [
    { label: 'Conteúdo sexual', value: 'Sexual content' },
    { label: 'Suicídio ou automutilação', value: 'Suicide or self-harm' },
    { label: 'Segurança infantil', value: 'Child safety' },
    { label: 'Discurso de ódio e discriminação', value: 'Hate speech and discrimination' },
    { label: 'Outro motivo', value: 'Something else' },
  ],
  surfaces: [
    { label: 'Imagem', value: 'Image' },
    { label: 'Nome/Slogan', value: 'Name/Tagline' },
    { label: 'Saudação', value: 'Greeting' },
    { label: 'Mensagens', value: 'Messages' },
    { label: 'Outros', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
