/*
 * Picks one sign for a space or a member tag and draws it in a box whose width follows the text
 * size. The choice runs from the top and the first match wins: nothing, a lock, the dark picture,
 * the general picture, then the text emoji. Pictures go through LazyImage, so they share its
 * handling of failures.
 */
import type { ReactNode } from 'react';
import { Text, useColorScheme, useWindowDimensions, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { asText } from '@/utils/asText';

import { LockIcon } from '../icons/LockIcon';
import { scale } from '../typography/scale';
import { LazyImage } from './LazyImage';

/** What a space and a member tag have in common. */
export type EmojiSource = {
  emoji?: string | null;
  custom_emoji_url?: string | null;
  custom_emoji_dark_url?: string | null;
  /**
   * Needed together with a refusal in the policies; alone it shows no lock.
   */
  show_lock_icon_for_non_members?: boolean;
  policies?: { can_view_space?: boolean };
};

type SpaceEmojiProps = { source?: EmojiSource | null; size?: number };

export function SpaceEmoji({ source, size = 18 }: SpaceEmojiProps) {
  const { labels } = useTheme();
  const isDark = useColorScheme() === 'dark';

  // The empty box keeps its width, so names in a list stay aligned.
  if (!source) return <EmojiBox kind="empty" size={size} />;

  // Missing policies count as permission, but policies without can_view_space count as a refusal.
  const canView = !source.policies || source.policies.can_view_space;
  if (!canView && source.show_lock_icon_for_non_members) {
    return (
      <EmojiBox kind="lock" size={size}>
        <LockIcon size={18} color={labels.secondary} />
      </EmojiBox>
    );
  }
  // A dark picture is used in dark mode only; with no other picture, light mode falls through to
  // the text emoji.
  if (isDark && source.custom_emoji_dark_url) {
    return (
      <EmojiBox kind="dark-custom" size={size}>
        <EmojiPicture kind="dark" uri={source.custom_emoji_dark_url} size={size} />
      </EmojiBox>
    );
  }
  if (source.custom_emoji_url) {
    return (
      <EmojiBox kind="light-custom" size={size}>
        <EmojiPicture kind="light" uri={source.custom_emoji_url} size={size} />
      </EmojiBox>
    );
  }
  return (
    <EmojiBox kind="text" size={size}>
      <Text testID="space-emoji-text" style={{ fontSize: scale(14), color: labels.primary }}>
        {asText(source.emoji)}
      </Text>
    </EmojiBox>
  );
}

/** Grows with the text size set on the device, so that the names beside emojis stay in line. */
function EmojiBox({ kind, size, children }: { kind: string; size: number; children?: ReactNode }) {
  // The default size of 18 gives scale(22), times 1.5 when the device's font scale is 1.5.
  const { fontScale } = useWindowDimensions();
  return (
    <View
      testID={`space-emoji-container-${kind}`}
      style={{
        width: scale(size + 4) * fontScale,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {children}
    </View>
  );
}

function EmojiPicture({ kind, uri, size }: { kind: string; uri: string; size: number }) {
  const side = scale(size);
  return (
    <LazyImage
      testID={`space-emoji-image-${kind}`}
      source={{ uri }}
      contentFit="contain"
      // A grey square around a small transparent picture would look like a fault.
      placeholder={null}
      style={{ width: side, height: side, backgroundColor: 'transparent' }}
    />
  );
}
