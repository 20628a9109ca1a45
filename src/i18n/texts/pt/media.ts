import type { media as english } from '../en/media';
import type { Translation } from '../types';

export const media: Translation<typeof english> = {
  audio: {
    permissionNotGranted: 'Precisamos de permissão para enviar mensagens de voz.',
  },
  video: {
    video: 'Vídeo',
    ccNotAvailable: 'Não há legendas disponíveis para este vídeo.',
  },
  image: {
    gif: 'GIF',
  },
  imageUpload: {
    upload: 'Upload',
    embedLink: 'Incorporar link',
    unsplash: 'Unsplash',
    emptyUploadsTitle: 'Nenhum arquivo',
    emptyUploadsDescription: 'Escolha um arquivo para enviar.',
    emptyEmbedLinkTitle: '',
    emptyEmbedLinkDescription: '',
    emptyUnsplashTitle: '',
    emptyUnsplashDescription: '',
    chooseFile: 'Escolher arquivo',
    remove: 'Remover',
    cancel: 'Cancel',
  },
  gif: {
    placeholder: 'Buscar no GIPHY',
    noGifsFound: 'Nenhum GIF encontrado',
  },
  tipTap: {
    video: 'Vídeo',
  },
  fixedInput: {
    send: 'Enviar',
    notSent: 'Não enviado',
    mayNotHaveArrived: 'Talvez não tenha chegado',
    sending: 'Enviando…',
    looking: 'Verificando se já chegou…',
    tryAgain: 'Tentar novamente',
    edit: 'Editar',
    delete: 'Excluir',
    open: 'Abrir',
    close: 'Fechar',
    replyTo: 'Resposta a {{name}}',
    editOfMessage: 'Edição de uma mensagem',
    mayHaveArrived: 'Pode ser que já tenha chegado. Editar mesmo assim?',
    fieldIsTaken: 'Primeiro envie ou apague o que está no campo.',
  },
  writtenFor: {
    room: 'Para {{name}}',
    post: 'Comentário em "{{name}}"',
    postIn: 'Comentário em {{name}}',
    space: 'Postagem em {{name}}',
    support: 'Pedido ao suporte',
    invitations: 'Convite',
    live: 'Live',
  },
  fileKinds: { image: 'Imagem', video: 'Vídeo', file: 'Arquivo', audio: 'Mensagem de voz' },
  mentions: {
    noUserFound: 'Nenhum usuário encontrado.',
    nothingFound: 'Nada encontrado.',
    notifyEveryone: 'Notificar todas as pessoas deste espaço',
  },
};
