import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { asList } from '@/api/query/asList';
import { FacePile } from '@/components/avatars/FacePile';
import { Pressable } from '@/components/buttons/Pressable';
import { column } from '@/components/containers/column';
import { EditIcon } from '@/components/icons/EditIcon';
import { LeaveIcon } from '@/components/icons/LeaveIcon';
import { MuteIcon } from '@/components/icons/MuteIcon';
import { PeopleIcon } from '@/components/icons/PeopleIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';
import type { ChatRoom } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { getMuteLabel } from '../roomActions/getMuteLabel';

type ChatRoomDetailsTemplateProps = {
  chatRoom: ChatRoom;
  isAdmin: boolean;
  isMuted: boolean;
  shouldShowGroupOptions: boolean;
  handleSeeMembers: () => void;
  onPressEditChatRoom: () => void;
  onPressMuteChatRoom: () => void;
  onPressLeaveChatRoom: () => void;
};

export function ChatRoomDetailsTemplate({
  chatRoom,
  isAdmin,
  isMuted,
  shouldShowGroupOptions,
  handleSeeMembers,
  onPressEditChatRoom,
  onPressMuteChatRoom,
  onPressLeaveChatRoom,
}: ChatRoomDetailsTemplateProps) {
  const { background, labels, messaging } = useTheme();
  return (
    <ScrollView
      style={{ backgroundColor: background.primary }}
      contentContainerStyle={[column, styles.content]}
    >
      <View style={styles.header}>
        <FacePile
          firstThreeMembers={asList(chatRoom.other_participants_preview).slice(0, 3)}
          avatarImageSize="lg"
          hasToShowLabel={false}
        />
        <Title type="tertiary" color={labels.primary} accessibilityLabel="Chat Room Name">
          {chatRoom.chat_room_name}
        </Title>
      </View>
      {chatRoom.chat_room_description ? (
        <View style={styles.description}>
          <Display color={labels.primary} accessibilityLabel="Chat Room Description">
            {chatRoom.chat_room_description}
          </Display>
        </View>
      ) : null}
      <View>
        {shouldShowGroupOptions && (
          <>
            <Option
              name="Chat Members"
              icon={<PeopleIcon size={20} color={labels.primary} />}
              text={t('chat.members')}
              onPress={handleSeeMembers}
            >
              <View style={[styles.count, { backgroundColor: background.tertiary }]}>
                <Display type="footnote-medium" color={labels.secondary}>
                  {chatRoom.chat_room_participants_count}
                </Display>
              </View>
            </Option>
            <View style={[styles.separator, { backgroundColor: background.tertiary }]} />
          </>
        )}
        {isAdmin && (
          <Option
            name="Edit Chat Details"
            icon={<EditIcon size={20} color={labels.primary} />}
            text={t('chat.editChatDetails')}
            onPress={onPressEditChatRoom}
          />
        )}
        <Option
          name={isMuted ? 'Unmute Room' : 'Mute Room'}
          icon={<MuteIcon color={labels.primary} />}
          text={getMuteLabel(chatRoom, isMuted)}
          onPress={onPressMuteChatRoom}
        />
        {shouldShowGroupOptions && (
          <Option
            name="Leave Room"
            icon={<LeaveIcon color={messaging.red} />}
            text={t('chat.leaveRoom')}
            color={messaging.red}
            onPress={onPressLeaveChatRoom}
          />
        )}
      </View>
    </ScrollView>
  );
}

type OptionProps = {
  name: string;
  icon: ReactNode;
  text: string;
  color?: string;
  /** At the end of the row. */
  children?: ReactNode;
  onPress: () => void;
};

function Option({ name, icon, text, color, children, onPress }: OptionProps) {
  const { labels } = useTheme();
  return (
    <Pressable accessibilityLabel={name} onPress={onPress} style={styles.option}>
      {icon}
      <View style={styles.label}>
        <Display color={color ?? labels.primary} textAlign="left">
          {text}
        </Display>
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 24 },
  header: { alignItems: 'center', gap: 24, paddingHorizontal: 20 },
  description: { paddingHorizontal: 20 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 20,
  },
  label: { flex: 1 },
  count: { borderRadius: 4, paddingVertical: 2, paddingHorizontal: 7 },
  separator: { height: 1, marginVertical: 8, marginHorizontal: 20 },
});
