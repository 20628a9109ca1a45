import { useNavigation } from '@react-navigation/native';

import { useTheme } from '@/components/theme/useTheme';
import { renderPostScreenHeaderRightModal } from '@/screens/shared/header/headerButtons';

/** Stands in the header until the screen knows its post and sets its own buttons. */
export function PostHeaderPlaceholder() {
  return renderPostScreenHeaderRightModal(useNavigation(), useTheme());
}
