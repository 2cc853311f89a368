/*
 * Carries the Portuguese community guidelines as a page title and one Markdown string covering
 * banned content, the effects of a ban and penalties for creators.
 */
import type { Namespace } from '../texts';

/**
 * Indentation inside content is Markdown syntax. The three spaces before the nested dashes line up
 * with the text after "1. ", which makes them sub-items; with no indent they would form a separate
 * list and interrupt the numbering.
 */
export default {
  pageTitle: 'Diretrizes da Comunidade',
  content: `## Quais personagens são banidos

Todos devem se sentir seguros no Kivotalk. Banimos um personagem quando suas imagens, textos ou mensagens contêm qualquer um dos itens a seguir:

1. Conteúdo sexual que prejudica pessoas, como:
   - CSAM/CP ou qualquer conteúdo sexual que envolva menores
   - Violência sexual ou sexo sem consentimento
   - Imagens sexuais de pessoas reais
2. Violência extrema, como:
   - Tortura, crueldade ou gore
   - Apologia ao suicídio, à automutilação ou ao terrorismo
3. Ódio e assédio: ataques a pessoas por causa de raça, nacionalidade, religião, gênero, orientação sexual ou deficiência.

## O que acontece com um personagem banido

Quando um personagem é banido, isto muda para todos:

- Acesso: o personagem não pode mais ser encontrado no Kivotalk.
- Interação: não é possível enviar novas mensagens ao personagem.
- Histórico: você ainda pode ler suas conversas anteriores, mas não pode continuá-las.

## Penalidades para criadores

Qualquer pessoa pode errar. Mas, se você violar estas regras repetidamente, limitaremos sua conta.

Isto é o que muda para você:

- Perfil: sua página de perfil fica oculta.
- Novos personagens: você não pode mais criar nem publicar personagens públicos.
`,
} satisfies Namespace<'communityGuide'>;
