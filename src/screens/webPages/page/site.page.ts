import { tellApp } from '@/device/webView/page/tellApp';
import { whenLoaded } from '@/device/webView/page/whenLoaded';

/** What the app runs in pages of the community's web site. */

type Shared = Record<string, unknown> & { setAppearance?: (look: string) => void };

/** The object that the platform's pages share with the app. Pages of other sites lack it. */
const getShared = () => (window as { webview?: Shared }).webview;

export const raiseFlags = (...names: string[]) =>
  names.forEach((name) => Object.assign(getShared() ?? {}, { [name]: true }));

/**
 * Tells the app when the page calls `webview[name]`. What the page hands over comes along under the name
 * of `field`.
 */
export const tellOf = (name: string, message: object, field?: string) =>
  Object.assign(getShared() ?? {}, {
    [name]: (saved: unknown) => tellApp(field ? { ...message, [field]: saved } : message),
  });

/**
 * Tells the app when a page opens, and of whatever the member types there. Many editors put in by
 * themselves what is pasted, cut or dropped, and no browser calls that input.
 */
export function reportTyping() {
  tellApp({ type: 'OPENED' });
  for (const act of ['input', 'paste', 'cut', 'drop']) {
    const report = ({ isTrusted }: Event) => isTrusted && tellApp({ type: 'TYPED' });
    document.addEventListener(act, report, true);
  }
}

const hideElement = (element: HTMLElement | null) => {
  if (element) element.style.display = 'none';
};

/** Hides the parts which lead out of the page, such as its own back link. */
export const hide = (...ids: string[]) =>
  whenLoaded(() => ids.forEach((id) => hideElement(document.getElementById(id))));

/** The page takes up to this long to draw its own header. */
const HEADER_MS = 1000;

export const hideHeader = () =>
  whenLoaded(() => setTimeout(() => hideElement(document.querySelector('header')), HEADER_MS));

/** Fills in the address of whoever the profile page is for. */
export const fillEmail = (email: string) =>
  whenLoaded(() => {
    const field = document.querySelector<HTMLInputElement>('[data-testid="user_email"]');
    if (field) field.value = email;
  });

/** How long a page takes until it can change its appearance. */
const SETTLING_MS = 600;

export const setAppearance = (isDark: boolean) =>
  setTimeout(() => getShared()?.setAppearance?.(isDark ? 'dark' : 'light'), SETTLING_MS);

function addMeta(name: string, content: string) {
  const meta = document.createElement('meta');
  Object.assign(meta, { name, content });
  (document.head ?? document.documentElement).appendChild(meta);
}

/** Against zooming: the page scrolls inside, and a zoomed one would lose its buttons. */
export const fixViewport = () =>
  addMeta('viewport', 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0');

/**
 * Pages keep drafts of their own, and signing out of the app doesn't reach them: who comes next must
 * not find them. Gives whether there was somebody else.
 */
function forgetFormerUser(userId?: number) {
  if (userId === undefined) return false;
  try {
    const user = localStorage.getItem('app-user');
    const isOther = user !== null && user !== String(userId);
    if (isOther) localStorage.clear();
    localStorage.setItem('app-user', String(userId));
    return isOther;
  } catch {
    return false;
  }
}

/** For a page with the member's token in its address, which no other site may hear of. */
export function startEditor(userId?: number) {
  addMeta('referrer', 'same-origin');
  // On a phone the page may have read the other member's draft before this runs.
  if (forgetFormerUser(userId)) location.reload();
}

/**
 * Opens the session from inside a page of the same host. A former user's session is ended first, or the
 * page would go on with it when no new one is given.
 */
export function openSession(url: string, headers: Record<string, string>, userId?: number) {
  const ask = (method: string) => fetch(url, { method, headers });
  const open = () => ask('POST');
  const opening = forgetFormerUser(userId) ? ask('DELETE').then(open) : open();
  opening.then(
    () => tellApp({ type: 'COOKIES' }),
    () => tellApp({ type: 'FAIL' }),
  );
}

/** The page draws its link to an existing account only after it has reported one. */
const LINK_MS = 1000;

/** The registration page leaves the shared object to the app. */
export function startSignup() {
  const page = window as { webview?: Shared };
  page.webview = Object.assign(page.webview ?? {}, {
    isComingFromMobileApp: true,
    accountCreatedCallback: (account: object) => tellApp(account),
    handleEmailAlreadyExistsError: () =>
      setTimeout(() => {
        const link = document.getElementById('existing-account-error-link');
        link?.removeAttribute('href');
        link?.addEventListener('click', () => tellApp({ error: 'email' }));
      }, LINK_MS),
  });
}
