import { tellApp } from '../page/tellApp';
import { holdFrame } from './holdFrame';
import type { HtmlPage } from './messages';

/**
 * The page that a phone's web view loads under the platform's address: nothing of others runs in it. Its
 * exports are what the app calls.
 */
const frame = document.querySelector('iframe')!;
let held: ReturnType<typeof holdFrame> | undefined;

export function show(framePage: string, page: HtmlPage) {
  held = holdFrame(frame, framePage, page, tellApp);
}
export const update = (script: string) => held?.update(script);
export const setScroll = (canScroll: boolean) => (frame.scrolling = canScroll ? 'auto' : 'no');

tellApp({ type: 'ready' });
