import catalogue from './catalogue.json';

/** The sample's pictures by name, with their size in pixels. */
export const scenes = Object.entries(catalogue.sizes)
  .filter(([file]) => file.startsWith('photos/') && !file.includes('-small'))
  .map(([file, [width = 0, height = 0]]) => ({
    name: file.slice('photos/'.length, -'.webp'.length),
    width,
    height,
  }));

/** Each of them is there as a GIF, too, of this width. */
export const GIF_WIDTH = 200;
