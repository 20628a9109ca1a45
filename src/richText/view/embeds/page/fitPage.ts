/** For scripts that fit a page into the app. */

export function addStyle(text: string) {
  const style = document.createElement('style');
  style.textContent = text;
  document.head.appendChild(style);
}

export function addViewport(content: string) {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = content;
  document.head.appendChild(viewport);
}

/** Captions of another origin show only in a video that plays without credentials. */
export function playAnonymously(video: HTMLVideoElement) {
  video.addEventListener('play', () => video.setAttribute('crossorigin', 'anonymous'));
  video.addEventListener('pause', () => video.removeAttribute('crossorigin'));
}
