import { type ReactNode, useRef } from 'react';

import { NotFoundView } from '@/components/containers/NotFoundView';
import { useHasWords } from '@/data/writing/useHasWords';
import { t } from '@/i18n/translate';
import type { EditorHandle } from '@/richText/composer/editorTypes';

import { ChatProviders } from './ChatProviders';
import { MessageComposer } from './MessageComposer';
import { useChatRoom } from './useChatRoom';

type ClosedRoomProps = {
  /** Empty when nobody knows it any more. */
  chatRoomUuid?: string | null;
  /** What the room's space shows to those outside. */
  children?: ReactNode;
};

/** A room that the member may not see, or not any more. What was written for it stays in reach. */
export function ClosedRoom({ chatRoomUuid, children }: ClosedRoomProps) {
  const uuid = chatRoomUuid ?? '';
  const room = useChatRoom({ chatRoomUuid: uuid, isEnabled: false });
  const editor = useRef<EditorHandle>(null);
  const hasWords = useHasWords(uuid);
  return (
    <>
      {children ?? (
        <NotFoundView
          title={t('communityNotFound.title')}
          description={t('communityNotFound.description')}
        />
      )}
      {hasWords && (
        <ChatProviders>
          <MessageComposer
            room={room}
            editor={editor}
            draftKey={uuid}
            placeholder={t('chat.placeholder')}
          />
        </ChatProviders>
      )}
    </>
  );
}
