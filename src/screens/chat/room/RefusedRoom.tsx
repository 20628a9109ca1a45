import { useRef } from 'react';

import { NotFoundView } from '@/components/containers/NotFoundView';
import { useHasWords } from '@/data/writing/useHasWords';
import { t } from '@/i18n/translate';
import type { EditorHandle } from '@/richText/composer/editorTypes';

import { MessageComposer } from './MessageComposer';
import type { ChatRoomActions } from './useChatRoom';

type RefusedRoomProps = { room: ChatRoomActions; chatRoomUuid: string };

/** A room that the member may not see, or not any more. What was written for it stays in reach. */
export function RefusedRoom({ room, chatRoomUuid }: RefusedRoomProps) {
  const editor = useRef<EditorHandle>(null);
  const hasWords = useHasWords(chatRoomUuid);
  return (
    <>
      <NotFoundView
        title={t('communityNotFound.title')}
        description={t('communityNotFound.description')}
      />
      {hasWords && (
        <MessageComposer
          room={room}
          editor={editor}
          draftKey={chatRoomUuid}
          placeholder={t('chat.placeholder')}
        />
      )}
    </>
  );
}
