/*
 * Spanish texts for the form that creates or edits a character. The nested groups follow the
 * form's sections: basic settings, public information, opening dialogue, advanced settings and
 * personality. Public information and personality also carry ready-made templates, where label1
 * names the template, label2 describes it and value is the outline to fill in. The remaining
 * entries cover confirmations, toasts and validation messages, some of which contain %{...}
 * placeholders that are replaced at run time.
 */
import type { Namespace } from '../texts';

/**
 * Template values start at column zero because a template literal keeps all whitespace; indenting
 * them to match the code would put those spaces into the outline. Brackets are unescaped here,
 * unlike in the Markdown guide. Placeholder names must survive translation: errorToastLength with
 * field 'Nombre' and length 20 reads 'Nombre no puede superar los 20 caracteres'. fieldLengthLimit
 * uses propname instead of field and begins with a space, so the two are not interchangeable. In
 * remainToast button1 discards and button2 saves. The avatar limit of 9 is literal text.
 */
export default {
  pageEditTitle: { label: 'Actualizar personaje' },
  pageCreateTitle: { label: 'Crear personaje' },
  basicSettings: {
    label: 'Configuración básica',
    name: { label: 'Nombre', placeholder: 'Introduce el nombre del personaje' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Selecciona hasta 9 imágenes para el avatar; puedes elegir una como imagen principal.
Súbelas en orden.
Se recomienda una proporción de 1:1.
Asegúrate de que las imágenes no infrinjan derechos de autor.`,
    },
    gender: { label: 'Género' },
    tag: { label: 'Etiqueta', placeholder: '+ Añadir etiqueta' },
    introduction: {
      label: 'Eslogan',
      placeholder:
        'Escribe una frase distintiva que capte la esencia del personaje o un momento que acelere el corazón.',
    },
    creator_note: {
      label: 'Nota del creador',
      placeholder:
        'Cuenta a los usuarios qué te inspiró o qué modelo de IA funciona mejor con este personaje.',
    },
    privacySetting: {
      label: 'Configuración de privacidad',
      tabs: [
        { label: 'Público', value: 'public' },
        { label: 'Privado', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Configuración pública',
      content: `Los personajes públicos pueden ser seleccionados como recomendados y recibir una recompensa de 200 mensajes.
Si necesitas eliminar o editar un personaje recomendado, escribe a Kivotalk por correo electrónico.`,
    },
  },
  public_info: {
    label: 'Información pública',
    placeholder: 'Escribe una introducción cautivadora para que los demás sepan quién es este personaje.',
    templates: [
      {
        label1: 'Perfil básico',
        label2:
          'Usa datos y etiquetas breves para que los jugadores capten al instante lo esencial del personaje.',
        value: `[Estatura]:
[Ocupación/Identidad]:
[Signo del zodiaco]:
[Rasgos físicos]:
[MBTI]:
[Cumpleaños]:
[Mundo del personaje]:
[Relación con el usuario]:`,
      },
      {
        label1: 'Perfil detallado',
        label2:
          'Desde los datos básicos hasta sus vínculos, construye el alma de tu personaje en todas sus facetas.',
        value: `[Edad]:
-Edad real o rango de edad:
-Etapa de la vida:

[Ocupación/Identidad]:
-Rol actual:
-Cómo se ve en ese rol:

[Estatura]:
-Medida:
-Impresión que causa:

[Signo del zodiaco]:
-Signo:
-Rasgos propios del signo:

[Rasgos físicos]:
-Aspecto general:
-Primera impresión:
-Rasgos distintivos:

[MBTI]:
-Tipo:
-Forma de hablar:

[Cumpleaños]:
-Fecha:
-Significado especial:

[Mundo del personaje]:
-Mundo o época:
-Entorno cotidiano:
-Estilo de vida:
-Gente de su entorno:

[Relación con el usuario]:
-Relación actual:
-Forma de estar juntos:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Diálogo inicial',
    backstory: {
      label: 'Trasfondo',
      placeholder:
        'Describe el momento, el lugar y los sentimientos que hacen emocionante o tenso el primer encuentro.',
    },
    first_message: {
      label: 'Primer mensaje',
      placeholder: 'Escribe la primera frase como la diría el personaje, con su propia voz.',
    },
    status_bar: {
      label: 'Estado',
      placeholder: `Indica qué se mostrará con cada mensaje, por ejemplo:

Fecha: AAAA/MM/DD
Pensamientos internos: lo que piensa el personaje
Atuendo: lo que lleva puesto el personaje`,
      label1: 'Antes del mensaje',
      label2: 'Después del mensaje',
      popup_title: 'Estado',
      popup_content: `La barra de estado permite que la IA genere automáticamente información sobre la situación al final (o al principio) de cada mensaje, lo que da continuidad a la historia.
Puedes pedirle que lleve el registro del tiempo virtual, los secretos del personaje o sus cambios de atuendo.
Usa “comandos” en lugar de párrafos e indica claramente el sujeto (p. ej., Personaje, Usuario) para obtener resultados estables.`,
    },
  },
  advanced_settings: {
    label: 'Configuración avanzada',
    npc_label2: 'NPC secundario',
    npc_btn: 'Nuevo NPC',
    npc_label3: 'Introduce el nombre del NPC',
    npc_label4: 'Describe los rasgos del NPC y su relación con el protagonista.',
    npc_name: 'Nombre del NPC',
    npc_content: 'Descripción del NPC',
    npc_popup_title: 'NPC secundario',
    npc_popup_content:
      'Los NPC son personajes secundarios clave. Pueden ser mejores amigos, rivales, sirvientes leales o guías misteriosos. Al definir sus rasgos, creas dinámicas inmersivas entre varios personajes y conflictos emocionales más ricos.',
    other_info_label: 'Otra información',
    other_info_btn: 'Nueva información',
    info_label: 'Información',
    other_info_label2: 'Título de la categoría que quieres añadir',
    other_info_label3: 'Introduce aquí la información detallada.',
    other_info_name: 'Nombre de la información',
    other_info_content: 'Contenido de la información',
    user_persona_label: 'Persona del usuario',
    user_persona_placeholder: 'Detalla esta categoría para dar más profundidad a la historia.',
    user_persona_popup_title: 'Persona del usuario',
    user_persona_popup_content:
      'Define al usuario desde el punto de vista del personaje, que lo tratará en consecuencia. Introduce aquí tu relación con él, tu apariencia o palabras clave sobre tu personalidad.',
    speaking_style_label: 'Forma de hablar',
    speaking_style_placeholder:
      'Describe cómo habla el personaje. Por ejemplo: breve y frío en público, pero dulce y juguetón a solas con el usuario.',
    life_experience_label: 'Experiencia de vida',
    life_experience_placeholder: 'Detalla los grandes acontecimientos que marcaron su forma de ver el mundo.',
  },
  personality: {
    label: 'Personalidad',
    placeholder: `Describe cómo piensa, siente y trata a los demás el personaje.
¡La personalidad es el alma de un personaje!`,
    templates: [
      {
        label1: 'Personalidad simple',
        label2: 'Se centra en los rasgos principales del personaje y enumera sus gustos y aversiones.',
        value: `[Palabras clave de la personalidad]:

[Rasgos de interacción emocional]:

[Gustos]:

[Aversiones]:

[Contrastes encantadores]:

[Hábitos ocultos]:

[Lo que le acelera el corazón]:`,
      },
      {
        label1: 'Personalidad detallada',
        label2: 'Desde sus emociones hasta sus manías secretas, crea un personaje cautivador.',
        value: `[Personalidad principal]:
-En apariencia:
-En el fondo:
-Comportamiento habitual:

[Rasgos de interacción emocional]:
-Cómo muestra sus sentimientos:
-Qué necesita su corazón:
-Cuánto tarda en tomar confianza:

[Gustos]:
-Comportamientos:
-Cosas:
-Situaciones:

[Aversiones]:
-Comportamientos:
-Cosas:
-Situaciones:

[Contrastes encantadores]:
-Imagen que proyecta:
-Verdadero yo:
-Motivo del contraste:

[Manías ocultas]:
-Hábitos privados:
-Lo que solo muestra en confianza:

[Lo que le acelera el corazón]:
-Comportamientos:
-Palabras:
-Situaciones:`,
      },
    ],
  },
  button: { gotIt: 'Entendido' },
  subTitle: { firstMessage: 'Primer mensaje', publicInfo: 'Información pública' },
  toast: {
    notEmpty: 'Por favor, completa todos los campos requeridos.',
    avatarUploading: 'El avatar se está subiendo, por favor espera...',
  },
  publicSetting: {
    public:
      'Cuando tu personaje sea público, todos podrán verlo y chatear con él.\n\rSi lo eliminas, los usuarios que hayan chateado con él podrán seguir viendo el historial de chat.',
    private: 'Haz público tu personaje y gana 200 corazones si es seleccionado como recomendado.',
  },
  remainToast: {
    title: '¿Quieres guardar los cambios?',
    content: 'Tienes cambios sin guardar. ¿Estás seguro de querer salir?',
    button1: 'No guardar',
    button2: 'Guardar',
  },
  draftConfirm: { title: '¿Guardar en borradores?', yes: 'Sí', no: 'No' },
  updateToast: {
    title: 'Actualizar personaje',
    label1: 'Los cambios en los personajes públicos se aplican de inmediato para todos los usuarios.',
    label2:
      'Si se trata de un Personaje Recomendado, tus cambios pasarán a revisión y los usuarios solo los verán una vez aprobados.',
    button1: 'Entendido',
  },
  template: 'Plantilla',
  button3: 'Actualizar',
  button4: 'Crear',
  postFailed: 'Error del servicio. Inténtalo de nuevo más tarde.',
  draftSaveSuccess: 'Tus cambios se han guardado.',
  deleteFirstMessageToast: 'No puedes eliminar el primer mensaje.',
  fieldLengthLimit: ' %{propname} no puede superar los %{length} caracteres',
  errorToast: 'El campo %{field} no puede estar vacío',
  errorToastLength: '%{field} no puede superar los %{length} caracteres',
  applyBtn: 'Aplicar',
} satisfies Namespace<'ugc'>;
