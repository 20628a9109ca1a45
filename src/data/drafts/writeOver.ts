import { giveBack } from './afterSending';
import { noteShown, type } from './changes';
import type { Draft, Written } from './records';
import { NOTHING } from './store';

/**
 * Takes over what a field holds in place of `former`, its last text here. That is the whole draft,
 * but for a field whose words have moved among others, or are written on elsewhere by now.
 */
export const writeOver =
  (former: string, text: string, isTyped: boolean) =>
  (draft: Draft): Draft => {
    if (draft.text === former) return (isTyped ? type : noteShown)(text)(draft);
    const holds = (written: Written) => former !== '' && written.text.includes(former);
    const change = (written: Written) => written.text.replace(former, () => text);
    if (holds(draft)) return type(change(draft))(draft);
    const waiting = draft.aside.find(holds);
    if (waiting) {
      const changed = { ...waiting, text: change(waiting) };
      return { ...draft, aside: draft.aside.map((one) => (one === waiting ? changed : one)) };
    }
    return isTyped && text ? giveBack({ ...NOTHING, text })(draft) : draft;
  };
