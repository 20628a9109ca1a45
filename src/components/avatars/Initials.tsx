import { Display } from '../typography/Display';
import type { DisplayType } from '../typography/displayStyles';
import { Title } from '../typography/Title';
import { convertNameToInitials } from './convertNameToInitials';
import type { PhotoProfileSize } from './photoSize';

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
  if (smallType && !isFull) {
    return (
      <Display type={smallType} color="#fff" selectable={false}>
        {initials}
      </Display>
    );
  }
  return (
    <Title type={isFull ? 'large-regular' : 'primary-regular'} color="#fff" selectable={false}>
      {initials}
    </Title>
  );
}
