import type { Outgoing } from '@/data/writing/records';
import { readTarget, readWritten } from '@/richText/composer/readWritten';
import { getBeginning } from '@/utils/getBeginning';

const toLines = (texts: (string | undefined)[]) => texts.filter(Boolean).join('\n');

/** For whom or where it is, below that the member's own words, the files and why it failed. */
export function describeUnsent(outgoing: Outgoing, reason?: string) {
  const { from, answers, post, choices = {} } = outgoing;
  const { name, description }: { name?: string; description?: string } = choices;
  const text = readWritten({ ...outgoing, files: [] });
  const words = [post?.title, name, text, description].map((part = '') => getBeginning(part));
  const quote = toLines(words);
  const files = getBeginning(readWritten({ ...outgoing, text: '' }));
  const place = answers?.name ? undefined : from?.name;
  return toLines([readTarget(outgoing), place, quote && `"${quote}"`, files, reason]);
}
