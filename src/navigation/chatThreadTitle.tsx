import { View } from 'react-native';
import { useTheme } from 'styled-components/native';

import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

export function ChatThreadRoomDetailsTitle({ roomName }: { roomName: string }) {
  const { labels } = useTheme();
  return (
    <View>
      <Display type="body-bold">{t('chatThread.title')}</Display>
      {roomName !== '' && (
        <Display type="caption-medium" color={labels.tertiary}>
          {roomName}
        </Display>
      )}
    </View>
  );
}

/** The header title of a thread. */
export const renderChatThreadTitle = (roomName: string) => (
  <ChatThreadRoomDetailsTitle roomName={roomName} />
);
