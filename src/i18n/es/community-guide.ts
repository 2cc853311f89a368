/*
 * Holds the Spanish community rules as one Markdown string: what gets a character banned, what a
 * ban changes for everyone and what repeated breaches cost a creator.
 */
import type { Namespace } from '../texts';

/**
 * The three spaces before the nested dashes are needed, because the text of an item such as "1. "
 * starts at the fourth column; with less indent the dashes would leave the item and break up the
 * numbered list. The text promises that old chats with a banned character can be read but not
 * continued, so it must change if that behaviour does.
 */
export default {
  pageTitle: 'Guías de la comunidad',
  content: `## Qué personajes baneamos

Todo el mundo debe sentirse seguro en Kivotalk. Baneamos a un personaje si sus imágenes, textos o mensajes incluyen algo de lo siguiente:

1. Contenido sexual que dañe a las personas, como:
   - Material de abuso sexual infantil (CSAM/CP) o cualquier contenido sexual que involucre a menores
   - Violencia sexual o sexo sin consentimiento
   - Imágenes sexuales de personas reales
2. Violencia extrema, como:
   - Tortura, crueldad o escenas sangrientas
   - Apología del suicidio, la autolesión o el terrorismo
3. Odio y acoso: ataques a personas por su raza, nacionalidad, religión, género, orientación sexual o discapacidad.

## Qué ocurre con un personaje baneado

Cuando se banea a un personaje, esto cambia para todos:

- Acceso: El personaje deja de aparecer en Kivotalk.
- Interacción: Ya no se le pueden enviar mensajes nuevos.
- Historial: Puedes seguir leyendo tus chats anteriores, pero no continuarlos.

## Sanciones para los creadores

Cualquiera puede equivocarse, pero si incumples estas reglas de forma reiterada, limitaremos tu cuenta.

Esto es lo que cambia para ti:

- Perfil: Tu página de perfil se oculta.
- Personajes nuevos: Ya no puedes crear ni publicar personajes públicos.
`,
} satisfies Namespace<'communityGuide'>;
