import { Divider } from '@/components/stacks/Divider';
import type { MemberPublicProfile, ProfileLink } from '@/data/members/records';
import { t } from '@/i18n/translate';

import { getVisibleText } from './profileFields';
import { ProfileSection } from './ProfileSection';
import { ProfileSocialContentRow, type SocialKind } from './ProfileSocialContentRow';

/** In the order in which they are listed. */
const links: [SocialKind, ProfileLink][] = [
  ['twitter', 'twitter_url'],
  ['facebook', 'facebook_url'],
  ['linkedin', 'linkedin_url'],
  ['instagram', 'instagram_url'],
  ['website', 'website'],
];

/** The member's pages elsewhere. */
export function SocialsBlock({ account }: { account: MemberPublicProfile }) {
  if (!links.some(([, key]) => account.profile_info?.[key])) return null;
  return (
    <ProfileSection title={t('account.socials')}>
      <Divider />
      {links.map(([social, key]) => {
        const href = getVisibleText(account, key);
        return href && <ProfileSocialContentRow key={key} social={social} href={href} />;
      })}
    </ProfileSection>
  );
}
