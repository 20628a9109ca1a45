import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useSheet } from '@/components/sheets/useSheet';
import { useInviteMembersApi } from '@/data/members/account';
import { useCommunityId } from '@/data/session/useCommunityId';
import { getInvitationsPlace } from '@/data/writing/places';
import { useDraftedForm } from '@/data/writing/useDraftedForm';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { whenInFront } from '@/routes/whenInFront';
import { MemberTagsBottomSheet } from '@/screens/members/tags/MemberTagsBottomSheet';
import { toggleTag } from '@/screens/members/tags/toggleTag';

import { InviteMembersTemplate, UNTOUCHED_FORM } from './InviteMembersTemplate';
import { parseEmails } from './parseEmails';
import { SendButton } from './SendButton';

/** Invites people to the community by e-mail. */
export function InviteMembersScreen({ navigation }: ScreenProps<'InviteMembersScreen'>) {
  const place = getInvitationsPlace(useCommunityId());
  const name = t('writtenFor.invitations');
  const { isRead, form, change, send, isSending } = useDraftedForm(place, name, UNTOUCHED_FORM);
  // Left over from an earlier visit, it would make others administrators unnoticed.
  const endPrivileges = useEffectEvent(() => change({ giveAdminPrivileges: false }));
  useEffect(() => endPrivileges(), []);
  const tagSheet = useSheet('medium');
  const { inviteMembers } = useInviteMembersApi();

  const submit = () => {
    const addresses = parseEmails(form.text);
    if (!addresses) return showToast(t('inviteMembers.invalidEmails'));
    const invitations = {
      community_members: addresses.map((email) => ({ email })),
      notify_in_email: form.notifyInEmail,
      give_admin_privileges: form.giveAdminPrivileges,
      ...(form.tags.length > 0 && {
        member_tag_ids: form.tags.map(({ id }) => id),
      }),
    };
    send(async () => {
      await inviteMembers(invitations);
      showToast(t('inviteMembers.inviteSuccess', { count: addresses.length }));
      whenInFront(navigation, () => navigation.goBack());
    }, 'inviteMembers.serverError');
  };

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <SendButton isEnabled={form.text !== ''} isLoading={isSending} onPress={submit} />
      ),
    });
  });

  if (!isRead) return null;
  return (
    <>
      <InviteMembersTemplate
        form={form}
        onChange={change}
        onPressTags={() => void tagSheet.open()}
        isSending={isSending}
      />
      <MemberTagsBottomSheet
        bottomSheetRef={tagSheet.sheet}
        selectedTags={form.tags}
        onPressTag={(tag) => change(({ tags }) => ({ tags: toggleTag(tags, tag, true) }))}
      />
    </>
  );
}
