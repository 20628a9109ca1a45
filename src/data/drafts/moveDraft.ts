import { giveBack } from './changes';
import type { Draft } from './records';
import { changeDraft, getDraft, isEmpty, NOTHING, setHeir } from './store';

/**
 * Takes what is written at a place that is gone to another one, with what is still on its way from
 * there. Tells whether there was anything.
 */
export function moveDraft(from: string, to: string): boolean {
  const { text = '', files = [], sent = [], aside = [] } = getDraft(from) ?? {};
  const written = [...aside, { text, files }].filter((one) => !isEmpty(one));
  if (written.length + sent.length === 0) return false;
  changeDraft(from, () => ({ ...NOTHING, sent: [], aside: [] }));
  setHeir(from, to);
  changeDraft(to, (draft) => ({
    ...written.reduce<Draft>(
      (held, one) => giveBack({ text: one.text, files: one.files })(held),
      draft,
    ),
    sent: [...draft.sent, ...sent],
  }));
  return true;
}
