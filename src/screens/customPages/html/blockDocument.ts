/*
 * Wraps the head and body of a block in one document with a viewport and base styles. The block's
 * own head comes after these styles, so its rules win over base rules of equal weight, except
 * those marked important.
 */
import { SYSTEM_FONTS } from './systemFonts';

const VIEWPORT = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0';

const STYLE = `* { box-sizing: border-box; margin: 0; padding: 0; }
  html { font-family: ${SYSTEM_FONTS}; }
  html, body { width: 100%; height: auto; overflow: auto; -webkit-overflow-scrolling: touch; }
  img, video { max-width: 100%; height: auto; display: block; }
  iframe {
    width: 100% !important; border: none !important; padding: 0 !important; margin: 0 !important;
    display: block;
  }`;

/** The page around a block's HTML. */
export const getBlockDocument = (head: string, body: string) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="${VIEWPORT}"><style>${STYLE}</style>${head}</head><body>${body}</body></html>`;
