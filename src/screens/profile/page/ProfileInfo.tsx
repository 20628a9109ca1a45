import { StyleSheet, View } from 'react-native';

import { MailIcon } from '@/components/icons/MailIcon';
import { Rows } from '@/components/lists/Rows';
import { useTheme } from '@/components/theme/useTheme';
import { Display, type DisplayProps } from '@/components/typography/Display';
import type { MemberPublicProfile } from '@/data/members/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { MemberTag } from '@/screens/members/author/MemberTag';

import { getProfileTags } from './getProfileTags';
import { ProfileField } from './ProfileField';
import { getListedFields, getVisibleText } from './profileFields';

type ProfileInfoProps = {
  account: MemberPublicProfile;
  isOwn: boolean;
  onSetActive: DisplayProps['onSetActive'];
};

/** What the member tells about themselves. */
export function ProfileInfo({ account, isOwn, onSetActive }: ProfileInfoProps) {
  const { labels } = useTheme();
  const { isAdmin } = useCommunityMemberContext();
  const tags = getProfileTags(account, isOwn);
  const bio = getVisibleText(account, 'bio');
  const publicFields = getListedFields(account.profile_fields?.visible, isAdmin);
  const privateFields = getListedFields(account.profile_fields?.not_visible, isAdmin);

  return (
    <>
      {account.email ? (
        <View style={styles.email}>
          <MailIcon size={16} color={labels.secondary} />
          <Display
            type="footnote"
            color={labels.tertiary}
            accessibilityLabel="Email"
            style={styles.address}
            selectable
            onSetActive={onSetActive}
          >
            {account.email}
          </Display>
        </View>
      ) : null}
      {tags.length > 0 && (
        <View style={styles.tags}>
          <Rows
            data={tags}
            // A role's id may be that of a tag, too.
            keyExtractor={({ id, name }) => `${id} ${name}`}
            renderItem={(tag) => <MemberTag tag={tag} />}
          />
        </View>
      )}
      {bio && (
        <Display accessibilityLabel="Bio" style={styles.bio} selectable onSetActive={onSetActive}>
          {bio}
        </Display>
      )}
      {publicFields.length + privateFields.length > 0 && (
        <View style={styles.fields}>
          <Rows
            data={publicFields}
            renderItem={(field) => <ProfileField field={field} onSetActive={onSetActive} />}
          />
          <Rows
            data={privateFields}
            renderItem={(field) => (
              <ProfileField field={field} isPrivate onSetActive={onSetActive} />
            )}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  email: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  address: { minWidth: 0 },
  bio: { maxWidth: '100%' },
  tags: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
  },
  fields: { width: '100%', marginTop: 8, gap: 16 },
});
