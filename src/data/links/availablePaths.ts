/** How the paths begin that the app handles itself. Further on the same words are somebody's slug. */
const availablePaths = /^\/(?:(?:c|u|checkout|live|messages|home)\/|join(?=[/?#]|$))/;

/** Path, query and anchor. Behind the app's own scheme there is no host: "kovalo://c/general". */
export const getPagePath = (url: string) =>
  url.replace(/^(?:https?:\/\/[^/?#]*|[^/?#]*:)\/*/i, '/');

export const hasAvailablePath = (url: string) => availablePaths.test(getPagePath(url));
