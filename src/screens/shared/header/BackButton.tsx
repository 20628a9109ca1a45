import { HeaderBackButton } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';

import { useTheme } from '@/components/theme/useTheme';

/** For screens that draw their own header. */
export function BackButton() {
  const { labels } = useTheme();
  const navigation = useNavigation();
  return (
    <HeaderBackButton
      accessibilityLabel="Go back"
      displayMode="minimal"
      tintColor={labels.primary}
      onPress={() => {
        // Once it closes, a second tap would close the screen below, too.
        if (navigation.isFocused()) navigation.goBack();
      }}
    />
  );
}
