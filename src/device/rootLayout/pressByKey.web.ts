import type { KeyboardEvent } from 'react';

const isSwitch = (target: HTMLElement) => target.matches('input[type=checkbox]');

const isPressable = (target: HTMLElement) =>
  target.tabIndex >= 0 &&
  !target.matches('input, textarea, select, [contenteditable]') &&
  getComputedStyle(target).cursor === 'pointer';

/**
 * Space and Enter press whatever can be pressed. React Native's browser half hears Space only on buttons,
 * not on tabs, menu items and cards, and a browser hears Enter on no switch.
 */
export function pressByKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const isMissed =
    event.key === ' ' ? isPressable(target) : event.key === 'Enter' && isSwitch(target);
  if (!isMissed || event.defaultPrevented) return;
  // Space would also scroll the page.
  event.preventDefault();
  if (!event.repeat) target.click();
}
