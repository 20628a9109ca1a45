import InlineSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  type BottomSheetProps as InlineSheetProps,
  BottomSheetView,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useBackRequest } from '@/device/backRequest/useBackRequest';

type ModalSheetProps = Omit<BottomSheetModalProps, 'children'> & {
  /** Shown above the screens by `present` of its handle, not laid out in one by `expand`. */
  isModal: true;
  bottomSheetRef?: Ref<BottomSheetModal>;
};

type ScreenSheetProps = Omit<InlineSheetProps, 'children'> & {
  isModal?: false;
  bottomSheetRef?: Ref<ComponentRef<typeof InlineSheet>>;
};

export type BottomSheetProps = (ModalSheetProps | ScreenSheetProps) & { children?: ReactNode };

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
);

const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/** Drawn within a modal sheet, and so only while that is open. */
function CloseOnBack() {
  const { dismiss } = useBottomSheetModal();
  useBackRequest(() => dismiss());
  return null;
}

/** By default a sheet is one slider to screen readers, which hides the controls in it. */
const transparentToScreenReaders = {
  accessible: false,
  accessibilityLabel: null,
  accessibilityRole: null,
  backgroundComponent: Background,
};

/**
 * As high as its content and up to its snap points. A sheet with a scrollable list wants
 * `enableDynamicSizing={false}`: it has a fixed height, and the list decides which drags are its own.
 */
export function BottomSheet({ children, ...sheetProps }: BottomSheetProps) {
  const { background, labels } = useTheme();
  const surface = { backgroundColor: background.secondary };

  const shared = {
    ...transparentToScreenReaders,
    snapPoints: ['90%'],
    enablePanDownToClose: true,
    enableOverDrag: false,
    backdropComponent: Backdrop,
    backgroundStyle: [styles.topCorners, surface],
    handleStyle: [styles.topCorners, surface],
    handleIndicatorStyle: [styles.indicator, { backgroundColor: labels.tertiary }],
  };

  const contentStyle = [styles.content, surface];
  const content =
    sheetProps.enableDynamicSizing === false ? (
      <View style={contentStyle}>{children}</View>
    ) : (
      <BottomSheetView style={contentStyle}>{children}</BottomSheetView>
    );

  if (sheetProps.isModal) {
    const { isModal: _, bottomSheetRef, ...modalProps } = sheetProps;
    // A modal sheet is drawn once it is presented, so its first position is an open one.
    return (
      <BottomSheetModal {...shared} index={0} {...modalProps} ref={bottomSheetRef}>
        {modalProps.enablePanDownToClose !== false && <CloseOnBack />}
        {content}
      </BottomSheetModal>
    );
  }
  const { isModal: _, bottomSheetRef, ...inlineProps } = sheetProps;
  return (
    <InlineSheet {...shared} index={-1} {...inlineProps} ref={bottomSheetRef}>
      {content}
    </InlineSheet>
  );
}

const styles = StyleSheet.create({
  topCorners: { borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  indicator: { height: 5, opacity: 0.4 },
  content: { flex: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
