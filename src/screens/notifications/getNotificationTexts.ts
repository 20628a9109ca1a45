import type { Notification } from '@/data/notifications/records';

type SentencePiece = { text: string; type: 'subhead' | 'subhead-semibold' };

const EMPHASISED = ['actor_name', 'notifiable_title'];
const USUAL_STRUCTURE = ['actor_name', 'display_action', 'notifiable_title'];

/** What a notification says, piece by piece. */
export function getNotificationTexts(notification: Notification): SentencePiece[] {
  const structure = notification.notification_text_structure;
  const isGiven = Array.isArray(structure) && structure.length > 0;
  return (isGiven ? structure : USUAL_STRUCTURE).map((name) => {
    const value = Object.hasOwn(notification, name) && notification[name as keyof Notification];
    return {
      // The server's structure also holds words of the sentence itself.
      text: String(value || (isGiven ? name : '')),
      type: EMPHASISED.includes(name) ? 'subhead-semibold' : 'subhead',
    };
  });
}
