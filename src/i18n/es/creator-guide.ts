/*
 * Holds the Spanish community rules for creators as a page title and one long Markdown text.
 * Sections, the closing rule line and the reporting steps all live in that single string, so their
 * order on the page is their order here.
 */
import type { Namespace } from '../texts';

/**
 * Keep the text at the left margin, since four leading spaces would turn a Markdown paragraph into
 * a code block. The blank line above --- matters too: without it, Markdown reads the paragraph
 * before it as a heading. A backtick inside the text would need escaping, as it would otherwise
 * end the string.
 */
export default {
  pageTitle: 'Normas de la comunidad de creadores',
  content: `Hola, creador:

¡Gracias por dar vida a tus personajes en Kivotalk! Queremos que este sea un lugar creativo, positivo y seguro para todos.
Para que siga siéndolo, revisamos los personajes según las siguientes normas.

## I. Requisitos de originalidad

Todo lo que forma parte de tu personaje debe ser obra tuya: sus imágenes, su trasfondo, su historia y su personalidad.
Por favor, no publiques personajes claramente tomados de películas, series, animación, novelas o videojuegos, ni uses imágenes de personas reales de forma que vulnere sus derechos.

## II. Protección de la propiedad intelectual

No copies ni uses obras ajenas sin permiso. Si confirmamos una infracción, actuaremos conforme a las políticas de nuestra plataforma.

## III. Seguridad del contenido y protección de menores

No se permite el contenido sexual explícito o indebido. Nunca publiques nada que muestre, involucre, insinúe o sugiera a menores en situaciones inapropiadas.

## IV. Política de respeto y no discriminación

Aquí no tienen cabida la discriminación, el odio ni los insultos. No representes de forma irrespetuosa a ningún país, región o grupo étnico, ni su historia.

---

Revisamos el contenido de nuestra plataforma. Si un personaje incumple estas normas, podemos retirarlo, restringir funciones de la cuenta o tomar otras medidas.

## Cómo puedes ayudar

¿Has visto un personaje o un contenido que podría incumplir estas normas? Por favor, repórtalo. Cada reporte ayuda a que Kivotalk siga siendo un lugar seguro.

### Cómo reportar:

Abre el chat del personaje, toca el icono “⋯” arriba a la derecha y elige “Reportar”.
`,
} satisfies Namespace<'creatorGuide'>;
