import { StyleSheet, View } from 'react-native';

import { BookmarkIcon } from '@/components/icons/BookmarkIcon';
import { PinIcon } from '@/components/icons/PinIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { scale } from '@/components/typography/scale';
import { t } from '@/i18n/translate';

type HighlightedMessageProps = { isPinned: boolean; isBookmarked: boolean; testID: string };

const getText = (isPinned: boolean, isBookmarked: boolean) => {
  if (!isBookmarked) return t('chatThread.pinnedSuccess');
  return t(isPinned ? 'chatThread.pinnedAndBookmarked' : 'bookmarks.addedSuccess');
};

/** Says above a message why it stands out; the icons end where the pictures of the senders do. */
export function HighlightedMessage({ isPinned, isBookmarked, testID }: HighlightedMessageProps) {
  const { labels } = useTheme();
  return (
    <View style={styles.banner}>
      <View style={[styles.icons, { width: scale(40) }]}>
        {isPinned && <PinIcon size={isBookmarked ? 16 : 14} color={labels.secondary} />}
        {isBookmarked && <BookmarkIcon size={14} color={labels.secondary} />}
      </View>
      <Display
        type="footnote-semibold"
        color={labels.tertiary}
        textAlign="left"
        testID={`${testID}-${isBookmarked ? 'bookmarked' : 'pinned'}-text`}
      >
        {getText(isPinned, isBookmarked)}
      </Display>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 4 },
  icons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
