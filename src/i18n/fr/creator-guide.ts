/*
 * Holds the French creator guidelines as a page title plus one long Markdown string. The whole
 * text is a single value, so a reader of this object gets the sections in the order written and
 * cannot pick one out by key.
 */
import type { Namespace } from '../texts';

/**
 * Line breaks and leading spaces inside the backticks belong to the string, so the text stays at
 * the left margin; indenting it by four spaces could turn paragraphs into Markdown code blocks.
 * The blank line before --- matters too, because dashes directly under a paragraph make that
 * paragraph a heading instead of drawing a rule. The closing steps quote an icon and a menu word,
 * which have to match what the chat page shows.
 */
export default {
  pageTitle: 'Directives pour les créateurs',
  content: `Chers créateurs,

Merci de donner vie à vos personnages sur Kivotalk ! Nous voulons en faire un espace créatif, positif et sûr pour tout le monde.
Pour qu’il le reste, nous examinons les personnages selon les directives ci-dessous.

## I. Originalité du contenu

Tout ce qui compose votre personnage doit être votre propre création : ses images, son passé, son histoire et sa personnalité.
Ne publiez pas de personnages manifestement tirés de films, de séries, d’œuvres d’animation, de romans ou de jeux, et n’utilisez pas d’images de personnes réelles au mépris de leurs droits.

## II. Protection de la propriété intellectuelle

Ne copiez pas et n’utilisez pas le travail d’autrui sans autorisation. Toute infraction avérée est traitée conformément aux règles de notre plateforme.

## III. Sécurité des contenus et protection des mineurs

Les contenus sexuels explicites ou inappropriés sont interdits. Ne publiez jamais rien qui montre, implique, sous-entende ou suggère la présence de mineurs dans des situations inappropriées.

## IV. Respect et lutte contre les discriminations

La discrimination, la haine et les insultes n’ont pas leur place ici. Ne représentez aucun pays, aucune région, aucun groupe ethnique ni leur histoire de façon irrespectueuse.

---

Nous examinons les contenus de notre plateforme. Si un personnage enfreint ces directives, nous pouvons le retirer, restreindre certaines fonctionnalités du compte ou prendre d’autres mesures.

## Comment pouvez-vous nous aider ?

Vous avez vu un personnage ou un contenu qui pourrait enfreindre ces directives ? Signalez-le-nous. Chaque signalement contribue à la sécurité de Kivotalk.

### Comment faire un signalement :

Ouvrez la page de chat du personnage, appuyez sur l’icône « ⋯ » en haut à droite, puis choisissez « Signaler ».
`,
} satisfies Namespace<'creatorGuide'>;
