import html from './page.html' with { type: 'text' };

/** The same on a phone and in a browser. It learns its looks from the app, so its text never changes. */
export const editorPage = html;
