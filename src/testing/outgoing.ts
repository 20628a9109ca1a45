import type { Outgoing, Written } from '@/data/writing/records';

let lastKey = 0;

/** Words of a line, as the composer hands them over. */
export const write = (words: string, more: Partial<Written> = {}): Outgoing => ({
  text: `<div>${words}</div>`,
  files: [],
  place: 'test',
  key: `test-${++lastKey}`,
  state: 'sending',
  since: Date.now() - 2000,
  ...more,
});
