import { StyleSheet, View } from 'react-native';

import { RoundedButton } from '@/components/buttons/RoundedButton';
import { AgentIcon } from '@/components/icons/AgentIcon';
import type { IconProps } from '@/components/icons/createIcon';
import { InfoIcon } from '@/components/icons/InfoIcon';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { AgentConversationStatus } from '@/data/chat/records';
import { t } from '@/i18n/translate';

import { getTextStart } from '../messageList/getTextStart';

const ICON_SIDE = 16;
const GAP = 10;

type NoticeProps = { text: string; Icon: (props: IconProps) => React.ReactNode };

/** In line with the messages: the icon below their pictures, the text below their texts. */
function AgentNotice({ text, Icon }: NoticeProps) {
  const { grays } = useTheme();
  return (
    <View style={[styles.notice, { paddingLeft: getTextStart() - ICON_SIDE - GAP }]}>
      <Icon size={ICON_SIDE} color={grays.primary} />
      <Display type="subhead-semibold" color={grays.primary} textAlign="left">
        {text}
      </Display>
    </View>
  );
}

export const AgentPausedNotice = () => <AgentNotice text={t('chat.AIPaused')} Icon={PauseIcon} />;

export const AgentUnavailableNotice = ({ agentName }: { agentName: string }) => (
  <AgentNotice text={t('chat.agentNotAvailable', { agentName })} Icon={AgentIcon} />
);

type LongConversationNoticeProps = {
  status?: AgentConversationStatus;
  onStartNewConversation: () => void;
};

/** Agents answer slower and worse the more they have to look back on. */
export function LongConversationNotice({
  status,
  onStartNewConversation,
}: LongConversationNoticeProps) {
  const { invertedLabels } = useTheme();
  const isTooLong = status === 'gettingTooLong';
  return (
    <View style={styles.status}>
      <AgentNotice
        text={t(`chat.agentConversationStatus.${isTooLong ? 'gettingTooLong' : 'tooLong'}`)}
        Icon={InfoIcon}
      />
      <RoundedButton
        title={t('chat.startNewConversation')}
        labelColor={invertedLabels.primary}
        isFullWidth={false}
        onPress={onStartNewConversation}
        style={[styles.button, { marginLeft: getTextStart() }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    marginBottom: 12,
    paddingRight: 12,
  },
  status: { marginBottom: 12 },
  button: { alignSelf: 'flex-start' },
});
