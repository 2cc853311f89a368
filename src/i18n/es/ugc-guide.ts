/*
 * Holds a long Spanish guide to creating a character as one Markdown string under content. It
 * opens with an index, then walks through the creation form section by section and closes with a
 * checklist to run through before publishing. Section and field names, along with quoted button
 * texts such as “Plantilla” and “+ Añadir etiqueta”, repeat labels from the Spanish ugc texts, so
 * a label renamed there has to be renamed here too. The index also repeats the section headings
 * word for word, which means a changed heading needs two edits.
 */
import type { Namespace } from '../texts';

/**
 * The doubled backslashes matter: in a template literal \\[Edad\\] becomes \[Edad\], which
 * Markdown shows as plain [Edad]. With a single backslash JavaScript would drop it and Markdown
 * would receive bare brackets. Line breaks and indentation are part of the string, so the nested
 * eslogan examples depend on their two leading spaces. Keep the blank line before each ---,
 * because directly under text Markdown reads it as a heading underline instead of a rule. The
 * field lines under Plantilla 2 match the 'Perfil detallado' template in the Spanish ugc texts,
 * and the limit of 9 images is repeated there as well.
 */
export default {
  content: `## Guía completa de creación de personajes: cómo crear un personaje popular desde cero

¡Te damos la bienvenida, creador! Esta guía te acompaña paso a paso por el formulario del personaje: desde la primera idea hasta un personaje con el que a los jugadores les encante chatear.

---

📖 Índice

Configuración básica: define el alma de tu personaje
- Elige un nombre que los jugadores recuerden
- Escribe un eslogan que despierte su curiosidad
- Encuentra el estilo adecuado para el avatar

Información pública: causa una primera impresión cautivadora
- Perfil básico y perfil detallado
- Cómo completar los campos

Personalidad: aporta profundidad y contraste
- Personalidad principal e interacción
- “Gap Moe” (un contraste encantador) y líneas rojas

Diálogo inicial: diseña el primer encuentro perfecto
- Trasfondo y ambiente
- El gancho del primer mensaje
- Cómo usar el estado

Configuración avanzada: construye un mundo completo
- NPC secundario
- Otra información
- La persona del usuario

Revisión final: qué comprobar antes de publicar

---

Configuración básica: define el alma de tu personaje

Los jugadores deciden en los primeros tres segundos si quieren conocer a tu personaje. Estos datos son lo primero que ven.

Información básica
- Nombre: Que sea corto y fácil de recordar. Puedes añadir un título, como «Leon, el guardián de la noche».
- Género: Elige masculino, femenino u otros. Influye en cómo se ve y se expresa el personaje.

Avatar
- Sube hasta 9 imágenes y elige una como avatar principal.

💡 Consejo: Las imágenes nítidas y cuadradas (1:1) son las que mejor se ven.

Etiqueta
- Toca “+ Añadir etiqueta” e introduce una palabra que describa a tu personaje. Los jugadores encuentran a los personajes por sus etiquetas.
- Algunos buenos ejemplos son “Tsundere”, “Histórico”, “Campus” y “Yandere”.

Eslogan
- Es el campo más importante: una frase que dé ganas de empezar a chatear.
- 🧐 Compara: «Es un estudiante simpático» dice muy poco. Estos dos eslóganes, en cambio, despiertan la curiosidad:
  - ✅ Para acelerar el corazón: «¿Otra vez olvidaste el paraguas? Mejor. Tendremos que compartir el mío».
  - ✅ Con contraste: «El juez más estricto de la ciudad, que llora con todos los videos de gatos».

Nota del creador
- Es tu espacio para hablar con los jugadores. Cuéntales qué te inspiró, dónde encontrarte en las redes sociales o qué modo de chat recomiendas.

Configuración de privacidad
- Público: Todos los jugadores pueden encontrar a tu personaje y chatear con él.
- Privado: Solo tú puedes chatear con él. Es ideal para hacer pruebas o para uso personal.

---

Información pública: causa una primera impresión cautivadora

Es lo primero que los jugadores y la IA saben de tu personaje.
Toca “Plantilla”, aplica una de las dos plantillas y completa los campos.

🔹 Plantilla 1: Perfil básico
- Campos disponibles: Escribe unas palabras en cada campo y omite los que no necesites.

\\[Edad\\]:
\\[Estatura\\]:
\\[Ocupación/Identidad\\]:
\\[Signo del zodiaco\\]:
\\[Rasgos físicos\\]:
\\[MBTI\\]:
\\[Cumpleaños\\]:
\\[Mundo del personaje\\]:
\\[Relación con el usuario\\]:

💡 Consejo: Sé breve. Los jugadores deben captar lo esencial de un vistazo.

🔹 Plantilla 2: Perfil detallado
- Campos con indicaciones: Las líneas que hay debajo de cada campo te muestran qué escribir.

\\[Edad\\]:
-Edad real o rango de edad:
-Etapa de la vida:

\\[Ocupación/Identidad\\]:
-Rol actual:
-Cómo se ve en ese rol:

\\[Estatura\\]:
-Medida:
-Impresión que causa:

\\[Signo del zodiaco\\]:
-Signo:
-Rasgos propios del signo:

\\[Rasgos físicos\\]:
-Aspecto general:
-Primera impresión:
-Rasgos distintivos:

\\[MBTI\\]:
-Tipo:
-Forma de hablar:

\\[Cumpleaños\\]:
-Fecha:
-Significado especial:

\\[Mundo del personaje\\]:
-Mundo o época:
-Entorno cotidiano:
-Estilo de vida:
-Gente de su entorno:

\\[Relación con el usuario\\]:
-Relación actual:
-Forma de estar juntos:

---

Personalidad: aporta profundidad y contraste

La personalidad es el “cerebro” del personaje. Determina cómo piensa, siente y responde.

1. Personalidad aparente: ¿Cómo se comporta con los desconocidos? Por ejemplo: frío y orgulloso.
2. Personalidad real: ¿Qué se esconde detrás? Por ejemplo: es tímido y teme quedarse solo. Este contraste es el “Gap Moe”.
3. Gustos y aversiones: Nombra cosas concretas, como «le gustan los días de lluvia, odia que le mientan».
4. Lo que le acelera el corazón: ¿Qué palabras o gestos hacen que su corazón lata más rápido?
5. Líneas rojas: ¿Qué no haría ni perdonaría nunca?

---

Diálogo inicial: diseña el primer encuentro perfecto

Trasfondo
- Describe el momento, el lugar y el ambiente del primer encuentro.
- Ejemplo: «Es medianoche y el último tren acaba de salir. En el andén no queda nadie más que él y tú».

Primer mensaje
- El primer mensaje necesita un gancho: algo a lo que los jugadores quieran responder.

💡 Consejo: Empieza con una acción y termina con una pregunta abierta.

- Ejemplo: (Desliza una taza de chocolate caliente por la barra.) «Hoy llegas tarde. ¿Qué ha pasado?»

Estado: Muestra la situación del personaje al final o al principio de cada mensaje. Por ejemplo:

📅 Fecha: YYYY/MM/DD
💭 Pensamientos internos: Ojalá se quede un poco más.
👔 Atuendo: camisa blanca remangada

---

Configuración avanzada: construye un mundo completo

NPC secundario
Añade a otros a la historia, como un rival, un seguidor leal o incluso una mascota. Aportan giros nuevos y emociones intensas.

Otra información
Es la enciclopedia secreta de tu mundo. Anota sus leyendas, armas, magia o mapas, y el personaje los conocerá.

Persona del usuario
Decide quién es el jugador en esta historia: ¿un amigo de la infancia o un criminal buscado? De ello depende el tono con el que le habla el personaje.

---

Revisión final: qué comprobar antes de publicar

1. ¿El eslogan llama la atención?
2. ¿Es fácil responder al primer mensaje?
3. ¿El estado se muestra correctamente?
4. ¿Hay alguna errata?

¿Todo listo? ¡Publica tu personaje y que empiece el primer chat!✨
`,
} satisfies Namespace<'ugcGuide'>;
