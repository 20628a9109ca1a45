const icon = (drawing: string) =>
  '<svg width="14" height="14" viewBox="0 0 24 24" fill="none" stroke="#4262F0" stroke-width="2" ' +
  `stroke-linecap="round" stroke-linejoin="round"><path d="${drawing}"></path></svg>`;

const icons = new Map([
  ['post', icon('M5 3h14v18H5zM9 8h6M9 12h6M9 16h3')],
  ['lesson', icon('M4 3h16v18H4zM9 3v18M13 8h3M13 12h3')],
  ['event', icon('M4 5h16v16H4zM4 10h16M8 3v4M16 3v4')],
]);

/** A hash sign, for other or unknown types. */
export const OTHER_ENTITY_ICON = icon('M4 9h16M4 15h16M10 3 8 21M16 3l-2 18');

/** One element, because an item's name is what follows its icon. */
export const renderIconEntity = (type: string) => icons.get(type) ?? OTHER_ENTITY_ICON;
