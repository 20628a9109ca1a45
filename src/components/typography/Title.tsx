/*
 * Draws a title in one of six styles through TextWrapper, by default at size 28 in bold.
 */
import { type OtherTextProps, type TextStyleValues, TextWrapper } from './TextWrapper';

export type TitleType =
  | 'large'
  | 'large-regular'
  | 'primary'
  | 'primary-regular'
  | 'secondary'
  | 'tertiary';

const titleStyles: Record<TitleType, TextStyleValues> = {
  large: { fontSize: 34, lineHeight: 41, fontWeight: '700' },
  'large-regular': { fontSize: 34, lineHeight: 41, fontWeight: '400' },
  primary: { fontSize: 28, lineHeight: 34, fontWeight: '700' },
  'primary-regular': { fontSize: 28, lineHeight: 34, fontWeight: '400' },
  secondary: { fontSize: 22, lineHeight: 26, fontWeight: '700' },
  tertiary: { fontSize: 20, lineHeight: 24, fontWeight: '700' },
};

type TitleProps = OtherTextProps & { type?: TitleType };

export function Title({ type = 'primary', ...textProps }: TitleProps) {
  // The caller's props come last, so one value can be changed alone: a fontSize of 30 on a primary
  // title keeps its line height of 34 and its weight of 700.
  return <TextWrapper selectable {...titleStyles[type]} {...textProps} />;
}
