/*
 * Supplies the Spanish texts for the first steps of a new user: gender, age, preferred characters
 * and notifications. The type import is used only for checking and leaves nothing behind at run
 * time.
 */
import type { Namespace } from '../texts';

/**
 * The gender values do not follow the order of the list: the first entry has 2, the second 1 and
 * the third 3, so a position must not be used as a value. In each entry show is the bare word,
 * while label and display carry the emoji. label3, label4 and label5 are three pieces of one
 * sentence and have to be translated together. The range of 1 to 4 in label10 is plain text and
 * must agree with the limit that is enforced.
 */
export default {
  gender: [
    { label: '👨 Masculino', value: 2, show: 'Masculino', display: '👨 Masculino' },
    { label: '👩 Femenino', value: 1, show: 'Femenino', display: '👩 Femenino' },
    { label: '🤖 Otros', value: 3, show: 'Otros', display: '🤖 Otros' },
  ],
  yourGender: 'Tu género',
  yourAge: 'Tu edad',
  genderIntro:
    'El contenido recomendado a los menores y su actividad estarán estrictamente limitados; se prohibirá todo contenido NSFW o inapropiado.',
  buttonContinue: 'Continuar',
  buttonStart: 'Empezar ahora',
  buttonSetting: 'Abrir configuración',
  buttonSkip: 'Omitir',
  charaterLove: '¿Qué tipos de personajes te interesan en Kivotalk?',
  label1: 'Recibe notificaciones',
  label2: 'Activa los avisos en la configuración para no perderte los mensajes de los bots',
  label3: 'Explora más de ',
  label4: 'personajes que podrían',
  label5: 'interesarte',
  label10: 'Selecciona de 1 a 4 tipos.',
  toastError: 'Por favor, selecciona tu género',
  toastErrorInterestGender: 'Por favor, selecciona el género que te interesa',
  toastErrorInterestCharacter: 'Por favor, selecciona los tipos de personajes que te gustan',
  likes: '¿Qué tipo de personajes prefieres?',
  likesDescription:
    'Puedes elegir más de una opción. En la página principal te recomendaremos personajes del género que te interese.',
} satisfies Namespace<'boarding'>;
