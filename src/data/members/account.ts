import { deleteRecord } from '@/api/deleteRecord';
import { fetchRequest } from '@/api/fetchRequest';
import { useMutate, useMutation } from '@/api/query/useMutation';
import { getDeactivateAccountUrl, getInviteMembersUrl } from '@/api/urls/account';
import { useCommunityId } from '@/data/session/useCommunityId';

/** Deletes the member's account for good. */
export function useDeactivateAccountApi() {
  const communityId = useCommunityId();
  const { mutateAsync, isLoading } = useMutation(() =>
    deleteRecord(getDeactivateAccountUrl({ communityId })),
  );
  return { deactivateAccount: () => mutateAsync(), isLoading };
}

type Invitations = {
  community_members: { email: string }[];
  notify_in_email: boolean;
  give_admin_privileges: boolean;
  member_tag_ids?: number[];
};

/** Asks people into the community by e-mail; only administrators may. */
export function useInviteMembersApi() {
  const communityId = useCommunityId();
  const inviteMembers = useMutate((invitations: Invitations) =>
    fetchRequest(
      getInviteMembersUrl({ communityId }),
      {
        method: 'POST',
        body: JSON.stringify(invitations),
        failure: 'inviteMembers.inviteFailed',
      },
      true,
    ),
  );
  return { inviteMembers };
}
