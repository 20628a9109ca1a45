const query = new URLSearchParams(window.location.search);

/**
 * What the browser's address asks for: `?section=buttons&theme=dark`, or a post of the local platform
 * by the slugs of its space and its own: `?post=workbench/steam-box`.
 */
export const address = {
  section: query.get('section'),
  theme: query.get('theme'),
  post: query.get('post'),
  room: query.get('room'),
};
