/**
 * For what surrounds buttons that work on a text field. A browser takes the focus from the field as
 * soon as a press begins, which closes or moves things before the press ends.
 */
export const keepFieldFocused = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
