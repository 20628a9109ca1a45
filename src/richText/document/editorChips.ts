/** The looks of a mention and of an item in the editor, as the editor itself writes them. */
const CHIP_STYLE =
  'color: #4262F0; font-weight: bold; background-color: #f2f4fd; padding: 0 0.25rem;';

export const MENTION_CHIP_STYLE = CHIP_STYLE;
export const ENTITY_CHIP_STYLE = `${CHIP_STYLE} align-items: center; display: inline-flex; border-radius: 0.25rem;`;
