/*
 * Writes a button's label with one of two text components, chosen by whether the size names a
 * display type. What both take is gathered once in `textProps`.
 */
import { Display } from '../typography/Display';
import type { DisplayType } from '../typography/displayStyles';
import { Headline, type HeadlineType } from '../typography/Headline';

type ButtonLabelProps = {
  title: string;
  color?: string;
  /** Without one the label is drawn as a headline, as on the largest buttons. */
  displayType?: DisplayType;
  headlineType: HeadlineType;
  numberOfLines?: number;
  /**
   * Reaches only the Display branch; a headline is given none.
   */
  accessibilityLabel?: string;
  testID?: string;
};

export function ButtonLabel({
  title,
  color,
  displayType,
  headlineType,
  numberOfLines = 1,
  accessibilityLabel = '',
  testID = '',
}: ButtonLabelProps) {
  // Without a `testID` the label is still found, as plain `label-`.
  const textProps = { color, numberOfLines, selectable: false, testID: `label-${testID}` };
  return displayType ? (
    <Display
      {...textProps}
      type={displayType}
      accessibilityLabel={`${accessibilityLabel} Button Label`}
    >
      {title}
    </Display>
  ) : (
    <Headline {...textProps} type={headlineType}>
      {title}
    </Headline>
  );
}
