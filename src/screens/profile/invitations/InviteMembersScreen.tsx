import { useLayoutEffect } from 'react';

import { UnansweredError } from '@/api/UnansweredError';
import { UnavailableError } from '@/api/UnavailableError';
import { useDraftedForm } from '@/data/drafts/useDraftedForm';
import { useInviteMembersApi } from '@/data/members/account';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { useFormOnItsWay } from '@/routes/useFormOnItsWay';
import { useMemberTagsBottomSheet } from '@/screens/shared/memberTags/MemberTagsBottomSheetProvider';

import { InviteMembersTemplate, UNTOUCHED_FORM } from './InviteMembersTemplate';
import { parseEmails } from './parseEmails';
import { SendButton } from './SendButton';

/** Invites people to the community by e-mail. */
export function InviteMembersScreen({ navigation }: ScreenProps<'InviteMembersScreen'>) {
  const place = `invitations-${useCommunityId()}`;
  const { form, change, send } = useDraftedForm(place, UNTOUCHED_FORM);
  const { selectedMemberTags, clearSelectedMemberTags, openMemberTagsBottomSheet } =
    useMemberTagsBottomSheet();
  const { inviteMembers, mutationKey } = useInviteMembersApi();
  const isSending = useFormOnItsWay(mutationKey, navigation.goBack);

  const submit = () => {
    const addresses = parseEmails(form.text);
    if (!addresses) return showToast(t('inviteMembers.invalidEmails'));
    const invitations = {
      community_members: addresses.map((email) => ({ email })),
      notify_in_email: form.notifyInEmail,
      give_admin_privileges: form.giveAdminPrivileges,
      ...(selectedMemberTags.length > 0 && {
        member_tag_ids: selectedMemberTags.map(({ id }) => id),
      }),
    };
    send(async () => {
      await inviteMembers(invitations).catch(tellFailure);
      clearSelectedMemberTags();
      showToast(t('inviteMembers.inviteSuccess', { count: addresses.length }));
    });
  };

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <SendButton isEnabled={form.text !== ''} isLoading={isSending} onPress={submit} />
      ),
    });
  });

  return (
    <InviteMembersTemplate
      form={form}
      onChange={change}
      selectedMemberTags={selectedMemberTags}
      openMemberTagsBottomSheet={() =>
        void openMemberTagsBottomSheet({ allowMultiSelection: true })
      }
      isSending={isSending}
    />
  );
}

function tellFailure(error: Error): never {
  const reason = error instanceof UnansweredError ? t('errors.noAnswer') : error.message;
  // An outage has been said by the request itself.
  if (!(error instanceof UnavailableError)) {
    if (reason) showAlert(t('inviteMembers.serverError'), reason);
    else showToast(t('inviteMembers.inviteFailed'));
  }
  throw error;
}
