/** Shows on the icon of an installed page; other pages have none. */
export const setAppBadge = async (count: number): Promise<unknown> =>
  navigator.setAppBadge?.(count);
