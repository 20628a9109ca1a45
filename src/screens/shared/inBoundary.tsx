import { HeaderBackContext } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useContext, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { forgetUnshownAnswers } from '@/api/query/forgetUnshownAnswers';
import { ErrorBoundary } from '@/components/containers/ErrorBoundary';
import { RetryView } from '@/components/containers/RetryView';
import { raiseShield } from '@/components/sheets/TapShield';
import { useTheme } from '@/components/theme/useTheme';
import { PageTexts } from '@/components/typography/textGrowth';

import { BackButton } from './header/BackButton';

export type ScreenLayoutProps = {
  route: { params?: object };
  /** Those of whatever navigator. */
  options: Record<string, unknown>;
  children: ReactElement;
};

/**
 * The `screenLayout` of every navigator: what one screen throws leaves its header, the tabs and all
 * other screens as they are. Navigators call it as a function, so it is no component.
 */
export const inBoundary = ({ route, options, children }: ScreenLayoutProps) => (
  <PageTexts>
    <ShieldAround />
    <ErrorBoundary
      record={route.params}
      onRetry={forgetUnshownAnswers}
      Fallback={options.headerShown === false ? RetryBelowBackButton : undefined}
    >
      {children}
    </ErrorBoundary>
  </PageTexts>
);

/** Ignores the second tap of a double tap when the first one has opened or closed a screen. */
function ShieldAround() {
  const navigation = useNavigation();
  // A layout effect, since the second tap may come before the next paint.
  useLayoutEffect(() => {
    // Some screens are built before they are opened.
    if (navigation.isFocused()) raiseShield();
    // Whoever presses Back twice means it: the next screen has its own at the same place.
    const isBackBelow = (navigation.getState()?.index ?? 0) > 1;
    return isBackBelow ? undefined : raiseShield;
  }, [navigation]);
  return null;
}

/** A screen that hides the navigator's header brings its own, which is gone with it. */
function RetryBelowBackButton({ onRetry }: { onRetry: () => void }) {
  const { background } = useTheme();
  const { top } = useSafeAreaInsets();
  // Nothing lies below the first screen of a tab.
  const isAboveAnother = useContext(HeaderBackContext) !== undefined;
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: background.primary }]}>
      {isAboveAnother && (
        <View style={styles.back}>
          <BackButton />
        </View>
      )}
      <RetryView onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  back: { alignSelf: 'flex-start', marginTop: 8 },
});
