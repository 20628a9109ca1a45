import InlineSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  type BottomSheetProps as InlineSheetProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import { type ComponentRef, type ReactNode, type Ref, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { Easing } from 'react-native-reanimated';

import { useTheme } from '@/components/theme/useTheme';
import { useBackRequest } from '@/device/backRequest/useBackRequest';
import { getDialogProps } from '@/device/dialogProps/dialogProps';
import { useScreenReaderFocus } from '@/device/screenReaderFocus/useScreenReaderFocus';

import { ErrorBoundary } from '../containers/ErrorBoundary';
import { useCoverPage } from './PageBehindSheets';
import { getSheetMargin, topCorners } from './sheetShape';
import { useCloseWhenScreenChanges } from './useCloseWhenScreenChanges';
import { useHasRisen } from './useHasRisen';
import { type SheetHandle, useModalHandle } from './useModalHandle';

type ModalSheetProps = Omit<BottomSheetModalProps, 'children'> & {
  /** What screen readers call the sheet. */
  accessibilityLabel: string;
  /** Shown above the screens by `present` of its handle, not laid out in one by `expand`. */
  isModal: true;
  bottomSheetRef?: Ref<SheetHandle>;
  children?: ReactNode;
};

type ScreenSheetProps = Omit<InlineSheetProps, 'children'> & {
  isModal?: false;
  bottomSheetRef?: Ref<ComponentRef<typeof InlineSheet>>;
  children?: ReactNode;
};

/** No button to screen readers and keyboards: they close the sheet by going back. */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    // Lets it rise on.
    pressBehavior={useHasRisen() ? 'close' : 0}
    accessible={false}
    accessibilityLabel={null}
    accessibilityRole={null}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
  />
);

const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

type OpenModalContentProps = ViewProps & {
  title: string;
  canClose: boolean;
  isClosing: boolean;
  onClose: () => void;
};

/** The content of an open modal sheet. While it closes, a second tap chooses nothing else. */
function OpenModalContent({
  title,
  canClose,
  isClosing,
  onClose,
  style,
  ...viewProps
}: OpenModalContentProps) {
  const content = useRef<View>(null);
  const hasRisen = useHasRisen();
  useBackRequest(() => {
    if (canClose) onClose();
    return canClose;
  });
  useCloseWhenScreenChanges(onClose);
  useCoverPage(!isClosing);
  useScreenReaderFocus(content);
  return (
    <View
      ref={content}
      {...getDialogProps(title)}
      tabIndex={-1}
      // Else Android gives what stands here another parent each time that `pointerEvents` changes, and
      // a field loses the focus.
      collapsable={false}
      pointerEvents={hasRisen && !isClosing ? 'auto' : 'none'}
      {...viewProps}
      style={[styles.focused, style]}
    />
  );
}

/**
 * The timing of phones. The library's default for browsers is a spring, which takes much longer.
 */
const gliding = { duration: 250, easing: Easing.out(Easing.exp) };

/** By default a sheet is one slider to screen readers, which hides the controls in it. */
const transparentToScreenReaders = {
  accessible: false,
  accessibilityLabel: null,
  accessibilityRole: null,
  backgroundComponent: Background,
};

/** What both kinds of sheet share, and how their content is laid out. */
function useSheetLook(hasFixedHeight: boolean) {
  const { background, labels } = useTheme();
  const { width } = useWindowDimensions();
  const surface = { backgroundColor: background.secondary };
  const contentStyle = [styles.content, surface];
  return {
    look: {
      ...transparentToScreenReaders,
      snapPoints: ['90%'],
      enablePanDownToClose: true,
      enableOverDrag: false,
      animationConfigs: gliding,
      backdropComponent: Backdrop,
      backgroundStyle: [topCorners, surface],
      handleStyle: [topCorners, surface],
      handleIndicatorStyle: [styles.indicator, { backgroundColor: labels.tertiary }],
      style: { marginHorizontal: getSheetMargin(width) },
    },
    contentStyle: hasFixedHeight && contentStyle,
    // Content that is higher than the screen, as with large text, has to scroll.
    layOut: (content: ReactNode) =>
      hasFixedHeight ? (
        content
      ) : (
        <BottomSheetScrollView keyboardShouldPersistTaps="handled" style={contentStyle}>
          {content}
        </BottomSheetScrollView>
      ),
  };
}

/**
 * As high as its content and up to its snap points. A sheet with a scrollable list wants
 * `enableDynamicSizing={false}`: it has a fixed height, and the list decides which drags are its own.
 */
export const BottomSheet = (props: ModalSheetProps | ScreenSheetProps) =>
  props.isModal ? <ModalSheet {...props} /> : <ScreenSheet {...props} />;

function ModalSheet({
  bottomSheetRef,
  accessibilityLabel,
  children,
  ...settings
}: ModalSheetProps) {
  const { modal, events, dismiss, isClosing } = useModalHandle(bottomSheetRef, settings);
  const { look, contentStyle, layOut } = useSheetLook(settings.enableDynamicSizing === false);
  // A modal sheet is drawn once it is presented, so it starts open.
  return (
    <BottomSheetModal
      {...look}
      index={0}
      stackBehavior="push"
      {...settings}
      {...events}
      ref={modal}
    >
      {layOut(
        <OpenModalContent
          title={accessibilityLabel}
          canClose={settings.enablePanDownToClose !== false}
          isClosing={isClosing}
          onClose={dismiss}
          style={contentStyle}
        >
          {/* It is drawn above all screens, so none of their boundaries holds it. */}
          <ErrorBoundary>{children}</ErrorBoundary>
        </OpenModalContent>,
      )}
    </BottomSheetModal>
  );
}

function ScreenSheet({ bottomSheetRef, children, ...settings }: ScreenSheetProps) {
  const { look, contentStyle, layOut } = useSheetLook(settings.enableDynamicSizing === false);
  return (
    <InlineSheet {...look} index={-1} {...settings} ref={bottomSheetRef}>
      {layOut(<View style={contentStyle}>{children}</View>)}
    </InlineSheet>
  );
}

const styles = StyleSheet.create({
  // A browser would frame the whole content.
  focused: { outlineStyle: 'solid', outlineWidth: 0 },
  indicator: { height: 5, opacity: 0.4 },
  content: { flex: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
});
