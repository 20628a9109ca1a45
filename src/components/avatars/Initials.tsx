/*
 * Writes the initials of a name in white, in a text style that fits the avatar's size.
 */
import { Display } from '../typography/Display';
import type { DisplayType } from '../typography/displayStyles';
import { Title } from '../typography/Title';
import { convertNameToInitials } from './convertNameToInitials';
import type { PhotoProfileSize } from './photoSize';

/**
 * A size without an entry here gets the larger Title instead of Display.
 */
const TYPES_OF_SMALL_AVATARS: Partial<Record<PhotoProfileSize, DisplayType>> = {
  xs: 'caption-secondary',
  sm: 'subhead',
  md: 'body',
  lg: 'body',
  xl: 'body',
};

type InitialsProps = { name?: string | null; size: PhotoProfileSize; isFull: boolean };

export function Initials({ name, size, isFull }: InitialsProps) {
  const initials = convertNameToInitials(name);
  const smallType = TYPES_OF_SMALL_AVATARS[size];
  // A part of the picture: it keeps its size, whatever text size is set, and nobody reads it out.
  const textProps = {
    'aria-hidden': true,
    color: '#fff',
    selectable: false,
    allowFontScaling: false,
  };
  // A full avatar takes the large title whatever its size: 'sm' gives 'subhead' normally, but
  // 'large-regular' when isFull is set.
  return smallType && !isFull ? (
    <Display type={smallType} {...textProps}>
      {initials}
    </Display>
  ) : (
    <Title type={isFull ? 'large-regular' : 'primary-regular'} {...textProps}>
      {initials}
    </Title>
  );
}
