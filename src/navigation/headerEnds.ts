import { createElement } from 'react';

import { CloseModalButton } from '@/navigation/modals/CloseModalButton';

/**
 * Keeps a space beside the buttons at the left end. Only browsers need it: phones do so by
 * themselves.
 */
export const leftEnd = {
  headerLeftContainerStyle: { paddingStart: 16, minWidth: 'min-content' },
};

/** Leaves the back arrow out: the first option is for phones, the second for browsers. */
export const withoutBack = { headerBackVisible: false, headerLeft: () => null };

export const withCloseButton = { ...leftEnd, headerLeft: () => createElement(CloseModalButton) };
