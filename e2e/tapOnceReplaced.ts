import type { Locator } from '@playwright/test';

/**
 * Taps where a row stands in the moment in which another has taken its place; `texts` are those of
 * both. Only the page itself is quick enough for it.
 */
export async function tapOnceReplaced(row: Locator) {
  // Waits until the row stands still.
  await row.hover();
  return row.evaluateHandle((element) => {
    const { left, top } = element.getBoundingClientRect();
    const [x, y] = [left + 100, top + 20];
    const findText = () =>
      document.elementFromPoint(x, y)?.closest('[role=button], [role=checkbox]')?.textContent;
    const text = findText();
    const tap = async () => {
      // Between two lists there may be none.
      while ([text, undefined].includes(findText())) await new Promise(requestAnimationFrame);
      const below = document.elementFromPoint(x, y);
      for (const type of ['mousedown', 'mouseup', 'click']) {
        below?.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX: x, clientY: y }));
      }
      return [text, findText()];
    };
    return { texts: tap() };
  });
}
