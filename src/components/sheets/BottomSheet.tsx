import InlineSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  type BottomSheetProps as InlineSheetProps,
  BottomSheetScrollView,
  useBottomSheetModal,
} from '@gorhom/bottom-sheet';
import { type ComponentRef, type ReactNode, type Ref, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { useBackRequest } from '@/device/backRequest/useBackRequest';
import { useScreenReaderFocus } from '@/device/screenReaderFocus/useScreenReaderFocus';

import { useCoverPage } from './PageBehindSheets';
import { getSheetMargin, topCorners } from './sheetShape';
import { useCloseWhenScreenChanges } from './useCloseWhenScreenChanges';

type ModalSheetProps = Omit<BottomSheetModalProps, 'children'> & {
  /** Shown above the screens by `present` of its handle, not laid out in one by `expand`. */
  isModal: true;
  bottomSheetRef?: Ref<BottomSheetModal>;
};

type ScreenSheetProps = Omit<InlineSheetProps, 'children'> & {
  isModal?: false;
  bottomSheetRef?: Ref<ComponentRef<typeof InlineSheet>>;
};

type BottomSheetProps = (ModalSheetProps | ScreenSheetProps) & { children?: ReactNode };

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
);

const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

/** Drawn within a modal sheet, and so only while that is open. */
function OpenModalContent({ canClose, style, ...viewProps }: ViewProps & { canClose: boolean }) {
  const { dismiss, dismissAll } = useBottomSheetModal();
  const content = useRef<View>(null);
  useBackRequest(() => canClose && dismiss());
  useCloseWhenScreenChanges(dismissAll);
  useCoverPage();
  useScreenReaderFocus(content);
  return <View ref={content} tabIndex={-1} {...viewProps} style={[styles.focused, style]} />;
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
  const { width } = useWindowDimensions();
  const surface = { backgroundColor: background.secondary };

  const shared = {
    ...transparentToScreenReaders,
    snapPoints: ['90%'],
    enablePanDownToClose: true,
    enableOverDrag: false,
    backdropComponent: Backdrop,
    backgroundStyle: [topCorners, surface],
    handleStyle: [topCorners, surface],
    handleIndicatorStyle: [styles.indicator, { backgroundColor: labels.tertiary }],
    style: { marginHorizontal: getSheetMargin(width) },
  };

  const contentStyle = [styles.content, surface];
  // Content that is higher than the screen, as with large text, has to scroll.
  const layOut = (inner: ReactNode) =>
    sheetProps.enableDynamicSizing === false ? (
      inner
    ) : (
      <BottomSheetScrollView style={contentStyle}>{inner}</BottomSheetScrollView>
    );

  if (sheetProps.isModal) {
    const { isModal: _, bottomSheetRef, ...modalProps } = sheetProps;
    // A modal sheet is drawn once it is presented, so its first position is an open one.
    return (
      <BottomSheetModal {...shared} index={0} {...modalProps} ref={bottomSheetRef}>
        {layOut(
          <OpenModalContent
            canClose={modalProps.enablePanDownToClose !== false}
            style={sheetProps.enableDynamicSizing === false && contentStyle}
          >
            {children}
          </OpenModalContent>,
        )}
      </BottomSheetModal>
    );
  }
  const { isModal: _, bottomSheetRef, ...inlineProps } = sheetProps;
  return (
    <InlineSheet {...shared} index={-1} {...inlineProps} ref={bottomSheetRef}>
      {layOut(
        <View style={sheetProps.enableDynamicSizing === false && contentStyle}>{children}</View>,
      )}
    </InlineSheet>
  );
}

const styles = StyleSheet.create({
  // A browser would frame the whole content.
  focused: { outlineStyle: 'solid', outlineWidth: 0 },
  indicator: { height: 5, opacity: 0.4 },
  content: { flex: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
