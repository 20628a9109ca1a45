import type { MemberSummary } from '@/data/members/records';

type Messaging = Pick<MemberSummary, 'messaging_enabled' | 'can_receive_dm_from_current_member'>;

type MessagingStatus = {
  canMessage: boolean;
  /** "group_disabled": takes messages from this member, but no part in groups. */
  status: 'enabled' | 'disabled' | 'group_disabled';
};

/** Whether a member may be added to those who are to get a message. */
export function getCanMessageMember(
  member: Messaging,
  firstSelectedMember: Messaging | undefined,
  isGroup: boolean,
): MessagingStatus {
  const takesMessages = Boolean(member.messaging_enabled);
  const canBeReached = Boolean(member.can_receive_dm_from_current_member);
  if (!isGroup) {
    return canBeReached
      ? { canMessage: takesMessages, status: 'enabled' }
      : { canMessage: false, status: 'disabled' };
  }
  if (firstSelectedMember?.messaging_enabled === false) {
    return { canMessage: false, status: 'disabled' };
  }
  if (!takesMessages) {
    return { canMessage: false, status: canBeReached ? 'group_disabled' : 'disabled' };
  }
  return { canMessage: canBeReached, status: 'enabled' };
}
