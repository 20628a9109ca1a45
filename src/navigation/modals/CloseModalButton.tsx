import { useNavigation } from '@react-navigation/native';

import { useTheme } from '@/components/theme/useTheme';
import { renderHeaderLeftModal } from '@/screens/shared/header/headerButtons';

/** Closes the whole stack that stands over the app, whichever of its screens shows. */
export function CloseModalButton() {
  const theme = useTheme();
  const navigation = useNavigation();
  return renderHeaderLeftModal(navigation.getParent() ?? navigation, theme);
}
