import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { DeleteIcon } from '@/components/icons/DeleteIcon';
import { PinIcon } from '@/components/icons/PinIcon';
import { PostIcon } from '@/components/icons/PostIcon';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import { useTheme } from '@/components/theme/useTheme';
import { t } from '@/i18n/translate';
import { nameWithReplies } from '@/screens/shared/nameWithReplies';

import { ActionRow } from './ActionRow';
import { EmojiReactionSheetBar } from './EmojiReactionSheetBar';

export type MessageActionOption = {
  /** Different from those of the other options. */
  label: string;
  onPress: () => void;
  icon?: ReactElement<IconProps>;
};

/** What can be done with a message. */
export type MessageActionsConfig = {
  text: string;
  /** They go with the message. */
  repliesCount: number;
  canDelete: boolean;
  isBookmarked: boolean;
  isPinned: boolean;
  /** Rows of the message's own. */
  options: MessageActionOption[];
  shouldEnableBookmarks?: boolean;
  shouldShowReactionBar: boolean;
  onPressCopy: () => void;
  /** The member has confirmed it. */
  onPressDelete: () => void;
  onPressEmoji: (key: string) => void;
  toggleBookmark?: () => void;
  togglePinMessage?: () => void;
};

/** The height of the whole sheet, with its handle and without the inset below. */
const getSheetHeight = ({
  options,
  canDelete,
  shouldShowReactionBar,
  shouldEnableBookmarks = true,
}: MessageActionsConfig) =>
  37.5 * (2 + options.length) +
  (canDelete ? 38.5 : 0) +
  (shouldShowReactionBar ? 58 : 0) +
  (shouldEnableBookmarks ? 37.5 : 0) +
  64;

const HANDLE_HEIGHT = 25;

type MessageActionsProps = MessageActionsConfig & { onClose: () => void };

export function MessageActions({ onClose, ...config }: MessageActionsProps) {
  const { labels, messaging } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const haptics = useHaptics();
  const { showActionSheet } = useCustomActionSheet();
  const { isBookmarked, isPinned, options, shouldEnableBookmarks = true } = config;
  const look = { size: 20, color: labels.primary };

  const confirmDeletion = () => {
    const { text, repliesCount } = config;
    onClose();
    showActionSheet(
      {
        title: t('chatThread.deleteConfirmation'),
        // The list may have moved just before the message was held.
        message: nameWithReplies(text, repliesCount),
        options: [t('chatThread.delete'), t('chatThread.cancel')],
        cancelButtonIndex: 1,
        tintColor: messaging.red,
        cancelButtonTintColor: labels.secondary,
      },
      (index) => index === 0 && config.onPressDelete(),
    );
  };

  return (
    <View
      style={{ minHeight: getSheetHeight(config) - HANDLE_HEIGHT + bottom, paddingBottom: bottom }}
    >
      {config.shouldShowReactionBar && (
        <EmojiReactionSheetBar
          onPressEmoji={(key) => {
            config.onPressEmoji(key);
            haptics.light();
          }}
        />
      )}
      <ActionRow
        label={t('chatThread.copy')}
        icon={<PostIcon {...look} />}
        onPress={config.onPressCopy}
      />
      <ActionRow
        label={t(isPinned ? 'chatThread.unpin' : 'chatThread.pin')}
        icon={<PinIcon {...look} fill={isPinned ? labels.primary : 'none'} />}
        onPress={() => {
          config.togglePinMessage?.();
          haptics.rigid();
        }}
      />
      {options.map(({ label, icon, onPress }) => (
        <ActionRow
          key={label}
          label={label}
          icon={icon && cloneElement(icon, look)}
          onPress={onPress}
        />
      ))}
      {shouldEnableBookmarks && (
        <ActionRow
          label={t(isBookmarked ? 'chatThread.unbookmark' : 'chatThread.bookmark')}
          icon={<BookmarkIcon {...look} fill={isBookmarked ? labels.primary : 'none'} />}
          onPress={() => config.toggleBookmark?.()}
        />
      )}
      {config.canDelete && (
        <>
          <DeleteSeparator />
          <ActionRow
            label={t('chatThread.delete')}
            icon={<DeleteIcon size={20} color={messaging.red} />}
            color={messaging.red}
            onPress={confirmDeletion}
          />
        </>
      )}
    </View>
  );
}

export function DeleteSeparator() {
  const { separators } = useTheme();
  return <View style={[styles.separator, { backgroundColor: separators.translucent }]} />;
}

const styles = StyleSheet.create({ separator: { height: 1, marginVertical: 8 } });
