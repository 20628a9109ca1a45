/*
 * Draws a label in one of thirteen styles, as a link when it has an address and as a plain text
 * otherwise. Both ways get the same merged props, so they differ only in the underline and in what
 * a press does.
 */
import { TextLink } from './TextLink';
import { type OtherTextProps, type TextStyleValues, TextWrapper } from './TextWrapper';

/**
 * LgBold is 0, so testing a type for truthiness would take it for a missing one.
 */
export enum LabelTypes {
  LgBold,
  LgMedium,
  Lg,
  MdBold,
  MdMedium,
  Md,
  SmBold,
  SmMedium,
  Sm,
  XsBold,
  XsMedium,
  Xs,
  Xxs,
}

const labelStyles: Record<LabelTypes, TextStyleValues> = {
  [LabelTypes.LgBold]: { fontSize: 18, fontWeight: '700', letterSpacing: '0.05px' },
  [LabelTypes.LgMedium]: { fontSize: 18, fontWeight: '500', letterSpacing: '0.05px' },
  [LabelTypes.Lg]: { fontSize: 18, fontWeight: '400', letterSpacing: '0.05px' },
  [LabelTypes.MdBold]: { fontSize: 16, fontWeight: '700', letterSpacing: '0.15px' },
  [LabelTypes.MdMedium]: { fontSize: 16, fontWeight: '500', letterSpacing: '0.15px' },
  [LabelTypes.Md]: { fontSize: 16, fontWeight: '400', letterSpacing: '0.15px' },
  [LabelTypes.SmBold]: { fontSize: 14, fontWeight: '700', letterSpacing: '0.1px' },
  [LabelTypes.SmMedium]: { fontSize: 14, fontWeight: '500', letterSpacing: '0.1px' },
  [LabelTypes.Sm]: { fontSize: 14, fontWeight: '400', letterSpacing: '0.1px' },
  [LabelTypes.XsBold]: { fontSize: 12, fontWeight: '700', letterSpacing: '0.6px' },
  [LabelTypes.XsMedium]: { fontSize: 12, fontWeight: '500', letterSpacing: '0.5px' },
  [LabelTypes.Xs]: { fontSize: 12, fontWeight: '400', letterSpacing: '0.4px' },
  [LabelTypes.Xxs]: { fontSize: 11, fontWeight: '400', letterSpacing: '1px' },
};

type LabelProps = OtherTextProps & { type?: LabelTypes; link?: string };

export function Label({ type = LabelTypes.Md, link, ...otherProps }: LabelProps) {
  // Later spreads win: a fontSize of 15 from the caller replaces the 16 of Md, while its weight
  // and spacing stay.
  const textProps = { selectable: true, ...labelStyles[type], ...otherProps };
  // An empty link counts as none. The underline comes before the props, so a caller's
  // textDecoration replaces it.
  return link ? (
    <TextLink textDecoration="underline" {...textProps} link={link} />
  ) : (
    <TextWrapper {...textProps} />
  );
}
