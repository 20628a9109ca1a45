const FIRST_CHIP =
  /^(<div[^>]*>)?<mention[^>]*\bsgid="([^"]*)"[^>]*>[^<]*<\/mention>(?:&nbsp;|\s)?/;

/** What a reply says without the name in front, which "Reply" has put there. */
export const removeGreeting = (text: string, greetedSgid?: string) =>
  text.replace(FIRST_CHIP, (chip, line = '', sgid) => (sgid === greetedSgid ? line : chip));
