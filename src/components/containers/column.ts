/**
 * Where everything of a screen stands on a tablet: from edge to edge a single picture would fill it.
 * As the style of what is scrolled, not of what scrolls, so that a thumb at the edge scrolls, too.
 */
export const column = { width: '100%', maxWidth: 720, alignSelf: 'center' } as const;
