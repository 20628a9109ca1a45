import { useAskFirst } from '@/components/sheets/useAskFirst';
import { useBlockedUsersContext } from '@/data/members/BlockedUsersContext';
import type { MemberPublicProfile } from '@/data/members/records';
import { useReportContentApi } from '@/data/moderation/mutations';
import { useCommunityId } from '@/data/session/useCommunityId';
import { showAlert } from '@/device/alert/alert';
import { t } from '@/i18n/translate';

import { ProfileContentSecondaryRow } from './ProfileContentSecondaryRow';

/** Keeps the member's content from this device, or tells the administrators about them. */
export function OtherMemberRows({ account }: { account: MemberPublicProfile }) {
  const { id, name, avatar_url } = account;
  const communityId = useCommunityId();
  const { isUserBlocked, addUserToBlockedList, removeUserFromBlockedList } =
    useBlockedUsersContext();
  const { reportContent, isLoading } = useReportContentApi();
  const askFirst = useAskFirst();
  const isBlocked = isUserBlocked(id);

  const toggleBlock = () =>
    isBlocked
      ? removeUserFromBlockedList(id)
      : addUserToBlockedList({ communityMemberId: id, name, avatarUrl: avatar_url ?? '' });

  const report = () => {
    const content = { contentId: id, contentType: 'CommunityMember' };
    reportContent({ ...content, communityId, reason: 'Other' }).then(
      () => showAlert('Report user', 'User was successfully reported to the admin.'),
      () => {}, // The mutation has told the member.
    );
  };

  return (
    <>
      <ProfileContentSecondaryRow
        label={t(isBlocked ? 'account.unblockUser' : 'account.blockUser')}
        onPress={toggleBlock}
      />
      <ProfileContentSecondaryRow
        label="Report"
        onPress={() =>
          !isLoading &&
          askFirst({ title: t('account.reportUser', { name }), action: 'Report' }, report)
        }
      />
    </>
  );
}
