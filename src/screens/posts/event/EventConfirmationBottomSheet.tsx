/*
 * Fills a bottom sheet with the organiser's title and description, as far as the post has them,
 * and ends with ConfirmationButton. The sheet doesn't open itself: whoever holds bottomSheetRef
 * does that, and the same ref closes it once the button reports that it is done.
 */
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';

import { ConfirmationButton } from './ConfirmationButton';
import type { ConfirmationSheetRef } from './useAttendance';

type EventConfirmationBottomSheetProps = {
  bottomSheetRef: ConfirmationSheetRef;
  /** Absent while it loads. */
  post?: Post;
};

/** Thanks a member who is going, in the organiser's words, and offers the next step. */
export function EventConfirmationBottomSheet({
  bottomSheetRef,
  post,
}: EventConfirmationBottomSheetProps) {
  const { labels } = useTheme();
  // While the post is absent both texts are undefined, so the sheet shows the button alone at 30%
  // of the height, under the calendar label; a description raises it to 50%.
  const { confirmation_message_title: title, confirmation_message_description: description } =
    post?.event_setting_attributes ?? {};
  return (
    <BottomSheet
      isModal
      accessibilityLabel={title || t('events.addToCalendar')}
      bottomSheetRef={bottomSheetRef}
      snapPoints={[description ? '50%' : '30%']}
    >
      <View style={styles.content}>
        {Boolean(title) && (
          <Title type="secondary" color={labels.primary}>
            {title}
          </Title>
        )}
        {Boolean(description) && <Display>{description}</Display>}
        <ConfirmationButton post={post} onDone={() => bottomSheetRef.current?.dismiss()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, padding: 20 },
});
