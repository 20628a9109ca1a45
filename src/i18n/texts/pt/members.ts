import type { members as english } from '../en/members';
import type { Translation } from '../types';

export const members: Translation<typeof english> = {
  account: {
    content: 'CONTEÚDO',
    socials: 'REDES SOCIAIS',
    posts: 'Postagens',
    comments: 'Comentários',
    spaces: 'Espaços',
    logout: 'Sair',
    version: 'Versão {{version}}',
    support: 'Suporte',
    blockUser: 'Bloquear',
    unblockUser: 'Desbloquear',
    inviteMembers: 'Convidar membros',
    manage: 'Gerenciar',
    blockedUsers: 'Membros bloqueados',
    emptyList: 'Você não bloqueou nenhum membro.',
    message: 'Mensagem',
    editProfile: 'Editar perfil',
    editProfileSuccess:
      'Perfil atualizado com sucesso. As mudanças podem levar alguns minutos para aparecer.',
    emptyField: 'Vazio',
    moderator: 'Moderador',
    admin: 'Admin',
    bookmarks: 'Favoritos',
    onlyVisibleToYou: 'Visível só para você',
    memberships: 'Assinaturas',
    notifications: 'Notificações',
  },
  accountPostList: {
    title: 'Postagens',
  },
  accountCommentList: {
    title: 'Comentários',
  },
  accountSpaceList: {
    title: 'Espaços',
  },
  bookmarks: {
    posts: {
      one: 'postagem',
      other: 'postagens',
    },
    comments: {
      one: 'comentário',
      other: 'comentários',
    },
    events: {
      one: 'evento',
      other: 'eventos',
    },
    courses: {
      one: 'curso',
      other: 'cursos',
    },
    lessons: {
      one: 'aula',
      other: 'aulas',
    },
    messages: {
      one: 'mensagem',
      other: 'mensagens',
    },
    noBookmarks: {
      male: 'Comece a salvar {{tab}} para mantê-los organizados.',
      female: 'Comece a salvar {{tab}} para mantê-las organizadas.',
    },
    emptyTitle: {
      posts: 'postagem',
      comments: 'comentário',
      events: 'evento',
      courses: 'aula',
      messages: 'mensagem',
      male: 'Nenhum {{tab}} adicionado aos favoritos',
      female: 'Nenhuma {{tab}} adicionada aos favoritos',
    },
    attachment: {
      one: 'anexo',
      other: 'anexos',
    },
    communityMember: 'membro',
    remove: 'Remover',
    removedBookmark: {
      male: 'Esse {{type}} foi deletado',
      female: 'Essa {{type}} foi deletada',
    },
    removeSuccess: 'Removido dos favoritos',
    addedSuccess: 'Salvo nos favoritos',
    untitledPost: 'Postagem sem título',
    directMessage: 'Mensagem direta',
  },
  gamification: {
    shortPointsToNextLevel: {
      one: '{{count}} ponto',
      other: '{{count}} pontos',
    },
    pointsToNextLevel: {
      one: '{{count}} ponto para subir de nível',
      other: '{{count}} pontos para subir de nível',
    },
    explanation: {
      howItWorks: 'Como funcionam os pontos?',
      pointsTitle: '1 curtida = 1 ponto',
      pointsDescription:
        'Cada curtida que você recebe em uma postagem ou em um comentário vale um ponto. Isso incentiva os membros a fazer boas contribuições e a reconhecer as dos outros com curtidas.',
      levelTitle: 'Níveis',
      levelDescription:
        'Conforme acumula pontos, você avança pelos níveis 1 a 9. Seu nível atual aparece no seu avatar, e os pontos que faltam para o próximo nível aparecem na página do seu perfil.',
      rewardsTitle: 'Recompensas',
      rewardsDescription:
        'De vez em quando, um administrador da comunidade pode dar pontos a você.',
    },
    highestLevel: 'Nível máximo!',
    emptyLeaderboardTitle: 'Ainda não há atividade suficiente',
    emptyLeaderboardDescription: 'Volte depois para ver os membros mais engajados',
    filters: {
      '7days': '7 dias',
      '30days': '30 dias',
      allTime: 'Todo o período',
    },
  },
  inviteMembers: {
    title: 'Convidar membros',
    inputPlaceholder: 'Digite os e-mails...',
    send: 'Enviar',
    inputDescription: 'Separe os e-mails com vírgulas.',
    memberTags: 'Tags de membros',
    memberTagsDescription: 'Toque para adicionar tags',
    notifyInEmail: 'Notificar por e-mail',
    giveAdminPrivileges: 'Dar privilégios de administrador',
    inviteSuccess: {
      one: 'Convite enviado',
      other: 'Convites enviados',
    },
    inviteFailed:
      'Não foi possível convidar os membros. Entre em contato com o suporte se o erro persistir.',
    invalidEmails: 'Digite e-mails válidos',
    serverError: 'Erro do servidor',
  },
  membersDirectory: {
    cancel: 'Cancelar',
    search: 'Buscar',
    filters: {
      name: 'Nome',
      nameIs: 'Nome é',
      email: 'E-mail',
      emailIs: 'E-mail é',
      headline: 'Headline',
      headlineIs: 'Headline é',
      bio: 'Bio',
      bioIs: 'Bio é',
      location: 'Localização',
      locationIs: 'Localização é',
      tag: 'Tags',
      tagIs: 'Tag é',
      noTags: 'Nenhuma tag',
      space: 'Espaço',
      spaceIs: 'Espaço é',
    },
  },
  membersBottomSheet: {
    participants: {
      one: '{{count}} participante',
      other: '{{count}} participantes',
    },
    likes: {
      one: '{{count}} curtida',
      other: '{{count}} curtidas',
    },
  },
  deactivateAccount: {
    title: 'Confirmar exclusão da conta',
    content:
      'Cuidado! Isso excluirá sua conta permanentemente e removerá todos os seus dados do nosso banco de dados. A exclusão é irreversível e pode levar algumas horas para ser concluída. Para voltar à comunidade, você terá que se cadastrar novamente. Tem certeza de que deseja excluir sua conta?',
  },
  contact: {
    menuTitle: 'Falar com o suporte',
    selectAnOption: 'Selecione uma opção',
    title: 'Envie uma mensagem para nós',
    typeTitle: 'Com o que você precisa de ajuda?',
    type: {
      bug: 'Relatar um problema',
      feedback: 'Dar feedback',
      question: 'Fazer uma pergunta',
    },
    areaTitle: 'Sobre o que é a sua mensagem?',
    area: {
      adminBilling: 'Cobrança do administrador',
      apps: 'Aplicativos',
      courses: 'Cursos',
      events: 'Eventos',
      liveStreamsAndRooms: 'Lives e salas ao vivo',
      memberAccess: 'Acesso de membros',
      paywalls: 'Paywalls',
      postsAndComments: 'Postagens e comentários',
      settings: 'Configurações',
      other: 'Outro',
    },
    textTitle: 'O que você encontrou?',
    addAttachment: 'Adicionar anexo',
    send: 'Enviar',
    success: 'Mensagem enviada com sucesso',
    isImportant: 'Isso está impedindo que eu e meus membros usemos a comunidade.',
    typeRequired: 'Selecione com o que você precisa de ajuda.',
    areaRequired: 'Selecione sobre o que é a sua mensagem.',
    textRequired: 'Conte o que você encontrou.',
  },
};
