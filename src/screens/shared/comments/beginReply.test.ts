import { takeReply } from '@/data/drafts/moveDraft';
import type { Outgoing } from '@/data/drafts/records';
import { getDraft, readDraft, changeDraft } from '@/data/drafts/store';

import { beginReply } from './beginReply';

const greeted = { name: 'Ben', rich_text_field_sgid: 'ben' } as never;
const lost = [{ text: '<div>Yes</div>', key: '1' } as Outgoing];

test.each([
  ['just written', Date.now(), undefined, 'Yes', undefined],
  // They would slip into what is being written.
  ['old', 0, undefined, '', 'Ben'],
  // Found on the platform only as it was sent.
  ['in doubt', Date.now(), lost, '', '<div>Yes</div>'],
])(
  '"Reply" and words from the comment\'s own screen: %s',
  async (name, writtenAt, tries, text, waiting) => {
    await readDraft(name);
    changeDraft(name, (draft) => ({ ...draft, text: '<div>Yes</div>', writtenAt, tries }));
    const begun = takeReply(name, 1);
    expect(getDraft(name)!.text).toBe('');
    const empty = { text: '', files: [], sent: [], aside: [] };
    const reply = beginReply({ commentId: 1, greeted, begun })(empty);
    expect(reply).toMatchObject({ text: expect.stringContaining(text), answers: { commentId: 1 } });
    expect(reply.text.includes('Yes')).toBe(text === 'Yes');
    expect(reply.aside).toEqual(
      waiting ? [expect.objectContaining({ text: expect.stringContaining(waiting) })] : [],
    );
  },
);
