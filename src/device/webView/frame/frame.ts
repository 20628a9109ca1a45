import type { FromFrame, HtmlPage, ToFrame } from './messages';

/**
 * Stands in a frame and becomes the HTML that it is handed. The ports end with the document: a page to
 * which the HTML leads gets nothing of what the app says, and can't speak for it.
 *
 * A script can get hold of the port on which a message comes in, as the target of that event. So
 * another one tells the app, and nobody listens to what is said on this one.
 */
const hearing = new MessageChannel();
const telling = new MessageChannel();

// Scripts of the HTML can change all that browsers offer, and must not pass for the member all the same.
const tell = telling.port1.postMessage.bind(telling.port1) as (message: FromFrame) => void;
const wasTapped = Object.getOwnPropertyDescriptor(UserActivation.prototype, 'isActive')!.get!.bind(
  navigator.userActivation,
) as () => boolean;

function run(script: string) {
  try {
    // oxlint-disable-next-line no-eval -- as a script of the page itself, whose variables others see
    (0, eval)(script);
  } catch (error) {
    console.error(error);
  }
}

/** Gives false when the page goes there by itself. Without a tap nothing opens outside of it. */
function askFor(address: string, isTapped: boolean) {
  if (/^(?:about|blob|data|javascript):/.test(address) || !(isTapped || wasTapped())) return false;
  tell({ type: 'link', url: address, isTapped });
  return true;
}

function followLink(event: MouseEvent) {
  const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
  if (!link || event.defaultPrevented || link.isContentEditable) return;
  if (link.hasAttribute('download')) return;
  // Its base address would make a link to a part of the page one to another page.
  if (link.getAttribute('href')![0] === '#') {
    event.preventDefault();
    location.hash = link.hash;
  } else if (askFor(link.href, event.isTrusted)) event.preventDefault();
}

/** Nobody hears where a script leads its frame, so scripts of the HTML set `pageAddress` instead. */
const ADDRESS =
  /(?<![\w$.])(?:location\.href|(?:window|document|self)\.location(?:\.href)?)\s*=(?!=)/g;

Object.defineProperty(window, 'pageAddress', {
  set(address: string) {
    if (!askFor(new URL(address, document.baseURI).href, false)) location.href = address;
  },
});

/**
 * Has the page around the frame ask for the pages of the HTML's own frames once more: players refuse to
 * play for an embedding page without an address.
 */
const players = new WeakMap<Element, string>();
const findPlayers = () =>
  document.querySelectorAll<HTMLIFrameElement>('iframe[src]').forEach((frame) => {
    const { src } = frame;
    if (players.get(frame) === src || !/^https?:/.test(src)) return;
    players.set(frame, src);
    for (let index = 0; index < window.length; index += 1) {
      if (window[index] === frame.contentWindow) tell({ type: 'player', index, src });
    }
  });

function write({ html, baseUrl, script, update }: HtmlPage) {
  document.open();
  run(script);
  run(update);
  window.addEventListener('click', followLink);
  new MutationObserver(findPlayers).observe(document, {
    subtree: true,
    childList: true,
    attributes: true,
    attributeFilter: ['src'],
  });
  // Anything in front of the document type would switch the page to the old layout rules.
  const start = /^\s*(?:<!doctype[^>]*>)?/i;
  const base = html.includes('<base ') ? '' : `<base href="${baseUrl}">`;
  document.write(html.replace(ADDRESS, 'pageAddress =').replace(start, (type) => type + base));
  document.close();
}

Object.assign(window, {
  ReactNativeWebView: {
    postMessage: (text: string) => tell({ type: 'text', text: String(text) }),
  },
});
hearing.port1.onmessage = ({ data }: MessageEvent<ToFrame>) =>
  'html' in data ? write(data) : run(data.script);
window.addEventListener('load', () =>
  parent.postMessage({ framePage: location.href }, '*', [hearing.port2, telling.port2]),
);
