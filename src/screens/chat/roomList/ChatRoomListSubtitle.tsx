import { useAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Input } from '@/components/inputs/Input';
import { useTheme } from '@/components/theme/useTheme';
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
          <SearchField text={searchText} onChange={setSearchText} />
          {searchText === '' && lastAgentChat && <LastAgentChatCard agentChat={lastAgentChat} />}
        </>
      )}
    </View>
  );
}

function SearchField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const { labels } = useTheme();
  return (
    <Animated.View entering={FadeInLeft.duration(200)} style={styles.inset}>
      <Input
        accessibilityLabel="Search"
        placeholder={`${t('search.title')}...`}
        icon={<SearchIcon size={20} stroke={labels.tertiary} />}
        iconRight={
          text === '' ? undefined : (
            <Pressable accessibilityLabel="Clear" hitSlop={12} onPress={() => onChange('')}>
              <CloseSmIcon stroke={labels.secondary} />
            </Pressable>
          )
        }
        value={text}
        onChangeText={onChange}
        autoCorrect={false}
        returnKeyType="search"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingBottom: 8 },
  inset: { paddingHorizontal: 20 },
});
