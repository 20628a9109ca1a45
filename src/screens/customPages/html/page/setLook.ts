import { getBridge } from '@/device/webView/page/tellApp';

type Member = {
  name: string | null;
  email: string | null;
  publicUid: string | null;
  isAdmin: boolean | null;
  isModerator: boolean | null;
};

/** Tells the page who looks at it. */
export function setMember(member: Member) {
  Object.assign(window, { kovaloUser: member });
}

/** Any rule of the page's own goes before these colours. */
export function setLook(isDark: boolean, colors?: { text: string; link: string }) {
  getBridge().isDark = isDark;
  if (!colors) return;
  const style = new CSSStyleSheet();
  style.replaceSync(`:where(html) { color: ${colors.text}; } :where(a) { color: ${colors.link}; }`);
  document.adoptedStyleSheets = [style];
}
