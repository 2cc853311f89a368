/*
 * Carries the Portuguese guidelines for character creators as a title and one Markdown string,
 * covering originality, intellectual property, protection of minors, respect and how to report a
 * violation.
 */
import type { Namespace } from '../texts';

/**
 * Blank lines in content matter to Markdown. Without the one above "---", that marker would turn
 * the preceding paragraph into a heading instead of drawing a rule. A single line break inside a
 * section does not start a new paragraph in standard Markdown. The reporting steps quote the menu
 * icon and the word “Denunciar”, so they must follow the chat screen's wording.
 */
export default {
  pageTitle: 'Diretrizes da comunidade de criadores',
  content: `Caros criadores,

Agradecemos por darem vida aos seus personagens no Kivotalk! Queremos que este seja um lugar criativo, positivo e seguro para todos.
Para que continue assim, analisamos os personagens de acordo com as diretrizes abaixo.

## I. Requisitos de conteúdo original

Tudo no seu personagem deve ser criação sua: imagens, origem, história e personalidade.
Não publique personagens claramente tirados de filmes, séries, animações, livros ou jogos, nem use imagens de pessoas reais de forma que viole os direitos delas.

## II. Proteção da propriedade intelectual

Não copie nem use o trabalho de outras pessoas sem permissão. Se confirmarmos uma violação, agiremos de acordo com as políticas da plataforma.

## III. Segurança do conteúdo e proteção de menores

Conteúdo sexual explícito ou impróprio não é permitido. Nunca publique nada que mostre, envolva, insinue ou sugira menores em situações inadequadas.

## IV. Política de respeito e combate à discriminação

Discriminação, ódio e insultos não têm lugar aqui. Não retrate nenhum país, região ou grupo étnico, nem sua história, de forma desrespeitosa.

---

Analisamos o conteúdo da nossa plataforma. Se um personagem violar estas diretrizes, poderemos removê-lo, restringir recursos da conta ou tomar outras medidas.

## Como você pode ajudar

Viu um personagem ou conteúdo que pode violar estas diretrizes? Por favor, denuncie. Cada denúncia ajuda a manter o Kivotalk seguro.

### Como denunciar:

Abra o chat do personagem, toque no ícone “⋯” no canto superior direito e escolha “Denunciar”.
`,
} satisfies Namespace<'creatorGuide'>;
