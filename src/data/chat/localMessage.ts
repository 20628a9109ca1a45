import type { Attachment, TipTapDoc } from '@/data/richText/records';

import type { ChatRoom, ChatRoomMessage } from './records';

type PickedImage = {
  type: 'image';
  uri: string;
  fileName?: string | null;
  fileSize?: number;
  width: number;
  height: number;
};

type PickedFile = { type: 'file'; uri: string; name: string; mimeType?: string; size?: number };

/** What the pickers give; an item that was taken out again leaves an empty record. */
export type PickedAttachment = PickedImage | PickedFile | { type?: undefined };

type NewMessage = {
  body: TipTapDoc;
  chatDetails?: ChatRoom;
  inputAttachments?: PickedAttachment[];
};

/** The message as the server will send it back, made from what the device knows. */
export function mountUpdatedChatMessage({
  body,
  chatDetails,
  inputAttachments,
}: NewMessage): ChatRoomMessage {
  const now = new Date().toISOString();
  const participant = chatDetails?.current_participant;
  return {
    id: 0,
    body: body.content[0]?.text ?? '',
    replies_count: 0,
    chat_room_participant_id: participant?.id ?? 0,
    created_at: now,
    sent_at: now,
    updated_at: now,
    deleted_at: null,
    chat_room_id: chatDetails?.id ?? 0,
    chat_room_uuid: chatDetails?.uuid ?? '',
    embedded: false,
    thread_participant_avatar_urls: [],
    total_thread_participants_count: 0,
    parent_message_id: null,
    rich_text_body: {
      attachments: getAttachmentsWithoutEmptyObject(inputAttachments),
      body,
      kovalo_ios_fallback_text: '',
      inline_attachments: [],
      sgids_to_object_map: {},
      community_members: [],
    },
    sender: {
      id: participant?.id ?? 0,
      name: participant?.name ?? '',
      community_member_id: participant?.community_member_id ?? 0,
      user_public_uid: participant?.user_public_uid ?? '',
      avatar_url: participant?.avatar_url ?? '',
    },
    reactions: [],
  };
}

/** Shows picked items from the device until their uploads take their place. */
export function getAttachmentsWithoutEmptyObject(
  items: PickedAttachment[] | undefined,
): Attachment[] | undefined {
  return items?.flatMap((item): Attachment[] => {
    if (item.type === 'image') return [toImage(item)];
    if (item.type === 'file') return [toFile(item)];
    return [];
  });
}

const toImage = ({ uri, fileName, fileSize = 0, width, height }: PickedImage): Attachment => ({
  filename: fileName || uri,
  content_type: 'image/png',
  image_variants: { original: uri, thumbnail: uri, small: uri, medium: uri, large: uri },
  metadata: { identified: true, width, height, analyzed: true },
  byte_size: fileSize,
  type: 'image',
  url: uri,
  signed_id: '',
});

const toFile = ({ uri, name, mimeType, size = 0 }: PickedFile): Attachment => ({
  filename: name,
  content_type: mimeType || 'application/pdf',
  metadata: { identified: true, analyzed: true },
  byte_size: size,
  type: 'file',
  url: uri,
  signed_id: '',
});
