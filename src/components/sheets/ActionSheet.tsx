import type { ReactElement } from 'react';
import {
  Pressable as Backdrop,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n/translate';

import { Pressable } from '../buttons/Pressable';
import { useTheme } from '../theme/useTheme';
import { Display } from '../typography/Display';
import { DefaultModal } from './DefaultModal';
import { SettlingView } from './SettlingView';
import { getSheetMargin, topCorners } from './sheetShape';
import { TapShield } from './TapShield';

export type ActionSheetOptions = {
  title?: string;
  message?: string;
  options: string[];
  /** Stand in front of the options. */
  icons?: (ReactElement | undefined)[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
  tintColor?: string;
  cancelButtonTintColor?: string;
  textStyle?: StyleProp<TextStyle>;
};

export type Question = ActionSheetOptions & { onSelect: (index?: number) => void };

type ActionSheetProps = { question: Question; onClose: () => void };

/**
 * Goes at once, without an animation: while it faded, a browser would take the focus into it from the
 * field in which the member already writes.
 */
export function ActionSheet({ question, onClose }: ActionSheetProps) {
  const { background, labels, messaging, separators } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const { title, message, options, icons, cancelButtonIndex, textStyle } = question;

  const answer = (index?: number) => {
    onClose();
    // Called after the sheet has closed, because the answer may ask the next question.
    question.onSelect(index);
  };
  const cancel = () => answer(cancelButtonIndex);

  const tintColor = question.tintColor ?? labels.secondary;
  const cancelButtonTintColor = question.cancelButtonTintColor ?? tintColor;
  const getColor = (index: number) => {
    if (index === question.destructiveButtonIndex) return messaging.red;
    return index === cancelButtonIndex ? cancelButtonTintColor : tintColor;
  };

  const surface = {
    maxHeight: height - top - 24,
    marginHorizontal: getSheetMargin(width),
    paddingBottom: bottom,
    backgroundColor: background.secondary,
  };
  return (
    <DefaultModal
      isOpen
      title={title || message || t('bottomSheetOptions.selectAnOption')}
      onClose={cancel}
      animationIn="fade"
    >
      <SettlingView question={title || message ? question : undefined}>
        <Animated.View style={[styles.layer, deafWhileRising]}>
          <Backdrop accessible={false} tabIndex={-1} onPress={cancel} style={styles.backdrop} />
          <Animated.View style={[styles.sheet, topCorners, surface, rising]}>
            {(title || message) && (
              <View style={styles.question}>
                {title && (
                  <Display textAlign="left" color={labels.primary} fontSize={16} lineHeight={22}>
                    {title}
                  </Display>
                )}
                {message && (
                  <Display textAlign="left" color={labels.tertiary}>
                    {message}
                  </Display>
                )}
              </View>
            )}
            <ScrollView keyboardShouldPersistTaps="handled" style={styles.options}>
              {options.map((option, index) => (
                <Pressable
                  key={option}
                  onPress={() => answer(index)}
                  style={[
                    styles.option,
                    (index > 0 || title || message) && styles.separated,
                    { borderColor: separators.translucent },
                  ]}
                >
                  {icons?.[index] && <View style={styles.icon}>{icons[index]}</View>}
                  <Display
                    textAlign="left"
                    color={getColor(index)}
                    fontSize={16}
                    lineHeight={22}
                    style={[styles.text, textStyle]}
                  >
                    {option}
                  </Display>
                </Pressable>
              ))}
            </ScrollView>
          </Animated.View>
        </Animated.View>
        {/* The page's own does not reach into this layer. */}
        <TapShield />
      </SettlingView>
    </DefaultModal>
  );
}

const RISE = '200ms';

const rising = {
  animationName: { from: { transform: [{ translateY: 160 }] } },
  animationDuration: RISE,
  animationTimingFunction: 'ease-out',
} as const;

/** Until it stands, the backdrop or another option lies where the finger presses. */
const deafWhileRising = {
  animationName: { from: { pointerEvents: 'none' }, to: { pointerEvents: 'none' } },
  animationDuration: RISE,
} as const;

const styles = StyleSheet.create({
  layer: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.32)' },
  sheet: { marginTop: 'auto', overflow: 'hidden' },
  question: { gap: 12, paddingVertical: 24, paddingHorizontal: 16 },
  options: { flexGrow: 0 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  separated: { borderTopWidth: 1 },
  icon: { width: 24, marginEnd: 12 },
  text: { flex: 1 },
});
