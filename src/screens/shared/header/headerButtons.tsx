import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { CloseSmIcon } from '@/components/icons/CloseSmIcon';
import { Skeleton } from '@/components/skeleton/Skeleton';
import type { Theme } from '@/components/theme/theme';
import { t } from '@/i18n/translate';

import { DoneButton } from './DoneButton';

/** Whichever navigation is passed goes back: a modal's own one closes the modal as a whole. */
type Navigation = { goBack: () => void; isFocused: () => boolean };

/** A closing screen still takes taps, and each would close one more. */
const closeOnce = (navigation: Navigation) => {
  if (navigation.isFocused()) navigation.goBack();
};

export const renderHeaderLeftModal = (navigation: Navigation, { labels }: Theme) => (
  <Pressable
    accessibilityLabel={t('modal.cancel')}
    hitSlop={12}
    onPress={() => closeOnce(navigation)}
  >
    <CloseSmIcon size={24} color={labels.primary} />
  </Pressable>
);

export const renderHeaderRightModal = (navigation: Navigation, { labels }: Theme) => (
  <DoneButton color={labels.primary} onPress={() => closeOnce(navigation)} />
);

/** Holds the place of a post's buttons until the post is there. */
export const renderPostScreenHeaderRightModal = (navigation: Navigation, theme: Theme) => (
  <View style={styles.row}>
    <Skeleton.Shape size={30} borderRadius={99} shouldAddMargin={false} />
    <Skeleton.Shape size={30} borderRadius={99} shouldAddMargin={false} />
    {renderHeaderRightModal(navigation, theme)}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
