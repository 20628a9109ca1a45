import { t } from '@/i18n/translate';
import { getBeginning } from '@/utils/getBeginning';

/** Names a message or comment before it is deleted, and the replies that go with it. */
export function nameWithReplies(text?: string | null, repliesCount = 0) {
  const replies = t(repliesCount === 1 ? 'chatThread.reply' : 'chatThread.replies');
  return [getBeginning(text ?? ''), repliesCount > 0 && `+ ${repliesCount} ${replies}`]
    .filter(Boolean)
    .join('\n');
}
