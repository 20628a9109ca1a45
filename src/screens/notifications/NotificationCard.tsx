/*
 * Draws one notification as a pressable row: the actor's picture with a small icon on it, the
 * sentence, its age and a dot while unread. The icon and the sentence pieces come from two helpers
 * that read the notification, and the same pieces feed both the visible text and the spoken label.
 * The card keeps no state of its own; a press hands the whole notification back to the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PhotoProfile } from '@/components/avatars/PhotoProfile';
import { Pressable } from '@/components/buttons/Pressable';
import { RoundDot } from '@/components/images/RoundDot';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { Notification } from '@/data/notifications/records';
import { getTimeDistanceFromNow } from '@/i18n/dates';
import { useAsOfNow } from '@/i18n/now';
import { t } from '@/i18n/translate';
import { inWords } from '@/utils/inWords';

import { getNotificationIcon } from './getNotificationIcon';
import { getNotificationTexts } from './getNotificationTexts';

type NotificationCardProps = {
  notification: Notification;
  handleNotificationPress: (notification: Notification) => void;
};

/**
 * The memo compares props shallowly, so a card is drawn again by its parent only for a new
 * notification object or a new handler. A notification changed in place would keep its old look.
 */
export const NotificationCard = memo(function NotificationCard({
  notification,
  handleNotificationPress,
}: NotificationCardProps) {
  const { background, labels } = useTheme();
  const { id, action, actor_name, actor_image, created_at, read_at } = notification;
  // Undefined for an action without a drawing; the bordered frame around the icon is then left out
  // too.
  const icon = getNotificationIcon(action);
  const distance = useAsOfNow(() => getTimeDistanceFromNow(created_at));
  // The no-break space keeps the number and its word on one line. An empty distance passes through
  // as it is, so the word never stands alone.
  const age = distance && `${distance}\u00a0${t('notifications.ago')}`;
  const sentence = getNotificationTexts(notification);
  return (
    <Pressable
      testID={`notification-card-${id}`}
      accessibilityLabel={inWords(
        !read_at && t('controls.unread'),
        sentence.map(({ text }) => text).join(' '),
        age,
      )}
      backgroundColor={background.primary}
      style={styles.row}
      onPress={() => handleNotificationPress(notification)}
    >
      <View>
        <PhotoProfile size="md" name={actor_name} source={{ uri: actor_image ?? undefined }} />
        {icon && <View style={[styles.icon, { borderColor: background.primary }]}>{icon}</View>}
      </View>
      <View style={styles.texts}>
        <Display type="subhead" color={labels.primary} textAlign="left" numberOfLines={2}>
          {sentence.map(({ text, type }, index) => (
            <Display key={index} type={type} color={labels.primary}>
              {`${text} `}
            </Display>
          ))}
        </Display>
        <Display type="footnote" color={labels.tertiary} textAlign="left">
          {age}
        </Display>
      </View>
      {!read_at && <RoundDot />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  icon: { position: 'absolute', bottom: -6, right: -6, borderWidth: 1, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
});
