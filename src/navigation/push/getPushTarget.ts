import { getSpaceScreenBySpaceId } from '@/data/spaces/getSpaceScreen';
import { navigationRef } from '@/routes/navigationRef';
import type { Target } from '@/routes/routes';
import { toSpaceMessage } from '@/routes/toSpaceMessage';

import type { PushNotificationPayload } from './pushPayload';

/**
 * The screen that a notification leads to, if any. The order of the rules counts. The way into
 * another community closes whatever is open.
 */
export async function getPushTarget(
  push: PushNotificationPayload,
  { isOfOtherCommunity = false } = {},
): Promise<Target | undefined> {
  const { notifiable_type, notifiable_id, community_id, post_id, space_id, action_web_url } = push;

  if (notifiable_type === 'Comment') return getCommentTarget(push);
  if (push.chat_room_uuid) {
    return getRoomTarget(push, push.chat_room_uuid, !isOfOtherCommunity && areTabsCovered());
  }
  if (notifiable_type === 'ChatRoomMessage') {
    return toSpaceMessage({
      spaceId: space_id,
      lessonId: push.lesson_id,
      parentMessageId: push.parent_message_id,
    });
  }

  if (notifiable_type === 'Post' && post_id) {
    return {
      screen: 'PostDetailsScreen',
      params: {
        postId: post_id,
        communityId: String(community_id),
        spaceId: space_id,
        isComingFromPushNotification: true,
      },
    };
  }
  if (notifiable_type === 'Courses::Lesson' && space_id && community_id) {
    return getSpaceScreenBySpaceId(space_id, community_id);
  }
  if (isLive(notifiable_type) && action_web_url) {
    return { screen: 'LiveStreamWebViewScreen', params: { url: action_web_url } };
  }
  if (notifiable_type === 'CommunityMember' && notifiable_id) {
    return { screen: 'MemberScreen', params: { memberId: String(notifiable_id) } };
  }
  return undefined;
}

const isLive = (type?: string) => type === 'Live::Room' || type === 'LiveStreams::Room';

/** A reply shows beneath its comment. */
function getCommentTarget(push: PushNotificationPayload): Target | undefined {
  const { notifiable_id, parent_comment_id, post_id, space_id } = push;
  if (!notifiable_id || !post_id) return undefined;
  return {
    screen: 'SingleCommentScreen',
    params: {
      commentId: parent_comment_id ?? notifiable_id,
      postId: post_id,
      spaceId: space_id,
      replyIdToScroll: parent_comment_id && notifiable_id,
      isComingFromPushNotification: true,
    },
  };
}

function getRoomTarget(push: PushNotificationPayload, uuid: string, isAboveTabs: boolean): Target {
  const { message_id, parent_message_id } = push;
  const room = {
    screen: 'ChatRoomScreen',
    params: {
      chatRoom: { uuid },
      scrollToMessageId: parent_message_id ?? message_id,
      parentMessageId: parent_message_id,
    },
  } as const;
  // Going to the tabs would close what covers them, such as a post that is being written.
  if (isAboveTabs) return room;
  return {
    screen: 'Root',
    params: { screen: 'MessagesTab', params: { ...room, initial: false } },
  };
}

/** Whether a screen lies above the tabs. None does while the signed-in app is being built. */
function areTabsCovered() {
  const inFront = navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1);
  return Boolean(inFront && inFront.name !== 'Root');
}
