import { View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';
import { useTitleWidth } from '@/screens/shared/header/useTitleWidth';

export function ChatThreadRoomDetailsTitle({ roomName }: { roomName: string }) {
  const { labels } = useTheme();
  const maxWidth = useTitleWidth();
  return (
    <View style={{ maxWidth }}>
      <Display type="body-bold">{t('chatThread.title')}</Display>
      {roomName !== '' && (
        <Display type="caption-medium" color={labels.tertiary} numberOfLines={1}>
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
