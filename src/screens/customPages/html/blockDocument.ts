import { SYSTEM_FONTS, withFirstScript } from '@/screens/shared/customHtml/htmlDocument';
import { getHtmlSource } from '@/screens/shared/customHtml/htmlSource';

const VIEWPORT = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, minimum-scale=1.0';

const getBaseStyle = (colorStyle: string) => `* { box-sizing: border-box; margin: 0; padding: 0; }
  ${colorStyle}
  html { font-family: ${SYSTEM_FONTS}; }
  html, body { width: 100%; height: auto; overflow: auto; -webkit-overflow-scrolling: touch; }
  img, video { max-width: 100%; height: auto; display: block; }
  iframe {
    width: 100% !important; border: none !important; padding: 0 !important; margin: 0 !important;
    display: block;
  }`;

type BlockPage = { head: string; body: string; colorStyle: string; firstScript: string };

/** The page around a block's HTML. The script runs before anything of the block does. */
export const getBlockSource = ({ head, body, colorStyle, firstScript }: BlockPage) =>
  getHtmlSource(
    withFirstScript(
      `<!DOCTYPE html><html><head><meta name="viewport" content="${VIEWPORT}"><style>${getBaseStyle(colorStyle)}</style>${head}</head><body>${body}</body></html>`,
      firstScript,
    ),
  );
