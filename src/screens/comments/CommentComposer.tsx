import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';
import { GifBrowserProvider } from '@/richText/composer/gifs/GifBrowserProvider';
import { RichTextFixedInput } from '@/richText/composer/RichTextFixedInput';

import type { CommentThread } from './useCommentThread';

/** Not every post has a title. */
const getPlaceName = ({ name, space }: Post) =>
  name ? t('writtenFor.post', { name }) : t('writtenFor.postIn', { name: space?.name ?? '' });

type CommentComposerProps = { thread: CommentThread; canRecordAudio?: boolean };

/** The bar in which comments and replies are written, above the keyboard. */
export function CommentComposer({ thread, canRecordAudio = false }: CommentComposerProps) {
  if (!thread.canComment && !thread.hasWords) return null;
  return (
    <GifBrowserProvider>
      <AnimatedKeyboardAwareView>
        <RichTextFixedInput
          forwardRef={thread.editorRef}
          draftKey={thread.draftKey}
          outboxKey={thread.outboxKey}
          placeName={thread.post && getPlaceName(thread.post)}
          answers={thread.answers}
          newestId={thread.newestId}
          findSent={thread.findSent}
          onInputSubmit={thread.send}
          isLoading={thread.isSending}
          placeholder={t(thread.isReplying ? 'post.replyPlaceholder' : 'post.commentPlaceholder')}
          canAttach
          canRecordAudio={canRecordAudio}
          confirmModalText={t('post.confirmModal')}
          shouldShowSpaceMention={false}
          spaceId={thread.post?.space?.id}
        />
      </AnimatedKeyboardAwareView>
    </GifBrowserProvider>
  );
}
