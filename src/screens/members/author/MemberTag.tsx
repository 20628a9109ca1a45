/*
 * Draws one member tag as a rounded pill. The size picks the measures from a table, while the tag
 * and the theme decide the colours, which are worked out apart from the drawing so that
 * background, border and text agree. Emoji, picture and name are independent parts: each is left
 * out when the tag does not call for it, and a tag may show an emoji and a picture together.
 */
import { StyleSheet, Text, useColorScheme, View } from 'react-native';

import { getTextColorBasedOnBackground } from '@/components/avatars/getTextColorBasedOnBackground';
import { LazyImage } from '@/components/images/LazyImage';
import type { Theme } from '@/components/theme/theme';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { DisplayType } from '@/components/typography/displayStyles';
import { scale } from '@/components/typography/scale';
import type { CommunityMemberTag } from '@/data/session/records';
import { asText } from '@/utils/asText';

type TagSize = 'sm' | 'lg';
type MemberTagProps = { tag?: CommunityMemberTag | null; size?: TagSize };

/**
 * The padding is vertical first, then horizontal. Emoji sizes are unscaled; they go through
 * `scale` when drawn.
 */
const sizes: Record<TagSize, { emoji: number; text: DisplayType; padding: [number, number] }> = {
  sm: { emoji: 11, text: 'caption-secondary', padding: [3, 4] },
  lg: { emoji: 14, text: 'body', padding: [8, 12] },
};

/** One tag of a member as a pill: its emoji or picture and, for tags that are labels, its name. */
export function MemberTag({ tag, size = 'lg' }: MemberTagProps) {
  const theme = useTheme();
  const isDark = useColorScheme() === 'dark';
  // Stands after the hooks, which must run in the same order on each render, with or without a
  // tag.
  if (!tag) return null;

  const { backgroundColor, textColor } = getTagColors(tag, theme, isDark);
  const { emoji, text, padding } = sizes[size];
  const [paddingVertical, paddingHorizontal] = padding;
  // The dark picture is used only in dark mode. Without one, dark mode falls back to the ordinary
  // picture.
  const picture = (isDark && tag.custom_emoji_dark_url) || tag.custom_emoji_url;
  // A picture is slightly larger than an emoji's font size: for `sm`, 11 + 3 = 14 before scaling.
  const pictureSide = scale(emoji + 3);

  return (
    <View
      style={[
        styles.pill,
        {
          backgroundColor,
          borderColor: backgroundColor === 'transparent' ? theme.border.primary : backgroundColor,
          paddingVertical,
          paddingHorizontal,
        },
      ]}
    >
      {tag.emoji ? (
        <Text style={{ color: tag.color ?? undefined, fontSize: scale(emoji) }}>
          {asText(tag.emoji)}
        </Text>
      ) : null}
      {picture ? (
        <LazyImage
          source={{ uri: picture }}
          placeholder={null}
          style={{ width: pictureSide, height: pictureSide, backgroundColor: 'transparent' }}
        />
      ) : null}
      {tag.display_format === 'label' && (
        <Display type={text} color={textColor} numberOfLines={1}>
          {tag.name}
        </Display>
      )}
    </View>
  );
}

/** The administrators' tag looks like the app's buttons, and so does a tag that bears its name. */
function getTagColors(tag: CommunityMemberTag, theme: Theme, isDark: boolean) {
  const isAdminTag = tag.name === 'Admin';
  const { button, brand } = theme.background;
  // A colour alone does not fill the pill: `is_background_enabled` must be set too. Otherwise the
  // result is 'transparent', the exact word on which the pill switches its border from the
  // background's colour to the theme's.
  const backgroundColor = isAdminTag
    ? button || brand
    : (tag.is_background_enabled && tag.color) || 'transparent';
  const textColor = getTextColorBasedOnBackground(theme, backgroundColor, isDark, !isAdminTag);
  return { backgroundColor, textColor };
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    flexShrink: 1,
    borderWidth: 1,
    borderRadius: 25,
  },
});
