import type { PushContent } from '@/device/push/types';

const ID_FIELDS = [
  'id',
  'community_id',
  'notifiable_id',
  'post_id',
  'space_id',
  'parent_comment_id',
  'message_id',
  'parent_message_id',
  'lesson_id',
  'push_notification_broadcast_id',
] as const;

const TEXT_FIELDS = ['notifiable_type', 'action_web_url', 'chat_room_uuid'] as const;

/** What a notification is about. */
export type PushNotificationPayload = {
  [Field in (typeof ID_FIELDS)[number]]?: number;
} & { [Field in (typeof TEXT_FIELDS)[number]]?: string } & {
  action?: string;
  test_notification?: boolean;
};

/**
 * The fields stand beside the body or, as JSON, in it; those beside it win, even when they are null.
 * Ids come as numbers or as text; 0 and empty texts stand for none.
 */
export function readPushPayload(data: NonNullable<PushContent['data']>): PushNotificationPayload {
  const body = parseBody(data.body);
  const read = (field: string) => (data[field] === undefined ? body[field] : data[field]);
  const ids = ID_FIELDS.map((field) => [field, Number(read(field)) || undefined]);
  const texts = TEXT_FIELDS.map((field) => [field, asText(read(field))]);
  return {
    ...Object.fromEntries([...ids, ...texts]),
    action: asText(body.action),
    test_notification: body.test_notification === true,
  };
}

const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The body may be plain text as well, which says nothing about the target. */
function parseBody(body: unknown): Record<string, unknown> {
  try {
    return Object(JSON.parse(String(body)));
  } catch {
    return {};
  }
}
