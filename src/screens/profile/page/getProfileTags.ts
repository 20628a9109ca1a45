import { asList } from '@/api/query/asList';
import type { MemberPublicProfile } from '@/data/members/records';
import { getRoleTags } from '@/screens/members/author/getShownTags';

/** The role first. Members see all tags of their own, others only those meant for them. */
export function getProfileTags(
  { member_tags, roles }: Pick<MemberPublicProfile, 'member_tags' | 'roles'>,
  isOwn: boolean,
) {
  const tags = asList(member_tags).filter(
    (tag) => isOwn || (tag.is_public && tag.display_locations?.profile_page !== false),
  );
  return [...getRoleTags(roles ?? {}), ...tags];
}
