/*
 * Presents HTML in a modal sheet that follows the owner's isOpen. An effect turns that flag into
 * calls on the sheet's handle, while the Done button and the dismissal of the sheet only call
 * onClose, so the owner has to turn the flag off. The page is keyed by its HTML and starts over
 * when that changes.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { t } from '@/i18n/translate';
import { DoneButton } from '@/screens/shared/header/DoneButton';

import { SheetPage } from './SheetPage';

type CustomHtmlBottomSheetProps = {
  html?: string | null;
  /** Kept by the owner, who closes the sheet when it asks to. */
  isOpen: boolean;
  onClose: () => void;
};

/** HTML of administrators in a sheet of its own. */
export function CustomHtmlBottomSheet({ html, isOpen, onClose }: CustomHtmlBottomSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const { top } = useSafeAreaInsets();

  useEffect(() => {
    if (!isOpen) return;
    // Kept for the cleanup, which may run on unmount, when the ref can already be empty. The
    // cleanup also runs when isOpen turns false, so both cases dismiss the sheet that was
    // presented.
    const opened = sheet.current;
    opened?.present();
    return () => opened?.dismiss();
  }, [isOpen]);

  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('post.seeAttachment')}
      bottomSheetRef={sheet}
      snapPoints={['90%']}
      enableDynamicSizing={false}
      handleComponent={null}
      topInset={top}
      onDismiss={onClose}
    >
      <SheetHeader onClose={onClose} />
      <SheetPage key={html} html={html ?? ''} />
    </BottomSheet>
  );
}

const SheetHeader = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.header}>
    <DoneButton style={styles.done} onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'flex-end' },
  done: { width: '50%', paddingVertical: 16, paddingHorizontal: 20 },
});
