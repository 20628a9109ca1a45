import { StyleSheet, View } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import type { Post } from '@/data/posts/records';
import { t } from '@/i18n/translate';

import { addEventToCalendar } from './addEventToCalendar';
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
  const { openUrl } = useOpenUrl();
  const {
    confirmation_message_title: title,
    confirmation_message_description: description,
    confirmation_message_button_title: buttonTitle,
    confirmation_message_button_link: link,
  } = post?.event_setting_attributes ?? {};
  const hasOwnButton = Boolean(buttonTitle && link);

  const press = () => {
    if (link && hasOwnButton) return void openUrl(link);
    if (post) void addEventToCalendar(post, () => bottomSheetRef.current?.dismiss());
  };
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
        <RoundedButton
          title={(hasOwnButton && buttonTitle) || t('events.addToCalendar')}
          // The organiser's words stay as they are.
          shouldCapitalizeTitle={false}
          size={RoundedButtonSizes.large}
          onPress={press}
          style={styles.button}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, padding: 20 },
  button: { marginTop: 8 },
});
