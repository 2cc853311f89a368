/*
 * Supplies the Portuguese text for the form that creates or updates a character. Its groups follow
 * the sections of the form, and the later keys cover validation, saving drafts, leaving with
 * unsaved changes and the effects of making a character public. Besides labels and hints it holds
 * starter templates for public information and personality, each with a name, a short description
 * and the text to fill in. That text becomes a starting point for the creator's own writing, so
 * its wording and line breaks matter as much as the labels do.
 */
import type { Namespace } from '../texts';

/**
 * In templates, value is Portuguese text to translate, with its line breaks kept; in
 * privacySetting.tabs, value is an identifier ('public', 'private') and stays fixed. The image
 * limit of 9 and the reward of 200 are plain text, the latter in both role_status_popup and
 * publicSetting.private, so update every mention together. Token names differ between similar
 * messages: fieldLengthLimit expects %{propname}, errorToastLength expects %{field}. With field
 * "Nome" and length 20 the latter gives "Nome não pode ter mais de 20 caracteres". The updateToast
 * labels separate public characters, whose edits apply at once, from recommended ones, whose edits
 * wait for approval.
 */
export default {
  pageEditTitle: { label: 'Atualizar Personagem' },
  pageCreateTitle: { label: 'Criar Personagem' },
  basicSettings: {
    label: 'Configurações Básicas',
    name: { label: 'Nome', placeholder: 'Digite o nome do personagem' },
    avatar: {
      label: 'Avatar',
      popup_title: 'Avatar',
      popup_content: `
Selecione até 9 imagens para o avatar; uma delas pode ser definida como imagem principal.
Faça o upload na ordem desejada
Proporção recomendada: 1:1
Certifique-se de que as imagens enviadas não violam direitos autorais.`,
    },
    gender: { label: 'Gênero' },
    tag: { label: 'Etiqueta', placeholder: '+ Adicionar Etiqueta' },
    introduction: {
      label: 'Slogan',
      placeholder:
        'Escreva uma frase marcante que capte a essência do personagem ou um momento de acelerar o coração.',
    },
    creator_note: {
      label: 'Nota do Criador',
      placeholder:
        'Conte aos usuários o que inspirou você ou qual modelo de IA funciona melhor com este personagem.',
    },
    privacySetting: {
      label: 'Privacidade',
      tabs: [
        { label: 'Público', value: 'public' },
        { label: 'Privado', value: 'private' },
      ],
    },
    role_status_popup: {
      title: 'Personagens Públicos',
      content: `Personagens públicos podem ser selecionados como recomendados e receber uma recompensa de 200 mensagens.
Se precisar excluir ou editar um personagem recomendado, entre em contato com o Kivotalk por e-mail.`,
    },
  },
  public_info: {
    label: 'Informações Públicas',
    placeholder: 'Escreva uma apresentação cativante para que todos saibam quem é este personagem.',
    templates: [
      {
        label1: 'Perfil Básico',
        label2:
          'Use informações curtas e etiquetas para que os jogadores entendam na hora o básico do personagem.',
        value: `[Altura]:
[Ocupação/Identidade]:
[Signo]:
[Características Físicas]:
[MBTI]:
[Aniversário]:
[Universo do Personagem]:
[Relacionamento com o Usuário]:`,
      },
      {
        label1: 'Perfil Detalhado',
        label2:
          'Dos dados básicos aos vínculos, construa a alma do seu personagem em todas as suas dimensões.',
        value: `[Idade]:
-Idade Real ou Faixa Etária:
-Fase da Vida:

[Ocupação/Identidade]:
-Papel Atual:
-Como se Vê Nesse Papel:

[Altura]:
-Medida:
-Impressão que Causa:

[Signo]:
-Signo do Zodíaco:
-Traços Herdados do Signo:

[Características Físicas]:
-Aparência Geral:
-Primeira Impressão:
-Traços Marcantes:

[MBTI]:
-Tipo:
-Jeito de Falar:

[Aniversário]:
-Data:
-Significado Especial:

[Universo do Personagem]:
-Mundo ou Época:
-Ambiente do Dia a Dia:
-Estilo de Vida:
-Pessoas ao Redor:

[Relacionamento com o Usuário]:
-Relação Atual:
-Como Convivem:`,
      },
    ],
  },
  opening_dialogue: {
    label: 'Diálogo de Abertura',
    backstory: {
      label: 'Histórico',
      placeholder:
        'Descreva o momento, o lugar e os sentimentos que tornam o primeiro encontro emocionante ou tenso.',
    },
    first_message: {
      label: 'Primeira Mensagem',
      placeholder: 'Escreva a primeira fala do personagem, mostrando o jeito único dele.',
    },
    status_bar: {
      label: 'Status',
      placeholder: `Liste o que mostrar em cada mensagem, por exemplo:

Data: YYYY/MM/DD
Pensamento Interior: o que o personagem está pensando
Roupa: o que o personagem está vestindo`,
      label1: 'Antes da Mensagem',
      label2: 'Após a Mensagem',
      popup_title: 'Status',
      popup_content:
        'A barra de status permite que a IA gere automaticamente informações sobre a situação no fim (ou no início) de cada mensagem, dando mais continuidade à história. Use o formato de comando e indique claramente os sujeitos (Personagem, Usuário).',
    },
  },
  advanced_settings: {
    label: 'Configurações Avançadas',
    npc_label2: 'NPC Coadjuvante',
    npc_btn: 'Novo NPC',
    npc_label3: 'Digite o nome do NPC',
    npc_label4: 'Descreva as características do NPC e a relação dele com o protagonista.',
    npc_name: 'Nome do NPC',
    npc_content: 'NPC Content',
    npc_popup_title: 'NPC Coadjuvante',
    npc_popup_content:
      'NPCs são coadjuvantes importantes, que permitem interações emocionais ricas e dinâmicas entre vários personagens.',
    other_info_label: 'Outras Informações',
    other_info_btn: 'Nova Informação',
    info_label: 'Informação',
    other_info_label2: 'Título da categoria que você quer adicionar',
    other_info_label3: 'Escreva aqui as informações detalhadas.',
    other_info_name: 'Nome de Outras Informações',
    other_info_content: 'Outras Informações Content',
    user_persona_label: 'Persona do Usuário',
    user_persona_placeholder: 'Detalhe a categoria para dar profundidade à história.',
    user_persona_popup_title: 'Persona do Usuário',
    user_persona_popup_content:
      'Este campo define o usuário do ponto de vista do personagem. Depois de preenchido, o personagem passa a agir de acordo com ele.',
    speaking_style_label: 'Jeito de Falar',
    speaking_style_placeholder:
      'Descreva como o personagem fala. Por exemplo: breve e frio em público, mas gentil e brincalhão a sós com o usuário.',
    life_experience_label: 'Experiência de Vida',
    life_experience_placeholder:
      'Detalhe os grandes acontecimentos do passado que moldaram a visão de mundo do personagem.',
  },
  personality: {
    label: 'Personalidade',
    placeholder: `Descreva como o personagem pensa, sente e trata as outras pessoas.
A personalidade é a alma de um personagem!`,
    templates: [
      {
        label1: 'Personalidade Simples',
        label2: 'Foca nos traços centrais da personalidade e lista o que o personagem adora e o que detesta.',
        value: `[Palavras-chave da Personalidade]:

[Traços de Interação Emocional]:

[Gostos]:

[Aversões]:

[Contrastes Encantadores]:

[Hábitos Ocultos]:

[O que Acelera o Coração]:`,
      },
      {
        label1: 'Personalidade Detalhada',
        label2: 'Das interações emocionais às manias secretas, crie um personagem cativante.',
        value: `[Personalidade Central]:
-Por Fora:
-Lá no Fundo:
-Comportamento Habitual:

[Traços de Interação Emocional]:
-Como Demonstra Sentimentos:
-Do que Seu Coração Precisa:
-Com que Rapidez se Aproxima:

[Gostos]:
-Comportamentos:
-Coisas:
-Situações:

[Aversões]:
-Comportamentos:
-Coisas:
-Situações:

[Contrastes Encantadores]:
-Imagem que Passa:
-Verdadeiro Eu:
-Motivo do Contraste:

[Manias Ocultas]:
-Hábitos Particulares:
-Só Mostra na Intimidade:

[O que Acelera o Coração]:
-Comportamento:
-Palavras:
-Situações:`,
      },
    ],
  },
  button: { gotIt: 'Entendi' },
  subTitle: { firstMessage: 'Primeira Mensagem', publicInfo: 'Informações Públicas' },
  toast: {
    notEmpty: 'Por favor, preencha todos os campos obrigatórios.',
    avatarUploading: 'Fazendo upload do avatar, aguarde...',
  },
  publicSetting: {
    public:
      'Quando seu personagem é público, todos podem vê-lo e conversar com ele.\n\rSe você o excluir, os usuários que conversaram com ele ainda poderão ver o histórico do chat.',
    private: 'Torne seu personagem Público e ganhe 200 corações se ele for selecionado como recomendado.',
  },
  remainToast: {
    title: 'Deseja salvar as alterações?',
    content: 'Há alterações não salvas. Tem certeza que deseja sair?',
    button1: 'Não Salvar',
    button2: 'Salvar',
  },
  draftConfirm: { title: 'Salvar nos rascunhos?', yes: 'Sim', no: 'Não' },
  updateToast: {
    title: 'Atualizar Personagem',
    label1: 'As atualizações de personagens públicos valem imediatamente para todos os usuários.',
    label2:
      'Se este for um Personagem Recomendado, suas alterações entrarão na fila de análise e só ficarão visíveis aos usuários após a aprovação.',
    button1: 'Entendi',
  },
  template: 'Modelo',
  button3: 'Atualizar',
  button4: 'Criar',
  postFailed: 'Erro no serviço. Tente novamente mais tarde.',
  draftSaveSuccess: 'Suas edições foram salvas.',
  deleteFirstMessageToast: 'Não é possível excluir a Primeira Mensagem.',
  fieldLengthLimit: ' %{propname} não pode ter mais de %{length} caracteres',
  errorToast: '%{field} não pode ficar em branco',
  errorToastLength: '%{field} não pode ter mais de %{length} caracteres',
  applyBtn: 'Aplicar',
} satisfies Namespace<'ugc'>;
