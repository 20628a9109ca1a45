/*
 * Draws the mails as cards in the order in which the world's mailbox holds them, and returns a
 * title and body of the kind that `sendPage` takes.
 */
import type { World } from '../world/types';
import { escapeHtml } from './html';

/** Every e-mail of the world, newest first. */
export function mailboxPage({ mailbox }: World) {
  // The slice takes hours, minutes and seconds out of an ISO time.
  const mails = mailbox.map(
    (mail) => `<article>
      <div class="soft">To ${escapeHtml(mail.to)}, ${mail.sentAt.slice(11, 19)} UTC</div>
      <strong>${escapeHtml(mail.subject)}</strong>
      ${mail.code ? `<div class="code">${mail.code}</div>` : ''}
      <div>${escapeHtml(mail.text)}</div></article>`,
  );
  return {
    title: 'Mailbox',
    body: `<h1>Mailbox</h1><p class="soft">All e-mails that this platform has sent. Reload for new ones.</p>
      ${mails.join('') || '<p>Nothing yet: ask for a code in the app.</p>'}`,
  };
}
