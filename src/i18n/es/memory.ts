/*
 * Provides the Spanish text for viewing, editing and buying a character's memories. Two versions
 * of the help popup exist: popupConfigB ties the number of memories to affinity, while
 * popupConfigA gives each character a fixed number. Filter and menu values are codes, so only
 * their labels are translated.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} does not mean the same thing throughout: it is a character's name in deleteToast and
 * inputPlaceHolder, a price in popupConfigB.label3 and a character limit in formFieldLength. Check
 * the sentence before filling it in. In popupConfigB.options, value is a number of memories and
 * not a code, rising by 3 per level from 3 to 15, so the third level gives 9.
 */
export default {
  pageTitle: { label: 'Memoria' },
  empty: { label: 'El personaje aún no tiene memorias.\nToque + para agregar una o vaya al chat.' },
  options: [
    { label: 'Todas', value: 'all' },
    { label: 'Importante', value: 'important' },
  ],
  popover: [
    { label: 'Editar', value: 'edit' },
    { label: 'Eliminar', value: 'delete' },
  ],
  buyMemoryToast: {
    label: '¿Quieres comprar un nuevo espacio de memoria? Solo estará disponible para %{MYCODE}.',
    button: 'Sí',
  },
  remainToast: {
    label1: 'La memoria que acabas de editar no se guardará. ¿Quieres salir?',
    button1: 'Sí',
    button2: 'Cancelar',
  },
  deleteToast: {
    label: 'Se eliminará esta memoria de %{MYCODE}. ¿Quieres eliminarla?',
    button1: 'Sí',
    button2: 'Cancelar',
  },
  popupConfigB: {
    title: 'Memoria',
    label1: '1. Las memorias surgen de tus chats. Puedes editarlas y agregar otras nuevas.',
    label2: '2. El número de memorias depende de tu nivel de afinidad con el personaje:',
    label3: '3. Puedes comprar una memoria nueva por %{MYCODE} corazones.',
    button: 'Entendido',
    options: [
      { label: '🙂 Conocido', value: 3 },
      { label: '🧑‍🤝‍🧑 Amigo', value: 6 },
      { label: '💓 Crush', value: 9 },
      { label: '🌹 Amor', value: 12 },
      { label: '💍 Pareja', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'Memoria',
    label1: '1. Las memorias surgen de tus chats. Puedes editarlas y agregar otras nuevas.',
    label2:
      '2. Cada personaje tiene %{memSlot} memorias gratis. Puedes comprar una memoria nueva por %{memoryCost} corazones.',
    button: 'Entendido',
  },
  addToImportant: 'Agregar a Importante',
  removeFromImportant: 'Quitar de Importante',
  inputPlaceHolder:
    'Agrega lo que quieras que %{MYCODE} recuerde. Si es demasiado detallado o complejo, a %{MYCODE} puede costarle entenderlo.',
  createTitle: 'Crear memoria',
  editTitle: 'Editar memoria',
  formButton: 'Listo',
  formFieldLength: 'Máximo %{MYCODE} caracteres',
  memoryFullToast:
    'La memoria está llena y no se guardarán memorias nuevas. Por favor, edite una o compre otra.',
  remainingMemory: 'Memorias',
} satisfies Namespace<'memory'>;
