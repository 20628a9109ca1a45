import { type ButtonProps, ButtonVariants } from '@/components/buttons/Button';

/** What the buttons under a post have in common. */
export const barButton: ButtonProps = {
  variant: ButtonVariants.plain,
  hasFlexibleWidth: true,
  noPadding: true,
  justifyContent: 'flex-start',
  hitSlop: 15,
};
