import { replaceEqualDeep } from '@tanstack/react-query';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useTheme } from '@/components/theme/useTheme';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';
import { renderMarkupForPostBody } from '@/richText/view/renderLegacyBody';
import { renderTipTapBody } from '@/richText/view/renderTipTapBody';

type PostBodyRendererProps = {
  post: Post;
  /** Without it there is no button for the post's own HTML, as in feeds. */
  onPressSeeAttachment?: () => void;
};

export function PostBodyRendererComponent({ post, onPressSeeAttachment }: PostBodyRendererProps) {
  const theme = useTheme();
  const { showActionSheet } = useCustomActionSheet();
  const { openUrl } = useOpenUrl();
  return (
    <View accessibilityLabel="Post Body" style={styles.body}>
      {post.tiptap_body
        ? renderTipTapBody(post.tiptap_body, theme, showActionSheet, openUrl)
        : renderMarkupForPostBody({ post, theme, showActionSheet, openUrl })}
      {Boolean(post.custom_html) && onPressSeeAttachment && (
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

/** A list may hand over a new record that says the same: its pages and players must not restart. */
export const PostBodyRenderer = memo(
  PostBodyRendererComponent,
  (before, after) => replaceEqualDeep(before.post, after.post) === before.post,
);

const styles = StyleSheet.create({
  body: { width: '100%' },
  attachment: { maxWidth: '40%' },
});
