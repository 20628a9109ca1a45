/** The embedding service's own script. */
export const EMBED_SCRIPT = 'https://cdn.iframe.ly/embed.js';

/** What markup of the embedding service says about itself, read before it is drawn. */
export function readMarkup(html: string) {
  const needsScript =
    html.includes('app=1') ||
    html.includes('data-iframely-url=') ||
    html.toLowerCase().includes('facebook.com');
  return {
    needsScript,
    /** A percentage in the markup, points around the page. */
    paddingBottom: Number(/padding-bottom:\s*([\d.]+)%/.exec(html)?.[1]) || 0,
    height: Number(/height="(\d+)"/.exec(html)?.[1]) || 0,
  };
}

function mendMarkup(html: string) {
  const markup = html.replace(/(\bsrc=["'])\/\//gi, '$1https://');
  // A calendar tells the height of its first view only; the later ones are longer.
  return markup.includes('calendly') ? markup.replace(/_height=\d+/, '_height=1500') : markup;
}

export const getMarkupDocument = (html: string) => `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>
  .iframely-responsive { position: relative; width: 100%; height: 0; padding-bottom: 56.25%; }
  .iframely-responsive > * {
    position: absolute; top: 0; left: 0; width: 100%; height: 100%; border: 0;
  }
</style>
${readMarkup(html).needsScript ? `<script async charset="utf-8" src="${EMBED_SCRIPT}"></script>` : ''}
</head>
<body style="margin: 0; padding: 0">${mendMarkup(html)}</body>
</html>`;
