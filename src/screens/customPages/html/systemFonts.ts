/**
 * The font stack that the styles of these pages share.
 */
export const SYSTEM_FONTS =
  "system-ui, -apple-system, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif";
