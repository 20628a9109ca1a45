import { Pressable } from '@/components/buttons/Pressable';
import { Spinner } from '@/components/buttons/Spinner';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

type NewChatHeaderRightProps = { isActive: boolean; isLoading: boolean; onPress: () => void };

export function NewChatHeaderRight({ isActive, isLoading, onPress }: NewChatHeaderRightProps) {
  const { grays, labels } = useTheme();
  if (isLoading) return <Spinner color={labels.primary} />;
  return (
    <Pressable
      accessibilityLabel="Create Message"
      disabled={!isActive}
      hitSlop={12}
      onPress={onPress}
    >
      <Display type="subhead-bold" color={isActive ? labels.primary : grays.quaternary}>
        {t('newMessage.create')}
      </Display>
    </Pressable>
  );
}
