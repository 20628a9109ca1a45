import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type RefObject, useRef } from 'react';
import { type TextInput, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { t } from '@/i18n/translate';

import { LinkForm } from './LinkForm';

type LinkBottomSheetProps = {
  bottomSheetRef: RefObject<SheetHandle | null>;
  handleSubmitInputLink: (title: string, address: string) => void;
  /** However the sheet was closed. */
  onCancelPress: () => void;
};

const ROOM_ABOVE = 80;
const FORM_HEIGHT = 280;

/** Asks for a link's title and address. */
export function LinkBottomSheet({
  bottomSheetRef,
  handleSubmitInputLink,
  onCancelPress,
}: LinkBottomSheetProps) {
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // In a low window the form gets all the room.
  const roomAbove = Math.max(0, Math.min(ROOM_ABOVE, height - insets.top - FORM_HEIGHT));
  const titleRef = useRef<TextInput>(null);
  return (
    <BottomSheet
      isModal
      accessibilityLabel={t('link.insertLink')}
      bottomSheetRef={bottomSheetRef}
      enableDynamicSizing={false}
      topInset={insets.top + roomAbove}
      bottomInset={insets.bottom}
      onChange={(position) => position === 0 && titleRef.current?.focus()}
      onDismiss={onCancelPress}
    >
      {/* On a low phone the keyboard would cover the buttons for good. */}
      <BottomSheetScrollView keyboardShouldPersistTaps="handled">
        <AnimatedKeyboardAwareView paddingBottom={0}>
          <LinkForm
            titleRef={titleRef}
            onSave={handleSubmitInputLink}
            onCancel={() => bottomSheetRef.current?.dismiss()}
          />
        </AnimatedKeyboardAwareView>
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
