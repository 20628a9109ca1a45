/** The paths that the app handles. Anchored, because a slug may be one of these words, too. */
const availablePaths = /^\/(?:(?:c|u|checkout|live|messages|home)\/|join(?=[/?#]|$))/;

/** Path, query and anchor. Behind the app's own scheme there is no host: "kovalo://c/general". */
export const getPagePath = (url: string) =>
  url.replace(/^(?:https?:\/\/[^/?#]*|[^/?#]*:)\/*/i, '/');

export const hasAvailablePath = (url: string) => availablePaths.test(getPagePath(url));
