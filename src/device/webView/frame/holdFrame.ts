import { ABILITIES, FREEDOMS } from './freedoms';
import type { FromFrame, HtmlPage, ToFrame } from './messages';

/** By then the request that a frame has begun with is on its way. */
const OWN_REQUEST_MS = 200;

/**
 * Shows HTML in a frame without an address, and so without a way to what the pages around it keep, such
 * as the session. Runs in the app's page in a browser, and in a page of its own on a phone.
 */
export function holdFrame(
  frame: HTMLIFrameElement,
  framePage: string,
  page: HtmlPage,
  hear: (message: FromFrame) => void,
) {
  let address = '';
  let port: MessagePort | undefined;

  const load = () => {
    // No other page can know this address, pass for the frame's own and ask for the HTML.
    const secret = crypto.getRandomValues(new Uint32Array(4)).join('-');
    address = `data:text/html;charset=utf-8,${encodeURIComponent(framePage)}<!--${secret}-->`;
    port = undefined;
    frame.src = address;
  };

  const receive = ({ data }: MessageEvent<FromFrame>) => {
    if (data.type !== 'player') return hear(data);
    const player = /^https?:/.test(data.src) && frame.contentWindow?.[data.index];
    // The frame's own request would take the place of this one, if it came later.
    setTimeout(() => player && player.location.replace(data.src), OWN_REQUEST_MS);
  };
  const start = ({ source, data, ports }: MessageEvent) => {
    if (source !== frame.contentWindow || String(data?.framePage).split('#')[0] !== address) return;
    // The document has loaded itself anew. Or it has handed over a port of its own, as it knows the
    // address by now.
    if (port) return load();
    port = ports[0];
    ports[1]!.onmessage = receive;
    send(page);
  };
  const send = (message: ToFrame) => port?.postMessage(message);

  window.addEventListener('message', start);
  frame.setAttribute('sandbox', FREEDOMS);
  frame.allow = ABILITIES;
  load();
  return {
    run: (script: string) => send({ script }),
    update(script: string) {
      page = { ...page, update: script };
      send({ script });
    },
    letGo: () => window.removeEventListener('message', start),
  };
}
