/** An address with one of these is the app's to handle. */
const availablePaths = ['/c/', '/u/', '/checkout/', '/live/', '/messages/', '/join', '/home/'];

export const hasAvailablePath = (url: string) => availablePaths.some((path) => url.includes(path));
