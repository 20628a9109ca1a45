import type { general as english } from '../en/general';
import type { Translation } from '../types';

export const general: Translation<typeof english> = {
  common: {
    cancel: 'Cancelar',
  },
  modal: {
    done: 'Concluído',
    confirm: 'Confirmar',
    save: 'Salvar',
    cancel: 'Cancelar',
    share: 'Compartilhar',
    discardQuestion: 'Descartar o que você escreveu?',
    discard: 'Descartar',
    keepWriting: 'Continuar escrevendo',
  },
  controls: {
    retry: 'Tentar novamente',
    close: 'Fechar',
    previous: 'Anterior',
    next: 'Próxima',
    bold: 'Negrito',
    italic: 'Itálico',
    underline: 'Sublinhado',
    strikethrough: 'Tachado',
    recordAudio: 'Gravar áudio',
    cancelRecording: 'Cancelar gravação',
    addRecording: 'Adicionar gravação',
    retryUpload: 'Enviar novamente',
    removeAttachment: 'Remover anexo',
    searchAuthor: 'Buscar autor',
    image: 'Imagem {{position}}',
    imageOptions: 'Opções da imagem',
    imagePreview: 'Prévia da imagem',
    readNotifications: 'Marcar notificações como lidas',
    spaceDetails: 'Detalhes do espaço',
    loading: 'Carregando',
    progress: 'Progresso',
    playbackPosition: 'Posição da reprodução',
    embeddedPage: 'Página incorporada',
    locked: 'Bloqueado',
    unread: 'Não lida',
  },
  errors: {
    failed: 'Algo deu errado.',
    advice: 'Tente novamente ou entre em contato com o suporte se o erro persistir.',
    unableToDeleteComment:
      'Não foi possível excluir o comentário. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    somethingWentWrong:
      'Algo deu errado. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    unableToFetchSpaces:
      'Não foi possível carregar os espaços desta comunidade. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    unableToCreatePost:
      'Não foi possível criar a postagem. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    unableToCreateComment:
      'Não foi possível comentar nesta postagem. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    unableToSendMessage:
      'Não foi possível enviar a mensagem. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    unableToArchiveNotification:
      'Não foi possível arquivar a notificação. Tente novamente ou entre em contato com o suporte se o erro persistir.',
    userHasNoAccount:
      'Este e-mail não tem uma conta na comunidade ou está inativo. Tente outro e-mail.',
    fileMaxSize: 'Tamanho máximo de arquivo excedido. Selecione um arquivo de até 75 MB.',
    stillUploading: 'Ainda não foi enviado: um arquivo está sendo carregado.',
    uploadFailed: 'Não foi possível enviar um arquivo. Tente de novo ou remova-o.',
    unreadableFiles: 'Não foi possível ler {{names}}.',
    unreadableSelection: 'Não foi possível ler um arquivo, e nada foi adicionado.',
    notFound: 'Não encontrado.',
    communityGone: 'Você não está mais em {{name}}',
    requestFailed: 'Algo deu errado.',
    noAnswer: 'Não houve resposta. O que você enviou pode ter chegado mesmo assim.',
    unanswered: 'Não houve resposta.',
    checkConnection: 'Verifique sua conexão e tente novamente.',
    isKept: 'O que você preencheu foi mantido.',
    hasArrived: 'O que você enviou chegou, afinal.',
    changesAreUnsent:
      'O que você alterou depois ainda está aqui. Se enviar agora, os dois estarão lá.',
    serviceUnavailable: 'Serviço indisponível.',
    serviceUnavailableDescription:
      'Estamos fazendo melhorias na nossa infraestrutura e voltaremos em breve. Desculpe o transtorno!',
    unableToOpenURL: 'Não foi possível abrir o link. Tente copiá-lo e abri-lo em um navegador.',
    unableToReactToMessage: 'Não foi possível reagir à mensagem.',
    empty_comment: 'Escreva algo ou adicione um anexo antes de enviar.',
  },
  screenTitles: {
    feed: 'Feed',
    membersDirectory: 'Membros',
    addMembers: 'Adicionar membros',
    back: 'Voltar',
    goLive: 'Entre ao vivo com {{appName}}',
  },
  notFound: {
    back: 'Ir para a tela inicial!',
    title: 'Esta tela não existe.',
  },
  bottomSheetOptions: {
    cancel: 'Cancelar',
    remove: 'Remover',
    selectAnOption: 'Selecione uma opção',
  },
  contextMenu: {
    gridView: 'Ver em grade',
    listView: 'Ver em lista',
  },
  facePile: {
    likedBy: 'Curtido por',
    and: 'e',
    others: 'outros',
  },
  time: {
    dayFirstLetter: 'd',
    hourFirstLetter: 'h',
    minuteFirstLetter: 'm',
  },
  link: {
    insertLink: 'Adicionar link',
    link: 'Link',
    title: 'Título',
    actions: {
      copy: 'Copiar link',
      open: 'Abrir link',
      cancel: 'Cancelar',
    },
    copied: 'Link copiado para a área de transferência',
  },
  updateToLatestVersion: 'Toque para instalar a atualização',
  updating: 'Baixando...',
};
