import { createElement } from 'react';

import { CloseModalButton } from '@/navigation/modals/CloseModalButton';

/** A phone keeps this space by itself; the option is for browsers. */
export const leftEnd = {
  headerLeftContainerStyle: { paddingStart: 16, minWidth: 'min-content' },
};

/** Browsers know only the second way to leave the arrow out. */
export const withoutBack = { headerBackVisible: false, headerLeft: () => null };

export const withCloseButton = { ...leftEnd, headerLeft: () => createElement(CloseModalButton) };
