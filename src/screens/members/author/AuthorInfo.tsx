import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { PhotoProfileWithAccountBottomSheet } from '@/components/avatars/PhotoProfileWithAccountBottomSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Author } from '@/data/posts/records';
import { useScreenName } from '@/richText/view/screenName';
import type { AppNavigation } from '@/routes/routes';
import { inWords } from '@/utils/inWords';

import { AuthorMemberTags } from './AuthorMemberTags';
import { getShownTags } from './getShownTags';

type AuthorInfoProps = {
  author?: Author;
  /** The author's name, or that of the post that was written to. */
  title?: string | null;
  /** The second line, such as the time. */
  headline?: string;
  /** For records whose author has no id. */
  avatarUrl?: string | null;
  /** Of the name. */
  accessibilityLabel?: string;
  shouldShowAvatar?: boolean;
  /** Puts the author's own headline in front of the second line. */
  shouldShowAuthorHeadline?: boolean;
  isTitlePressable?: boolean;
  isMultiLineTitle?: boolean;
  /** Between the name and the second line. */
  textGap?: number;
};

/** Who wrote something, and when. The name leads to the member's profile. */
export const AuthorInfo = memo(function AuthorInfo({
  author,
  title,
  headline,
  avatarUrl,
  accessibilityLabel,
  shouldShowAvatar = true,
  shouldShowAuthorHeadline = true,
  isTitlePressable = true,
  isMultiLineTitle = false,
  textGap = 2,
}: AuthorInfoProps) {
  const { labels } = useTheme();
  const navigation = useNavigation<AppNavigation>();
  const routeName = useScreenName();
  const memberId = author?.community_member_id;

  const shortHeadline = headline?.replace('hour', 'hr').trim();
  const ownHeadline = shouldShowAuthorHeadline && author?.headline;
  const secondLine =
    shortHeadline && ownHeadline ? `${ownHeadline}\u00a0·\u00a0${shortHeadline}` : shortHeadline;

  const [tag, ...otherTags] = author ? getShownTags(author, routeName) : [];

  return (
    <View style={[styles.row, isMultiLineTitle && styles.top]}>
      {shouldShowAvatar && (
        // Named for tests; screen readers go straight to the picture.
        <View
          accessibilityLabel="Profile Image"
          importantForAccessibility="no"
          style={styles.avatar}
        >
          {author?.id ? (
            <PhotoProfileWithAccountBottomSheet author={author} />
          ) : (
            <PhotoProfile
              name={title}
              source={{ uri: avatarUrl ?? '' }}
              size="md"
              accessibilityLabel="profile picture"
            />
          )}
        </View>
      )}
      <TouchableOpacity
        // The label of the name inside is for tests; this is what screen readers say.
        accessibilityLabel={inWords(
          title,
          tag?.name,
          otherTags.length > 0 && `+${otherTags.length}`,
          secondLine,
        )}
        accessibilityRole={memberId && isTitlePressable ? 'button' : 'text'}
        activeOpacity={0.6}
        disabled={!memberId || !isTitlePressable}
        onPress={() => navigation.push('MemberScreen', { memberId: String(memberId) })}
        style={[styles.text, { gap: textGap }]}
      >
        <View style={styles.name}>
          <Display
            type="subhead-semibold"
            color={labels.primary}
            textAlign="left"
            accessibilityLabel={accessibilityLabel}
          >
            {title}
          </Display>
          {author && <AuthorMemberTags author={author} routeName={routeName} />}
        </View>
        {secondLine ? (
          <Display
            type="footnote"
            color={labels.tertiary}
            textAlign="left"
            numberOfLines={2}
            ellipsizeMode="tail"
          >
            {secondLine}
          </Display>
        ) : null}
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  top: { alignItems: 'flex-start' },
  avatar: { marginRight: 12 },
  text: { flex: 1 },
  name: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
  },
});
