/*
 * Contains the Portuguese texts of the first-run steps: gender, age, notification permission and
 * the choice of character types.
 */
import type { Namespace } from '../texts';

/**
 * Gender is identified by value, not by array position: the first entry has value 2 and the second
 * value 1, so an index cannot stand in for it. label3, label4 and label5 are pieces of one
 * sentence with a number after label3, whose trailing space separates the two.
 */
export default {
  gender: [
    { label: '👨 Masculino', value: 2, show: 'Masculino', display: '👨 Masculino' },
    { label: '👩 Feminino', value: 1, show: 'Feminino', display: '👩 Feminino' },
    { label: '🤖 Outros', value: 3, show: 'Outros', display: '🤖 Outros' },
  ],
  yourGender: 'Seu Gênero',
  yourAge: 'Sua Idade',
  genderIntro:
    'O conteúdo recomendado a menores e as ações de menores terão restrições rigorosas; todo conteúdo NSFW ou impróprio será proibido.',
  buttonContinue: 'Continuar',
  buttonStart: 'Começar Agora',
  buttonSetting: 'Abrir Configurações',
  buttonSkip: 'Pular',
  charaterLove: 'Que tipos de personagem interessam a você no Kivotalk?',
  label1: 'Receba Notificações',
  label2: 'Ative os lembretes nas configurações para não perder as mensagens dos bots',
  label3: 'Explore mais de ',
  label4: 'personagens que podem',
  label5: 'interessar a você',
  label10: 'Selecione de 1 a 4 tipos.',
  toastError: 'Por favor, selecione seu gênero',
  toastErrorInterestGender: 'Por favor, selecione o gênero do seu interesse',
  toastErrorInterestCharacter: 'Por favor, selecione os tipos de personagem de que você gosta',
  likes: 'Que tipo de personagem você prefere?',
  likesDescription:
    'Você pode selecionar mais de um. Na página inicial, vamos recomendar personagens do gênero do seu interesse.',
} satisfies Namespace<'boarding'>;
