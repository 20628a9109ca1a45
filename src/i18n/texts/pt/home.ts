import type { home as english } from '../en/home';
import type { Translation } from '../types';

export const home: Translation<typeof english> = {
  home: {
    title: 'Início',
    spaces: 'Espaços',
    feed: 'Feed',
    members: 'Membros',
    bookmarks: 'Favoritos',
    leaderboard: 'Ranking',
    links: 'Links',
    courses: 'Cursos',
    events: 'Eventos',
    custom: 'Personalizado',
  },
  leftSendings: {
    mayBeMissing:
      'O que você enviou por último pode não ter chegado. Está guardado onde você escreveu.',
    open: 'Abrir',
    close: 'Fechar',
  },
  welcomeBanner: {
    video: 'Video',
  },
  defaultSpace: {
    seeNewPosts: 'Ver novas postagens',
    letsGo: 'Vamos lá',
    pinnedSpace: 'ESPAÇO FIXADO',
    exploreTheCommunity: 'Explore a comunidade',
    welcomeTo: 'Bem-vindo(a) ao {{communityName}}',
  },
  notifications: {
    title: 'Notificações',
    inbox: 'Caixa de entrada',
    mentions: 'Menções',
    threads: 'Threads',
    following: 'Seguindo',
    all: 'Todas',
    archived: 'Arquivadas',
    archive: 'Arquivar',
    ago: 'atrás',
    noNotifications: 'Nenhuma notificação',
    emptyFollowing: 'As postagens e os comentários que você segue aparecerão aqui.',
    empty: 'As notificações aparecerão aqui.',
    emptyArchived: 'As notificações arquivadas aparecerão aqui.',
    noMentions: 'Nenhuma menção',
    markedAsRead: 'Notificações marcadas como lidas',
    emptyMentionsDescription: 'As menções aparecerão aqui.',
    preferences: {
      title: 'Configurações de notificação',
      pushNotifications: 'Notificações push',
      email: 'Notificações por e-mail',
      inAppNotifications: 'Notificações no aplicativo',
      newActivity: 'Novas atividades',
      newPosts: 'Novas postagens',
    },
    choices: {
      all: 'Todas as mensagens',
      mention: '@Menções',
      never: 'Desativadas',
    },
    newActivity: {
      post_comment: 'Comentários nas minhas postagens',
      comment_reply: 'Respostas aos meus comentários',
      mention: 'Menções',
      direct_messages: 'Mensagens diretas',
      post_like: 'Curtidas nas minhas postagens',
      comment_like: 'Curtidas nos meus comentários',
      live: 'Lives e salas ao vivo',
      new_course_content: 'Novo conteúdo de cursos',
    },
  },
};
