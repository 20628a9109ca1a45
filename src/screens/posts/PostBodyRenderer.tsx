/*
 * Draws the body of a post, from `tiptap_body` if there is one and else from `body`, followed by
 * its custom HTML. A branded app shows that HTML in place; others offer a button, if the parent
 * passes a handler. The exported memo compares only the fields gathered by getBody.
 */
import { replaceEqualDeep } from '@tanstack/react-query';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { isBrandedApp } from '@/config/brandedApp';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';
import { LegacyPostBody } from '@/richText/view/LegacyBody';
import { TipTapBody } from '@/richText/view/TipTapBody';
import { CustomHTMLRenderer } from '@/screens/customPages/html/CustomHTMLRenderer';

type PostBodyRendererProps = {
  post: Post;
  /** Without it there is no button for the post's own HTML, as in feeds. */
  onPressSeeAttachment?: () => void;
};

export function PostBodyRendererComponent({ post, onPressSeeAttachment }: PostBodyRendererProps) {
  return (
    <View accessibilityLabel="Post Body" style={styles.body}>
      {post.tiptap_body ? (
        <TipTapBody body={post.tiptap_body} />
      ) : (
        <LegacyPostBody body={post.body} />
      )}
      {isBrandedApp && post.custom_html && <CustomHTMLRenderer html={post.custom_html} />}
      {!isBrandedApp && Boolean(post.custom_html) && onPressSeeAttachment && (
        <RoundedButton
          title={t('post.seeAttachment')}
          size={RoundedButtonSizes.small}
          variant={RoundedButtonVariants.translucent}
          onPress={onPressSeeAttachment}
          style={styles.attachment}
        />
      )}
    </View>
  );
}

/**
 * Whatever the component reads from the post has to be listed here, or a change to it won't be
 * drawn. The id isn't drawn, but the parent's handler depends on it.
 */
const getBody = ({ id, tiptap_body, body, custom_html }: Post) => ({
  id,
  tiptap_body,
  body,
  custom_html,
});

/** Pages and players in a body must not restart when the post is liked, or fetched again. */
export const PostBodyRenderer = memo(PostBodyRendererComponent, (before, after) => {
  const drawn = getBody(before.post);
  // replaceEqualDeep returns its first argument itself when both are deeply equal, so `===` is
  // enough. A new `onPressSeeAttachment` alone causes no redraw.
  return replaceEqualDeep(drawn, getBody(after.post)) === drawn;
});

const styles = StyleSheet.create({
  body: { width: '100%' },
  attachment: { maxWidth: '40%' },
});
