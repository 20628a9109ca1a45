import { useAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { SearchField } from '@/components/inputs/SearchField';
import type { AgentChat } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { ChatTabs } from '../ChatTabs';
import { LastAgentChatCard } from './LastAgentChatCard';
import { messagesTabAtom } from './messagesTab';

type ChatRoomListSubtitleProps = {
  agentChats: AgentChat[];
  unreadMemberAgentChatsCount: number;
  searchText: string;
  setSearchText: (text: string) => void;
};

/** What scrolls with the rows, above them. */
export function ChatRoomListSubtitle({
  agentChats,
  unreadMemberAgentChatsCount,
  searchText,
  setSearchText,
}: ChatRoomListSubtitleProps) {
  const [activeTab, setActiveTab] = useAtom(messagesTabAtom);
  // One whose last message is unknown counts as one with a message.
  const lastAgentChat =
    agentChats.find(({ last_message: lastMessage }) => lastMessage !== null) ?? agentChats[0];
  return (
    <View style={styles.block}>
      <ChatTabs
        activeTab={activeTab}
        onTabPress={setActiveTab}
        unreadAgentChatsCount={unreadMemberAgentChatsCount}
      />
      {activeTab.key === 'inbox' && (
        <>
          <Animated.View entering={FadeInLeft.duration(200)} style={styles.search}>
            <SearchField
              accessibilityLabel="Search"
              placeholder={`${t('search.title')}...`}
              text={searchText}
              onChange={setSearchText}
            />
          </Animated.View>
          {searchText === '' && lastAgentChat && <LastAgentChatCard agentChat={lastAgentChat} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingBottom: 8 },
  search: { paddingHorizontal: 20 },
});
