/*
 * Works out, one input event at a time, which text the suggestions are for. The state is not
 * changed in place: followInput takes the current one and returns the next, so it serves as a
 * reducer.
 */
import type { MentionTrigger } from '../editorTypes';

export const noTrigger: MentionTrigger = { text: '', isMentioning: false, initialChar: '' };

export const startTrigger = (character: '@' | '#'): MentionTrigger => ({
  text: character,
  isMentioning: true,
  initialChar: character,
});

type Input = { inputType: string; data: string | null };

/** Follows what is typed behind "@" or "#". */
export function followInput(trigger: MentionTrigger, { inputType, data }: Input): MentionTrigger {
  const isTyped = inputType === 'insertText' || inputType === 'insertCompositionText';
  // Checked before all else, so that a new character starts over even behind another: "#" and then
  // "@" leaves "@".
  if (isTyped && (data === '@' || data === '#')) return startTrigger(data);
  if (!trigger.isMentioning) return trigger;
  if (inputType === 'deleteContentBackward') return { ...trigger, text: trigger.text.slice(0, -1) };
  if (data === null) return trigger;
  if (inputType === 'insertText') return { ...trigger, text: trigger.text + data };
  // A keyboard that composes words gives the whole word with each letter.
  if (inputType === 'insertCompositionText') {
    // Replaces what was collected: "#w" followed by "we" becomes "#we", where appending would give
    // "#wwe".
    return { ...trigger, text: (trigger.initialChar || '@') + data };
  }
  return trigger;
}
