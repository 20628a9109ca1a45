type KnownReaction = { character: string; name: string };

/** By the key that the server knows them by. */
const KNOWN_REACTIONS: ReadonlyMap<string, KnownReaction> = new Map([
  ['thumbsup', { character: '👍', name: 'Thumbs Up' }],
  ['heart', { character: '❤️', name: 'Heart' }],
  ['joy', { character: '😂', name: 'Joy' }],
  ['open_mouth', { character: '😮', name: 'Open Mouth' }],
  ['cry', { character: '😢', name: 'Cry' }],
  ['pray', { character: '🙏', name: 'Pray' }],
  ['tada', { character: '🎉', name: 'Ta Da' }],
]);

export const KNOWN_REACTIONS_SET: ReadonlySet<string> = new Set(KNOWN_REACTIONS.keys());

export const getEmojiBasedOnKey = (key: string): string =>
  KNOWN_REACTIONS.get(key)?.character ?? '';

/** For screen readers. */
export const getReactionName = (key: string): string => KNOWN_REACTIONS.get(key)?.name ?? '';
