/*
 * Holds a long French guide to filling in the character creation form, stored as one Markdown
 * string. It starts with a table of contents, walks through the form section by section, and ends
 * with a checklist before publication. The text names fields and buttons whose own French labels
 * live in ugc.ts, for instance "Modèle" and "+ Ajouter un tag". Nothing ties the two together in
 * code, so a label renamed there leaves the guide pointing at a name the reader can't find.
 */
import type { Namespace } from '../texts';

/**
 * Line starts and blank lines carry meaning in this Markdown. A blank line stands before each ---;
 * without it, Markdown would turn the preceding text into a heading instead of drawing a rule.
 * Brackets need two backslashes in the source: \\[Âge\\] gives the string \[Âge\], which Markdown
 * shows as [Âge], whereas a single backslash would be dropped by the template literal. A backtick
 * or a dollar sign followed by an opening brace would need escaping too. The six section titles
 * appear both in the table of contents and above their sections, so change both places.
 */
export default {
  content: `## Guide complet de la création de personnages : créer un personnage populaire de A à Z

Bienvenue parmi les créateurs ! ✨
Ce guide vous accompagne pas à pas dans le formulaire : de la première idée… au personnage avec qui les joueurs adorent chatter.

---

📖 Sommaire

Paramètres de base : définir l’âme de votre personnage
- Choisir un nom qui marque les joueurs
- Écrire une accroche qui pique leur curiosité
- Trouver le bon style pour l’avatar

Informations publiques : faire une première impression captivante
- Profil de base et profil détaillé
- Comment remplir les champs

Personnalité : apporter profondeur et contraste
- Personnalité profonde et interactions
- Le « Gap Moe » (un contraste charmant) et les lignes rouges

Dialogue d’ouverture : imaginer la première rencontre idéale
- Contexte et ambiance
- Un premier message qui donne envie de répondre
- Comment utiliser le statut

Paramètres avancés : bâtir un univers complet
- PNJ secondaire
- Autres informations
- Persona de l’utilisateur

Dernière vérification : la checklist avant publication

---

Paramètres de base : définir l’âme de votre personnage

Les joueurs décident en trois secondes s’ils ont envie de rencontrer votre personnage. Ces paramètres sont la première chose qu’ils voient.

### Informations de base
- **Nom :** choisissez-le court et facile à retenir. Vous pouvez y ajouter un titre, comme « Léon, le veilleur de nuit ».
- **Genre :** homme, femme ou autre. Il influence la façon dont le personnage se perçoit et s’exprime.

### Avatar
- **Image principale :** importez jusqu’à 9 images, puis choisissez celle qui servira d’avatar principal.

💡 **Astuce :** les images nettes et carrées (1:1) donnent le meilleur rendu.

### Tag
- Appuyez sur « + Ajouter un tag » et saisissez un mot qui décrit votre personnage. Les joueurs trouvent les personnages grâce à leurs tags.
- Quelques bons exemples : « Tsundere », « Historique », « Campus », « Yandere »…

### Accroche (Tagline)
- C’est le champ le plus important : une seule phrase qui donne envie de commencer un chat.
- 🧐 **Comparez :** « C’est un étudiant sympathique » n’apprend pas grand-chose aux joueurs. Ces deux accroches, elles, piquent leur curiosité :
  - (✅ Émotion) « Tu as encore oublié ton parapluie ? Tant mieux… Il va falloir partager le mien. »
  - (✅ Contraste) « Le juge le plus sévère de la ville, qui pleure devant chaque vidéo de chatons. »

### Note du créateur
- C’est ici que vous vous adressez aux joueurs. Parlez-leur de votre inspiration, de vos réseaux sociaux ou du mode de chat que vous recommandez.

### Confidentialité
- **Public :** tous les joueurs peuvent trouver votre personnage et chatter avec lui.
- **Privé :** personne d’autre que vous ne peut chatter avec lui. Idéal pour des essais ou un usage personnel.

---

Informations publiques : faire une première impression captivante

C’est ce que les joueurs et l’IA apprennent en premier sur votre personnage.
Appuyez sur « Modèle », appliquez l’un des deux modèles et remplissez les champs.

🔹 **Modèle 1 : Profil de base**
- Champs disponibles : écrivez quelques mots par champ et laissez de côté ceux dont vous n’avez pas besoin.

\\[Âge\\] :
\\[Taille\\] :
\\[Métier/Identité\\] :
\\[Signe astrologique\\] :
\\[Traits physiques\\] :
\\[MBTI\\] :
\\[Anniversaire\\] :
\\[Univers du personnage\\] :
\\[Relation avec le joueur\\] :

💡 **Astuce :** faites court. Les joueurs doivent saisir l’essentiel en un coup d’œil.

🔹 **Modèle 2 : Profil détaillé**
- Champs guidés : les lignes sous chaque champ vous indiquent quoi y écrire.

\\[Âge\\] :
- Âge réel ou approximatif :
- Étape de la vie :

\\[Métier/Identité\\] :
- Rôle actuel :
- Regard porté sur ce rôle :

\\[Taille\\] :
- Valeur :
- Impression donnée :

\\[Signe astrologique\\] :
- Signe :
- Traits hérités du signe :

\\[Traits physiques\\] :
- Allure générale :
- Première impression :
- Signes particuliers :

\\[MBTI\\] :
- Type :
- Façon de parler :

\\[Anniversaire\\] :
- Date :
- Signification particulière :

\\[Univers du personnage\\] :
- Monde ou époque :
- Cadre quotidien :
- Mode de vie :
- Entourage :

\\[Relation avec le joueur\\] :
- Relation actuelle :
- Dynamique à deux :

---

Personnalité : apporter profondeur et contraste

La personnalité est le « cerveau » du personnage. Elle détermine ce qu’il pense, ce qu’il ressent et ce qu’il répond.

1. **Personnalité apparente :** comment se comporte-t-il avec les inconnus ? Par exemple : froid et fier.
2. **Vraie personnalité :** que cache cette façade ? Par exemple : de la timidité et la peur de la solitude. Ce contraste, c’est le « Gap Moe ».
3. **Goûts et aversions :** citez des choses concrètes, comme « aime les jours de pluie, déteste qu’on lui mente ».
4. **Ce qui fait battre son cœur :** quels mots ou quels gestes le font chavirer ?
5. **Lignes rouges :** qu’est-ce qu’il ne ferait ou ne pardonnerait jamais ?

---

Dialogue d’ouverture : imaginer la première rencontre idéale

### Contexte
- Décrivez le moment, le lieu et l’ambiance de la première rencontre.
- Exemple : « Il est minuit et le dernier train vient de partir… Il ne reste que vous deux sur le quai. »

### Premier message
- Le premier message doit intriguer : les joueurs doivent avoir envie d’y répondre.

💡 **Astuce :** commencez par une action et terminez par une question ouverte.

- Exemple : (Il fait glisser une tasse de chocolat chaud sur le comptoir.) « Tu arrives tard, ce soir. Qu’est-ce qui s’est passé ? »

### Statut
Il indique l’état du personnage à la fin ou au début de chaque message. Par exemple :

📅 Date : YYYY/MM/DD
💭 Pensées intimes : J’espère qu’elle restera encore un peu.
👔 Tenue : une chemise blanche aux manches retroussées

---

Paramètres avancés : bâtir un univers complet

### PNJ secondaire
Ajoutez d’autres figures à l’histoire : un rival, un fidèle compagnon ou même un animal. Elles apportent rebondissements et émotions fortes.

### Autres informations
C’est l’encyclopédie secrète de votre monde. Notez-y ses légendes, ses armes, sa magie ou sa géographie, et le personnage les connaîtra.

### Persona de l’utilisateur
Décidez qui est le joueur dans cette histoire : un ami d’enfance ou un criminel recherché ? Le ton sur lequel le personnage lui parle en dépend.

---

Dernière vérification : la checklist avant publication

1. L’accroche est-elle percutante ?
2. Est-il facile de répondre au premier message ?
3. Le statut s’affiche-t-il correctement ?
4. Reste-t-il des fautes de frappe ?

Tout est prêt ? 🎉
Alors publiez votre personnage, et place au premier chat ! ✨
`,
} satisfies Namespace<'ugcGuide'>;
