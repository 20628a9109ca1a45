/*
 * Builds the line above a home feed post: the author's picture, then name, space and age in one
 * text. Name and space are pressable parts of that text, leading to the author and to the screen
 * that fits the type of the space. In other views it renders nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Display } from '@/components/typography/Display';
import type { Post } from '@/data/posts/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { Target } from '@/routes/routes';

import type { DisplayView } from './displayView';
import { useOpenAuthor } from './useOpenAuthor';

type PostMetaInfoProps = { post: Post; displayView?: DisplayView | null };

/** On the home feed, whose posts come from everywhere: who wrote it, where, and when. */
export function PostMetaInfo({ post, displayView }: PostMetaInfoProps) {
  const navigation = useNavigation();
  const openAuthor = useOpenAuthor(post);
  const age = useAsOfNow(() => getTimeDistanceFromNowStrict(post.created_at, true));
  // This return has to stay below the hooks, since React needs the same hooks to run in every
  // render, also when displayView changes.
  if (displayView !== 'home-feed') return null;

  const { author, space } = post;
  // Nested texts wrap together as one sentence of at most two lines. The non-breaking spaces keep
  // the dot from being parted from the space's name before it and the age after it.
  return (
    <View style={styles.row}>
      <View aria-hidden>
        <PhotoProfile name={author?.name} source={{ uri: author?.avatar_url ?? '' }} size="xs" />
      </View>
      <Display type="footnote" textAlign="left" numberOfLines={2} style={styles.text}>
        <Display type="footnote-semibold" onPress={openAuthor}>
          {author?.name}
        </Display>
        {t('feed.in')}
        <Display
          type="footnote-semibold"
          onPress={() => space && navigateTo(navigation, getSpaceOfPost(post))}
        >
          {space?.name}
        </Display>
        {`\u00a0•\u00a0${age}`}
      </Display>
    </View>
  );
}

/**
 * Reads the id of the space at once, so the post must have one; the press handler checks that
 * first. A course takes the id of its space as courseId, and a type without a case of its own
 * opens the basic space screen.
 */
function getSpaceOfPost({ space_type, space: { id } }: Post): Target {
  switch (space_type) {
    case 'image':
      return { screen: 'ImageSpaceScreen', params: { spaceId: id } };
    case 'course':
      return { screen: 'CourseScreen', params: { courseId: id } };
    case 'event':
      return { screen: 'EventSpaceScreen', params: { spaceId: id } };
    default:
      return { screen: 'BasicSpaceScreen', params: { spaceId: id } };
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
