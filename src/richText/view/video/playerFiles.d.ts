/**
 * Types the player's imported dist files as modules that export text.
 */
declare module 'video.js/dist/*' {
  const text: string;
  export default text;
}
