/*
 * French community guidelines as a page title and one Markdown string. The text lists what gets a
 * character banned, then what a ban changes for users, and last the limits placed on creators who
 * break the rules repeatedly.
 */
import type { Namespace } from '../texts';

export default {
  pageTitle: 'Directives communautaires',
  content: `## Les personnages que nous bannissons

Tout le monde doit se sentir en sécurité sur Kivotalk. Nous bannissons un personnage si ses images, ses textes ou ses messages contiennent l’un des éléments suivants\u202f:

1. Contenus sexuels préjudiciables\u202f:
   - Contenus pédocriminels (CSAM/CP) ou tout contenu sexuel impliquant des mineurs
   - Violences sexuelles ou actes sexuels non consentis
   - Images sexuelles de personnes réelles
2. Violence extrême\u202f:
   - Torture, cruauté ou scènes sanglantes
   - Apologie du suicide, de l’automutilation ou du terrorisme
3. Haine et harcèlement\u202f: attaques contre des personnes en raison de leur origine, de leur nationalité, de leur religion, de leur genre, de leur orientation sexuelle ou de leur handicap.

## Ce qui arrive à un personnage banni

Lorsqu’un personnage est banni, voici ce qui change pour tout le monde\u202f:

- Accès\u202f: le personnage devient introuvable sur Kivotalk.
- Interaction\u202f: il n’est plus possible de lui envoyer de messages.
- Historique\u202f: vous pouvez toujours lire vos anciennes conversations, mais pas les poursuivre.

## Sanctions pour les créateurs

Tout le monde peut se tromper. Mais si vous enfreignez ces règles à plusieurs reprises, nous limitons votre compte.

Voici ce qui change pour vous :

- Profil\u202f: votre page de profil est masquée.
- Nouveaux personnages\u202f: vous ne pouvez plus créer ni publier de personnages publics.
`,
} satisfies Namespace<'communityGuide'>;
