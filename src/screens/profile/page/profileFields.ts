import { asList } from '@/api/query/asList';
import type { MemberProfileField, MemberPublicProfile, ProfileLink } from '@/data/members/records';

/** What the member has filled in, as one text; undefined when there is nothing. */
export function getFieldInfo({ field_type, community_member_profile_field }: MemberProfileField) {
  const { text, textarea, community_member_choices } = community_member_profile_field ?? {};
  switch (field_type) {
    case 'textarea':
      return textarea || undefined;
    case 'select':
    case 'checkbox': {
      const values = asList(community_member_choices).flatMap(
        (choice) => choice.profile_field_choice?.value || [],
      );
      return values.join(', ') || undefined;
    }
    default:
      return text || undefined;
  }
}

/** The fields for the page's list: most built-in ones stand elsewhere, and only admins see gaps. */
export const getListedFields = (
  fields: MemberProfileField[] | null | undefined,
  isAdmin: boolean,
): MemberProfileField[] =>
  asList(fields).filter(
    (field) =>
      (isAdmin || getFieldInfo(field)) && (field.key === 'location' || !field.platform_field),
  );

type Profile = Pick<MemberPublicProfile, 'bio' | 'profile_info' | 'profile_fields'>;

/** The bio or a link, unless it is empty or the community doesn't show it. */
export function getVisibleText(
  { bio, profile_info, profile_fields }: Profile,
  key: 'bio' | ProfileLink,
): string | undefined {
  const isVisible =
    !profile_fields || asList(profile_fields.visible).some((field) => field.key === key);
  const text = key === 'bio' ? bio : profile_info?.[key];
  return (isVisible && text) || undefined;
}
