import { useSyncExternalStore } from 'react';

/** A page of a web site in which the member writes: its words are nowhere else. */
type WritingPage = {
  hasWords: () => boolean;
  leaveWhenSure: (leave: () => void, stay?: () => void) => void;
};

const openPages = new Set<WritingPage>();
const listeners = new Set<() => void>();

/** Gives the function that forgets the page again. */
export function noteOpenPage(page: WritingPage) {
  openPages.add(page);
  return () => {
    openPages.delete(page);
    listeners.forEach((listen) => listen());
  };
}

const findUnsaved = () => [...openPages].findLast(({ hasWords }) => hasWords());

function subscribe(listen: () => void) {
  listeners.add(listen);
  return () => void listeners.delete(listen);
}

/** Whether a page has unsaved words, as of the latest drawing; ends when that page is closed. */
export const useHasUnsavedPage = () =>
  useSyncExternalStore(subscribe, () => findUnsaved() !== undefined);

/**
 * Whatever takes all screens down at once goes through here: another community, a sign-out, an update.
 * No screen is asked then, so this asks for each page with unsaved words.
 */
export function closeAllWhenSure(close: () => void, stay?: () => void) {
  const page = findUnsaved();
  if (page) page.leaveWhenSure(() => closeAllWhenSure(close, stay), stay);
  else close();
}
