export const general = {
  common: {
    cancel: 'Cancel',
  },
  modal: {
    done: 'Done',
    confirm: 'Confirm',
    save: 'Save',
    cancel: 'Cancel',
    share: 'Share',
    discardQuestion: 'Discard what you have written?',
    discard: 'Discard',
    keepWriting: 'Keep writing',
  },
  /** What screen readers say of controls that show only an icon. */
  controls: {
    retry: 'Try again',
    close: 'Close',
    previous: 'Previous',
    next: 'Next',
    bold: 'Bold',
    italic: 'Italic',
    underline: 'Underline',
    strikethrough: 'Strikethrough',
    recordAudio: 'Record Audio',
    cancelRecording: 'Cancel Recording',
    addRecording: 'Add Recording',
    retryUpload: 'Retry Upload',
    removeAttachment: 'Remove Attachment',
    searchAuthor: 'Search Author',
    image: 'Image {{position}}',
    imageOptions: 'Image Options',
    imagePreview: 'Image Preview',
    readNotifications: 'Mark notifications as read',
    spaceDetails: 'Space Details',
    loading: 'Loading',
    progress: 'Progress',
    playbackPosition: 'Playback position',
    embeddedPage: 'Embedded page',
    locked: 'Locked',
    unread: 'Unread',
  },
  errors: {
    failed: 'Something went wrong.',
    advice: 'Please try again or contact support if the error persists.',
    unableToDeleteComment:
      'Unable to delete comment. Please try again or contact support if the error persists.',
    somethingWentWrong:
      'Something went wrong. Please try again or contact support if the error persists.',
    unableToFetchSpaces:
      'Unable to fetch spaces for current community. Please try again or contact support if the error persists.',
    unableToCreatePost:
      'Unable to create post. Please try again or contact support if the error persists.',
    unableToCreateComment:
      'Unable to comment at this post. Please try again or contact support if the error persists.',
    unableToSendMessage:
      'Unable to send message. Please try again or contact support if the error persists.',
    unableToArchiveNotification:
      'Unable to archive notification. Please try again or contact support if the error persists.',
    userHasNoAccount:
      'This email does not have a community account or is inactive. Please try a different email.',
    fileMaxSize: 'File size limit exceeded. Please select a file up to 75 MB.',
    stillUploading: 'Not sent yet: a file is still being uploaded.',
    uploadFailed: 'A file could not be uploaded. Try it again or remove it.',
    unreadableFiles: 'Could not read {{names}}.',
    unreadableSelection: 'A file could not be read, so nothing was added.',
    notFound: 'Not found.',
    communityGone: 'You are no longer in {{name}}',
    requestFailed: 'Request failed.',
    noAnswer: 'No answer came. What you sent may have arrived all the same.',
    unanswered: 'No answer came.',
    checkConnection: 'Check your connection and try again.',
    isKept: 'What you entered is kept.',
    hasArrived: 'What you sent has arrived after all.',
    changesAreUnsent:
      'What you have changed since is still here. If you send it now, both will be there.',
    serviceUnavailable: 'Service unavailable.',
    serviceUnavailableDescription:
      "We're making some upgrades to our infrastructure and will be back online shortly. Sorry about the inconvenience!",
    unableToOpenURL: 'Could not open the URL. Please try to copy and open in a browser.',
    unableToReactToMessage: 'Unable to react to message.',
    empty_comment: 'Write something or add an attachment first.',
  },
  screenTitles: {
    feed: 'Feed',
    membersDirectory: 'Members',
    addMembers: 'Add members',
    back: 'Back',
    goLive: 'Go live with {{appName}}',
  },
  notFound: {
    back: 'Go to home screen!',
    title: "This screen doesn't exist.",
  },
  bottomSheetOptions: {
    cancel: 'Cancel',
    remove: 'Remove',
    selectAnOption: 'Select an option',
  },
  contextMenu: {
    gridView: 'Grid view',
    listView: 'List view',
  },
  facePile: {
    likedBy: 'Liked by',
    and: 'and',
    others: 'others',
  },
  time: {
    dayFirstLetter: 'd',
    hourFirstLetter: 'h',
    minuteFirstLetter: 'm',
  },
  ordinals: {
    one: '{{count}}st',
    two: '{{count}}nd',
    three: '{{count}}rd',
    other: '{{count}}th',
  },
  link: {
    insertLink: 'Add Link',
    link: 'Link',
    title: 'Title',
    actions: {
      copy: 'Copy link',
      open: 'Open link',
      cancel: 'Cancel',
    },
    copied: 'Link copied to clipboard',
  },
  updateToLatestVersion: 'Tap to install update',
  updating: 'Updating...',
};
