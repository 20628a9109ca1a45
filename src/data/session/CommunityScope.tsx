import { type ReactNode, use } from 'react';

import { useCommunitiesContext } from './CommunitiesContext';
import { CommunityContext } from './CommunityContext';
import { CommunityMemberContext } from './CommunityMemberContext';
import { useGetCurrentCommunityMemberApi } from './queries';

type CommunityScopeProps = {
  /** Absent, or unknown to the member: the current one. */
  communityId?: number | string;
  children: ReactNode;
};

/**
 * What is drawn inside belongs to the given community, while the current one stays as it is: a link
 * may lead to a single post of another community. Sheets and headers are drawn elsewhere.
 */
export function CommunityScope({ communityId, children }: CommunityScopeProps) {
  const outer = use(CommunityContext);
  const { communities = [] } = useCommunitiesContext();
  const { currentCommunity } = outer;
  const community = communities.find(({ id }) => id === Number(communityId)) ?? currentCommunity;
  return (
    <CommunityContext value={{ ...outer, currentCommunity: community }}>
      <MemberScope isOther={community?.id !== currentCommunity?.id}>{children}</MemberScope>
    </CommunityContext>
  );
}

function MemberScope({ isOther, children }: { isOther: boolean; children: ReactNode }) {
  const outer = use(CommunityMemberContext);
  const { data } = useGetCurrentCommunityMemberApi({ enabled: isOther });
  const member = data ?? null;
  const value = isOther
    ? { currentCommunityMember: member, isAdmin: Boolean(member?.roles?.admin) }
    : outer;
  return <CommunityMemberContext value={value}>{children}</CommunityMemberContext>;
}
