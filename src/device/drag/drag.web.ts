import type { Drag } from './types';

export const ignoreClickOfDrag: Drag['ignoreClickOfDrag'] = () => {
  const ignore = (click: MouseEvent) => click.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  // If the drag ends in a click, that follows at once. The next click is a tap.
  const end = () => setTimeout(() => window.removeEventListener('click', ignore, true));
  window.addEventListener('pointerup', end, { capture: true, once: true });
};
