import { AgentIcon } from '@/components/icons/AgentIcon';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { DropdownMenu, DropdownMenuItem } from '@/components/menus/DropdownMenu';
import { useTheme } from '@/components/theme/useTheme';
import type { AgentChat } from '@/data/chat/records';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { t } from '@/i18n/translate';

type AgentChatActionsMenuProps = {
  chatRoom: AgentChat;
  onPauseAgentChat: () => void;
  onResumeAgentChat: () => void;
};

/** Lets administrators stop the agent's answers. The icon says whether they are stopped. */
export function AgentChatActionsMenu({
  chatRoom,
  onPauseAgentChat,
  onResumeAgentChat,
}: AgentChatActionsMenuProps) {
  const { isAdmin } = useCommunityMemberContext();
  const { labels } = useTheme();
  if (!isAdmin) return null;
  const Icon = chatRoom.ai_snoozed ? PauseIcon : AgentIcon;
  return (
    <DropdownMenu
      trigger={<Icon size={16} color={labels.primary} fill={labels.primary} />}
      accessibilityLabel={t(chatRoom.ai_snoozed ? 'chat.resumeAI' : 'chat.pauseAI')}
    >
      <DropdownMenuItem title={t('chat.pauseAI')} onSelect={onPauseAgentChat} />
      <DropdownMenuItem title={t('chat.resumeAI')} onSelect={onResumeAgentChat} />
    </DropdownMenu>
  );
}
