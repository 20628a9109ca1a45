export const media = {
  audio: {
    permissionNotGranted: 'We need permission to send voice messages.',
  },
  video: {
    video: 'Video',
    ccNotAvailable: 'Captions are not available for this video.',
  },
  image: {
    gif: 'GIF',
  },
  imageUpload: {
    upload: 'Upload',
    embedLink: 'Embed link',
    unsplash: 'Unsplash',
    emptyUploadsTitle: 'No uploads',
    emptyUploadsDescription: 'Choose a file to upload it.',
    emptyEmbedLinkTitle: '',
    emptyEmbedLinkDescription: '',
    emptyUnsplashTitle: '',
    emptyUnsplashDescription: '',
    chooseFile: 'Choose file',
    remove: 'Remove',
    cancel: 'Cancel',
  },
  gif: {
    placeholder: 'Search GIPHY',
    noGifsFound: 'No GIFs found',
  },
  tipTap: {
    video: 'Video',
  },
  fixedInput: {
    send: 'Send',
    notSent: 'Not sent',
    sending: 'Sending…',
    looking: 'Checking whether it has arrived…',
    tryAgain: 'Try again',
    edit: 'Edit',
    delete: 'Delete',
    open: 'Open',
    close: 'Close',
    replyTo: 'Reply to {{name}}',
    editOfMessage: 'Edit of a message',
    mayHaveArrived: 'It may have arrived already. Edit it all the same?',
    fieldIsTaken: 'First send or delete what is in the field.',
  },
  fileKinds: { image: 'Image', video: 'Video', file: 'File', audio: 'Voice message' },
  mentions: {
    noUserFound: 'No user found.',
    nothingFound: 'Nothing found.',
    notifyEveryone: 'Notify everyone in this space',
  },
};
