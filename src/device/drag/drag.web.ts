import type { Drag } from './types';

export const ignoreClickOfDrag: Drag['ignoreClickOfDrag'] = () => {
  const ignore = (click: MouseEvent) => click.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  // The click that ends a drag follows at once; any later one is a tap.
  const end = () => setTimeout(() => window.removeEventListener('click', ignore, true));
  window.addEventListener('pointerup', end, { capture: true, once: true });
};
