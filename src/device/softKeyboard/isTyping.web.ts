/** The editor is a page in a frame. */
export const isTyping = (): boolean =>
  Boolean(document.activeElement?.matches('input, textarea, iframe, [contenteditable]'));
