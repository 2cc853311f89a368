/*
 * Portuguese popup telling creators what changes once a character is recommended. The numbers "1."
 * and "2." are typed into label2 and label3, so those must follow label1 in that order.
 */
import type { Namespace } from '../texts';

export default {
  recommendToast: {
    title: 'Personagem Recomendado',
    label1:
      'Para garantir uma experiência estável e de qualidade a todos os usuários, quando seu personagem for recomendado:',
    label2: '1. Seu personagem ganhará mais visibilidade',
    label3:
      '2. Você não poderá excluir o personagem nem torná-lo privado, e todas as edições futuras precisarão da aprovação dos nossos editores (não se preocupe, edições comuns serão aprovadas)',
    button1: 'Entendi',
    button2: 'Cancelar',
  },
  toastMsg: 'Por favor, não envie repetidamente',
} satisfies Namespace<'customActivity'>;
