/*
 * Maps the action of a notification to a small coloured disc with a white icon. The discs are
 * built once when the module loads, and a table gives each known action its disc, several actions
 * sharing one. The lookup at the end reads that table and returns undefined for an action it
 * doesn't hold.
 */
import type { ComponentType, ReactElement } from 'react';
import { View } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { CommentIcon } from '@/components/icons/CommentIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { EditIcon } from '@/components/icons/EditIcon';
import { FlagIcon } from '@/components/icons/FlagIcon';
import { HeartIcon } from '@/components/icons/HeartIcon';
import { LiveIcon } from '@/components/icons/LiveIcon';
import { MentionIcon } from '@/components/icons/MentionIcon';
import { ReplyIcon } from '@/components/icons/ReplyIcon';

/**
 * The side is both width and height, and half of it is the radius: 20 gives a radius of 10, a full
 * circle. The icon stays at 12 whatever the side.
 */
type DiscProps = { Icon: ComponentType<IconProps>; color: string; side?: number };

/** Lies on the actor's picture. */
const Disc = ({ Icon, color, side = 20 }: DiscProps) => (
  <View
    style={{
      width: side,
      height: side,
      borderRadius: side / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color,
    }}
  >
    <Icon size={12} stroke="white" strokeWidth={2} />
  </View>
);

/**
 * React elements are immutable, so one element can be shown on many cards at once.
 */
const post = <Disc Icon={EditIcon} color="#4262F0" />;
const like = <Disc Icon={HeartIcon} color="#E0457B" />;
const mention = <Disc Icon={MentionIcon} color="#8A55D7" />;
const comment = <Disc Icon={CommentIcon} color="#1F8A5B" />;
const reply = <Disc Icon={ReplyIcon} color="#167F92" />;
/**
 * At a side of 18 the icon of 12 has 3 left around it, against 4 on the other discs.
 */
const review = <Disc Icon={FlagIcon} color="#B86A00" side={18} />;
const live = <Disc Icon={LiveIcon} color="#D93636" />;
const event = <Disc Icon={CalendarIcon} color="#C2562A" />;

/**
 * The keys are the action strings as they arrive. Only own keys count in the lookup, so an action
 * such as 'toString' doesn't pick up an inherited function.
 */
const drawings: Record<string, ReactElement> = {
  add: post,
  like,
  mention,
  comment_mention: mention,
  course_comment: comment,
  comment,
  reply,
  add_moderator: mention,
  community_member_flagged_post: review,
  community_member_flagged_comment: review,
  flagged_community_member_new_post: review,
  flagged_community_member_new_comment: review,
  live_stream_went_live: live,
  live_stream_added_as_cohost: live,
  event_reminder: event,
};

/** The drawing for what happened; what a later release reports has none. */
export const getNotificationIcon = (action: string) =>
  Object.hasOwn(drawings, action) ? drawings[action] : undefined;
