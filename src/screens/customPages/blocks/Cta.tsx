/*
 * Draws a button that follows a link, once with a frame of full width and once without. Both
 * exported forms go through Cta, which takes out what the button needs and leaves the other props
 * to BlockFrame.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { RoundedButton, RoundedButtonSizes } from '@/components/buttons/RoundedButton';
import type { CtaProps } from '@/data/customPages/records';

import { useBlockLink } from '../useOpenPage';
import { BlockFrame } from './BlockFrame';

/**
 * The test ID and the style come after the spread, so props of the same name cannot replace them.
 */
export const PrimaryCta = (props: CtaProps) => (
  <Cta {...props} testID="primary-cta" style={styles.fullWidth} />
);

export const SecondaryCta = (props: CtaProps) => <Cta {...props} testID="secondary-cta" />;

function Cta({
  label,
  url,
  orphanPageId,
  textColor,
  buttonBackgroundColor,
  testID,
  style,
  ...frame
}: CtaProps & { testID: string; style?: StyleProp<ViewStyle> }) {
  const followLink = useBlockLink({ url, orphanPageId });
  // Without a label the frame goes as well, so no empty space stays behind.
  if (!label) return null;
  return (
    <BlockFrame {...frame} testID={`${testID}-container`} style={[styles.frame, style]}>
      <RoundedButton
        testID={testID}
        title={label}
        size={RoundedButtonSizes.large}
        isFullWidth={false}
        backgroundColor={buttonBackgroundColor}
        labelColor={textColor}
        onPress={followLink}
      />
    </BlockFrame>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  fullWidth: { width: '100%' },
});
