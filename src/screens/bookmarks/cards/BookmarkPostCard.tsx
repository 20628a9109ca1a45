/*
 * Draws a bookmarked post with its author's picture, a title or gallery, a short text and a
 * closing line with its age. Two helpers below choose the text and compose the closing line;
 * hide_meta_info removes the author from both the picture and that line.
 */
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Headline } from '@/components/typography/Headline';
import type { BookmarkedPost } from '@/data/bookmarks/records';
import { getTimeDistanceFromNowStrict } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';

import { getAttachmentText, joinLines } from './bodyText';
import { ImagePostGallery } from './ImagePostGallery';

export function BookmarkPostCard({ post }: { post: BookmarkedPost }) {
  const { labels } = useTheme();
  const { author, gallery, hide_meta_info, name } = post;
  const body = getBody(post);
  // The line contains an age, so it depends on the current time as well as on the post.
  const metaLine = useAsOfNow(() => getMetaLine(post));
  // A gallery takes the place of the title, so the substitute for a missing name appears only
  // without one. An empty body has to become null, because React Native allows no bare string
  // directly inside a View.
  return (
    <View style={styles.row}>
      {!hide_meta_info && (
        <PhotoProfile size="md" name={author?.name} source={{ uri: author?.avatar_url ?? '' }} />
      )}
      <View style={styles.column}>
        {Array.isArray(gallery) ? (
          <ImagePostGallery gallery={gallery} />
        ) : (
          <Headline type="semibold" color={labels.primary} textAlign="left" numberOfLines={2}>
            {name || t('bookmarks.untitledPost')}
          </Headline>
        )}
        {body ? (
          <Display color={labels.secondary} textAlign="left" numberOfLines={3} ellipsizeMode="tail">
            {body}
          </Display>
        ) : null}
        <Display
          type="footnote"
          color={labels.quaternary}
          textAlign="left"
          numberOfLines={1}
          ellipsizeMode="tail"
        >
          {metaLine}
        </Display>
      </View>
    </View>
  );
}

/**
 * The post's own text wins. Without it, 3 attachments and no gallery give getAttachmentText(3),
 * while a count of 0 or a gallery gives an empty string, which draws nothing.
 */
function getBody({ body, attachment_count, gallery }: BookmarkedPost) {
  if (body) return joinLines(body);
  return attachment_count && !gallery ? getAttachmentText(attachment_count) : '';
}

/**
 * With an author named Ana and an age of "2 days" this gives "Ana • 2 days" and the translated
 * "ago"; with hide_meta_info it gives "2 days" alone.
 */
function getMetaLine({ author, created_at, hide_meta_info }: BookmarkedPost) {
  const age = getTimeDistanceFromNowStrict(created_at);
  return hide_meta_info ? age : `${author?.name ?? ''}\u00a0•\u00a0${age}\u00a0${t('post.ago')}`;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 4 },
});
