import { useLayoutEffect, useState } from 'react';

import { UnansweredError } from '@/api/UnansweredError';
import { UnavailableError } from '@/api/UnavailableError';
import { useInviteMembersApi } from '@/data/members/account';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';
import type { ScreenProps } from '@/routes/routes';
import { useMemberTagsBottomSheet } from '@/screens/shared/memberTags/MemberTagsBottomSheetProvider';

import { InviteMembersTemplate } from './InviteMembersTemplate';
import { parseEmails } from './parseEmails';
import { SendButton } from './SendButton';

/** Invites people to the community by e-mail. */
export function InviteMembersScreen({ navigation }: ScreenProps<'InviteMembersScreen'>) {
  const [emails, setEmails] = useState('');
  const [notifyInEmail, setNotifyInEmail] = useState(true);
  const [giveAdminPrivileges, setGiveAdminPrivileges] = useState(false);
  const { selectedMemberTags, clearSelectedMemberTags, openMemberTagsBottomSheet } =
    useMemberTagsBottomSheet();
  const { inviteMembers, isLoading } = useInviteMembersApi();

  const send = () => {
    const addresses = parseEmails(emails);
    if (!addresses) return showToast(t('inviteMembers.invalidEmails'));
    const invitations = {
      community_members: addresses.map((email) => ({ email })),
      notify_in_email: notifyInEmail,
      give_admin_privileges: giveAdminPrivileges,
      ...(selectedMemberTags.length > 0 && {
        member_tag_ids: selectedMemberTags.map(({ id }) => id),
      }),
    };
    void inviteMembers(invitations).then(
      () => {
        clearSelectedMemberTags();
        if (navigation.isFocused()) navigation.goBack();
        showToast(t('inviteMembers.inviteSuccess', { count: addresses.length }));
      },
      (error: Error) => {
        // An outage has been said by the request itself.
        if (error instanceof UnavailableError) return;
        const reason = error instanceof UnansweredError ? t('errors.noAnswer') : error.message;
        if (reason) showAlert(t('inviteMembers.serverError'), reason);
        else showToast(t('inviteMembers.inviteFailed'));
      },
    );
  };

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <SendButton isEnabled={emails !== ''} isLoading={isLoading} onPress={send} />
      ),
    });
  });

  return (
    <InviteMembersTemplate
      emails={emails}
      setEmails={setEmails}
      notifyInEmail={notifyInEmail}
      setNotifyInEmail={setNotifyInEmail}
      giveAdminPrivileges={giveAdminPrivileges}
      setGiveAdminPrivileges={setGiveAdminPrivileges}
      selectedMemberTags={selectedMemberTags}
      openMemberTagsBottomSheet={() =>
        void openMemberTagsBottomSheet({ allowMultiSelection: true })
      }
      isLoading={isLoading}
    />
  );
}
