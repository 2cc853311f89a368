/*
 * Supplies the Portuguese guide to creating a character as one long Markdown string. It walks
 * through the creation form in order, from basic settings and public information to personality,
 * opening dialogue and advanced settings, and ends with a checklist before publishing. Section
 * names, the "Modelo" button and the "+ Adicionar Etiqueta" prompt repeat labels from the ugc
 * texts, so renaming one there leaves readers looking for something that no longer exists unless
 * the guide follows. The same holds for the limit of 9 avatar images.
 */
import type { Namespace } from '../texts';

/**
 * The double backslashes matter: in a template literal \\[Idade\\] yields \[Idade\], which
 * Markdown shows as plain [Idade]. Unescaped, lines of the form [Idade]: resemble link definitions
 * and could vanish from the rendered page. Keep the blank line before each ---, because directly
 * under text it turns that text into a heading instead of drawing a rule. Two leading spaces nest
 * the example slogans under their bullet. A backtick in the prose would end the string, and a
 * dollar sign followed by an opening brace would start an interpolation, so either needs escaping.
 */
export default {
  content: `## Guia Completo de Criação de Personagens: Como Criar do Zero um Personagem de Sucesso

Boas-vindas, criador! Este guia acompanha você passo a passo pelo formulário do personagem: da primeira ideia até um personagem com quem os jogadores adoram conversar.

---

📖 Sumário

Configurações Básicas: Defina a Alma do Seu Personagem
- Escolha um nome que fique na memória
- Escreva um slogan que desperte curiosidade
- Encontre o estilo certo para o avatar

Informações Públicas: Cause uma Primeira Impressão Cativante
- Perfil básico e perfil detalhado
- Como preencher os campos

Personalidade: Traga Profundidade e Contraste
- Personalidade central e interação
- "Gap Moe" (um contraste encantador) e limites

Diálogo de Abertura: Crie o Primeiro Encontro Perfeito
- Histórico e clima
- O gancho da primeira mensagem
- Como usar o status

Configurações Avançadas: Construa um Universo Completo
- NPC coadjuvante
- Outras informações
- A persona do usuário

Revisão Final: Checklist Antes de Publicar

---

Configurações Básicas: Defina a Alma do Seu Personagem

Os jogadores decidem nos três primeiros segundos se querem conhecer seu personagem. Estas configurações são a primeira coisa que eles veem.

Informações Básicas
- Nome: prefira um nome curto e fácil de lembrar. Você pode acrescentar um título, como "Leon, o Guarda da Noite".
- Gênero: escolha masculino, feminino ou outros. Isso influencia como o personagem se vê e se expressa.

Avatar
- Envie até 9 imagens e escolha uma delas como avatar principal.

💡 Dica: imagens nítidas e quadradas (1:1) ficam melhores.

Etiqueta (Tag)
- Toque em "+ Adicionar Etiqueta" e digite uma palavra que descreva seu personagem. Os jogadores encontram os personagens pelas etiquetas.
- Bons exemplos são "Tsundere", "De época", "Campus" e "Yandere".

Slogan
- Este é o campo mais importante: uma frase que dê aos jogadores vontade de começar a conversar.
- 🧐 Compare: "Ele é um estudante legal" diz muito pouco. Já estes dois slogans despertam curiosidade:
  - ✅ De acelerar o coração: "Esqueceu o guarda-chuva de novo? Ótimo. Então vamos ter que dividir o meu."
  - ✅ Contraste: "O juiz mais severo da cidade, que chora com qualquer vídeo de gatinho."

Nota do Criador
- Este é o seu espaço para falar com os jogadores. Conte o que inspirou você, onde encontrar você nas redes sociais ou qual modo de chat você recomenda.

Privacidade
- Público: todos os jogadores podem encontrar seu personagem e conversar com ele.
- Privado: só você pode conversar com ele. É ideal para testes ou uso pessoal.

---

Informações Públicas: Cause uma Primeira Impressão Cativante

Isto é o que os jogadores e a IA descobrem primeiro sobre seu personagem.
Toque em "Modelo", aplique um dos dois modelos e preencha os campos.

🔹 Modelo 1: Perfil Básico
- Campos disponíveis: escreva algumas palavras em cada campo e deixe de fora os que não forem necessários.

\\[Idade\\]:
\\[Altura\\]:
\\[Ocupação/Identidade\\]:
\\[Signo\\]:
\\[Características Físicas\\]:
\\[MBTI\\]:
\\[Aniversário\\]:
\\[Universo do Personagem\\]:
\\[Relacionamento com o Usuário\\]:

💡 Dica: seja breve. Os jogadores devem entender o básico logo de cara.

🔹 Modelo 2: Perfil Detalhado
- Campos com dicas: as linhas abaixo de cada campo mostram o que escrever ali.

\\[Idade\\]:
- Idade Real ou Faixa Etária:
- Fase da Vida:

\\[Ocupação/Identidade\\]:
- Papel Atual:
- Como se Vê Nesse Papel:

\\[Altura\\]:
- Medida:
- Impressão que Causa:

\\[Signo\\]:
- Signo do Zodíaco:
- Traços Herdados do Signo:

\\[Características Físicas\\]:
- Aparência Geral:
- Primeira Impressão:
- Traços Marcantes:

\\[MBTI\\]:
- Tipo:
- Jeito de Falar:

\\[Aniversário\\]:
- Data:
- Significado Especial:

\\[Universo do Personagem\\]:
- Mundo ou Época:
- Ambiente do Dia a Dia:
- Estilo de Vida:
- Pessoas ao Redor:

\\[Relacionamento com o Usuário\\]:
- Relação Atual:
- Como Convivem:

---

Personalidade: Traga Profundidade e Contraste

A personalidade é o "cérebro" do personagem. Ela define como ele pensa, sente e responde.

1. Personalidade aparente: como o personagem se comporta com estranhos? Por exemplo: frio e orgulhoso.
2. Personalidade verdadeira: o que se esconde por trás disso? Por exemplo: tímido e com medo da solidão. Esse contraste é o "Gap Moe".
3. Gostos e aversões: cite coisas concretas, como "gosta de dias de chuva, odeia que mintam para ele".
4. O que acelera o coração: que palavras ou gestos fazem o coração do personagem bater mais forte?
5. Limites: o que o personagem jamais faria ou perdoaria?

---

Diálogo de Abertura: Crie o Primeiro Encontro Perfeito

Histórico
- Descreva o momento, o lugar e o clima do primeiro encontro.
- Exemplo: "É meia-noite e o último trem acabou de partir. Só restam vocês dois na plataforma."

Primeira Mensagem
- A primeira mensagem precisa de um gancho: algo que dê vontade de responder.

💡 Dica: comece com uma ação e termine com uma pergunta aberta.

- Exemplo: (Ele desliza uma xícara de chocolate quente pelo balcão.) "Você chegou tarde hoje. O que aconteceu?"

Status: mostra o estado do personagem no fim ou no início de cada mensagem. Por exemplo:

📅 Data: YYYY/MM/DD
💭 Pensamento Interior: tomara que ela fique mais um pouco.
👔 Roupa: camisa branca com as mangas dobradas

---

Configurações Avançadas: Construa um Universo Completo

NPC Coadjuvante
Acrescente outras figuras à história, como um rival, um seguidor fiel ou até um bicho de estimação. Elas trazem reviravoltas e emoções fortes.

Outras Informações
Esta é a enciclopédia secreta do seu mundo. Registre lendas, armas, magias ou mapas, e o personagem vai conhecer tudo isso.

Persona do Usuário
Decida quem o jogador é nesta história: um amigo de infância ou um criminoso procurado? Isso define o tom com que o personagem fala com ele.

---

Revisão Final: Checklist Antes de Publicar

1. O slogan chama a atenção?
2. É fácil responder à primeira mensagem?
3. O status aparece corretamente?
4. Há algum erro de digitação?

Tudo pronto? Então publique seu personagem e que comece a primeira conversa!✨
`,
} satisfies Namespace<'ugcGuide'>;
