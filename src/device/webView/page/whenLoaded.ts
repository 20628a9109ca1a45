/** Runs at once in a page that has loaded already. */
export function whenLoaded(run: () => void) {
  if (document.readyState === 'complete') run();
  else window.addEventListener('load', run);
}
