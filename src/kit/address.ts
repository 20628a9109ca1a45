const query = new URLSearchParams(window.location.search);

/** What the browser's address asks for: `?section=buttons&theme=dark`. */
export const address = { section: query.get('section'), theme: query.get('theme') };
