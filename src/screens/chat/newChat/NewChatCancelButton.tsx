import { useNavigation } from '@react-navigation/native';

import { Pressable } from '@/components/buttons/Pressable';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { t } from '@/i18n/translate';

export function NewChatCancelButton() {
  const { labels } = useTheme();
  const navigation = useNavigation();
  return (
    <Pressable hitSlop={12} onPress={() => navigation.goBack()}>
      <Display type="subhead-bold" color={labels.primary}>
        {t('newMessage.cancel')}
      </Display>
    </Pressable>
  );
}
