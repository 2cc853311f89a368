/*
 * Supplies the Portuguese text for creating, editing and deleting the user's own personas,
 * including which one is the default.
 */
import type { Namespace } from '../texts';

/**
 * The three submit labels cover finishing, creating and updating, so a caller picks by situation.
 * The name default is a legal property key here although it is a reserved word. Under prompt, the
 * age, appearance and personality labels sit beside the free-text placeholder.
 */
export default {
  pageTitle: { label: 'Minha Persona' },
  createTitle: { label: 'Criar Persona' },
  editTitle: { label: 'Editar Persona' },
  deleteButton: { label: 'Excluir' },
  editButton: { label: 'Editar' },
  submitButton1: { label: 'Concluir' },
  submitButton2: { label: 'Criar' },
  submitButton3: { label: 'Atualizar' },
  name: { label: 'Seu Nome' },
  gender: { label: 'Gênero' },
  avatar: { label: 'Avatar da Persona' },
  default: { label: 'Padrão' },
  prompt: {
    label: 'Sobre Mim',
    placeholder: 'Escreva tudo o que você quer que o personagem saiba sobre você.',
    age: 'Idade',
    appearance: 'Aparência',
    personality: 'Personalidade',
  },
  setDefault: 'Padrão para todos os chats',
} satisfies Namespace<'persona'>;
