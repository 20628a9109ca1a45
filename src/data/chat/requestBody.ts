import type { TipTapDoc } from '@/data/richText/records';

type Message = {
  parentMessageId?: number;
  /** Text from rooms, a number from threads. */
  chatParticipantId: number | string;
  body: TipTapDoc;
  /** Signed ids of uploads. */
  attachments?: string[];
};

export const mountTipTapRequestBody = ({
  parentMessageId,
  chatParticipantId,
  body,
  attachments,
}: Message) =>
  JSON.stringify(
    {
      parent_message_id: parentMessageId || undefined,
      chat_room_participant_id: chatParticipantId,
      rich_text_body: { attachments, body },
    },
    // The platform gives the names itself.
    (key, value: unknown) => (key === 'kovalo_ios_fallback_text' ? undefined : value),
  );
