import type { Author } from '@/data/posts/records';
import type { CommunityMemberTag } from '@/data/session/records';
import { t } from '@/i18n/translate';

const createRoleTag = (id: number, name: string): CommunityMemberTag => ({
  id,
  name,
  emoji: '',
  display_format: 'label',
  is_public: true,
  is_background_enabled: true,
});

/** The tags that others see beside the author's name on a screen, the role first. */
export function getShownTags(
  { roles, member_tags }: Pick<Author, 'roles' | 'member_tags'>,
  routeName: string,
): CommunityMemberTag[] {
  // Answers without tags come from places where the role is not to be told either.
  if (!Array.isArray(member_tags)) return [];

  const tags = member_tags.filter(
    ({ is_public, display_locations: places }) =>
      is_public &&
      places?.post_bio !== false &&
      (routeName !== 'MembersDirectory' || places?.member_directory),
  );
  if (roles?.includes('admin')) return [createRoleTag(1, t('account.admin')), ...tags];
  if (roles?.includes('moderator')) return [createRoleTag(2, t('account.moderator')), ...tags];
  return tags;
}
