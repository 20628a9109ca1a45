import { Pressable } from '@/components/buttons/Pressable';
import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

type SendButtonProps = { isEnabled: boolean; isLoading: boolean; onPress: () => void };

export function SendButton({ isEnabled, isLoading, onPress }: SendButtonProps) {
  const { labels } = useTheme();
  if (isLoading) return <Spinner color={labels.primary} />;
  return (
    <Pressable disabled={!isEnabled} hitSlop={12} onPress={onPress}>
      <Display type="subhead-semibold" color={isEnabled ? labels.primary : labels.quaternary}>
        {t('inviteMembers.send')}
      </Display>
    </Pressable>
  );
}
