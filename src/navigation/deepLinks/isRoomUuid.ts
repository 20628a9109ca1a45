/**
 * Links and notifications name a room by any text. Only a real id may reach the room's screen,
 * since drafts are stored under it, beside the app's own entries.
 */
export const isRoomUuid = (text: unknown): text is string =>
  typeof text === 'string' && /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text);
