/** A page of a web site in which the member writes. */
type WritingPage = {
  hasWords: () => boolean;
  leaveWhenSure: (leave: () => void, stay?: () => void) => void;
};

const openPages = new Set<WritingPage>();

/** Gives the function that forgets the page again. */
export function noteOpenPage(page: WritingPage) {
  openPages.add(page);
  return () => void openPages.delete(page);
}

/**
 * Whatever takes all screens down at once goes through here: another community, a sign-out, an update.
 * No screen is asked then, so this asks for each page with unsaved words.
 */
export function closeAllWhenSure(close: () => void, stay?: () => void) {
  const page = [...openPages].findLast(({ hasWords }) => hasWords());
  if (page) page.leaveWhenSure(() => closeAllWhenSure(close, stay), stay);
  else close();
}
