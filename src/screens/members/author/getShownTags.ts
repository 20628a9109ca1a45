import { asList } from '@/api/query/asList';
import type { Author } from '@/data/posts/records';
import type { CommunityMemberTag, MemberRoles } from '@/data/session/records';
import { t } from '@/i18n/translate';

const createRoleTag = (id: number, name: string): CommunityMemberTag => ({
  id,
  name,
  emoji: '',
  display_format: 'label',
  is_public: true,
  is_background_enabled: true,
});

/** The tag that a role gives its holder; of both roles only the higher one shows. */
export function getRoleTags({ admin, moderator }: Partial<MemberRoles>): CommunityMemberTag[] {
  if (admin) return [createRoleTag(1, t('account.admin'))];
  return moderator ? [createRoleTag(2, t('account.moderator'))] : [];
}

/** The tags that others see beside the author's name on a screen, the role first. */
export function getShownTags(
  { roles, member_tags }: Pick<Author, 'roles' | 'member_tags'>,
  routeName: string,
): CommunityMemberTag[] {
  // Answers without tags come from places where the role is not to be told either.
  if (!Array.isArray(member_tags)) return [];

  const tags = member_tags.filter((tag) => {
    const places = tag?.display_locations;
    return (
      tag?.is_public &&
      places?.post_bio !== false &&
      (routeName !== 'MembersDirectory' || places?.member_directory)
    );
  });
  const ownRoles = asList(roles);
  const role = { admin: ownRoles.includes('admin'), moderator: ownRoles.includes('moderator') };
  return [...getRoleTags(role), ...tags];
}
