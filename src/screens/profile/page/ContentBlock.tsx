import { useNavigation } from '@react-navigation/native';

import type { MemberPublicProfile } from '@/data/members/records';
import { t } from '@/i18n/translate';
import type { AppNavigation } from '@/routes/routes';

import { ProfileContentRow } from './ProfileContentRow';
import { ProfileSection } from './ProfileSection';

type ContentBlockProps = { account: MemberPublicProfile; isOwn: boolean; onClose?: () => void };

/** What the member has written and joined, and their own bookmarks. */
export function ContentBlock({ account, isOwn, onClose }: ContentBlockProps) {
  const navigation = useNavigation<AppNavigation>();
  const { id: memberId } = account;

  const row = (label: string, count: number | undefined, open: () => void) => ({
    label,
    count: count ?? 0,
    disabled: !count,
    onPress: () => {
      onClose?.();
      open();
    },
  });

  return (
    <ProfileSection title={t('account.content')}>
      {isOwn && (
        <ProfileContentRow
          {...row(t('account.bookmarks'), account.bookmarks_count, () =>
            navigation.push('BookmarksScreen'),
          )}
          description={t('account.onlyVisibleToYou')}
        />
      )}
      <ProfileContentRow
        {...row(t('account.posts'), account.posts_count, () =>
          navigation.push('AccountPostListScreen', { memberId }),
        )}
      />
      <ProfileContentRow
        {...row(t('account.comments'), account.comments_count, () =>
          navigation.push('AccountCommentListScreen', { memberId }),
        )}
      />
      <ProfileContentRow
        {...row(t('account.spaces'), account.spaces_count, () =>
          navigation.push('AccountSpaceListScreen', { memberId }),
        )}
      />
    </ProfileSection>
  );
}
