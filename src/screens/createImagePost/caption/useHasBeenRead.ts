import { useEffect, useState } from 'react';

/** The screen slides in, and then a member needs a moment to see that it is another one. */
const READING_MS = 1000;

/**
 * False for a moment at first: "Post" stands where "Next" was, and a second tap there, from a member
 * who thinks that the first was too light, would publish the post without its words.
 */
export function useHasBeenRead() {
  const [hasBeenRead, setHasBeenRead] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasBeenRead(true), READING_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasBeenRead;
}
