import { address } from './address';

const DARK_QUERY = '(prefers-color-scheme: dark)';

// Components ask the system for its scheme, so the asked theme has to look like the system's. This
// runs before React Native loads, which keeps the first answer.
if (address.theme) {
  const askBrowser = window.matchMedia.bind(window);
  window.matchMedia = (query) =>
    askBrowser(query === DARK_QUERY ? (address.theme === 'dark' ? 'all' : 'not all') : query);
}
