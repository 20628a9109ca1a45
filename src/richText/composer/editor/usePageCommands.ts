import { useEffect, useRef } from 'react';

import type { KeyboardOpenerHandle } from '@/device/keyboardOpener/types';
import { callPage } from '@/device/webView/callPage';
import type { WebViewHandle } from '@/device/webView/types';
import { settleWithin } from '@/utils/settleWithin';

import type * as Page from '../editorPage/page';
import type { EditorHtml } from '../editorTypes';

const call = callPage<typeof Page>();

/** Time-out for a page that hangs. A shorter one would send half of the text on a slow phone. */
const ANSWER_LIMIT_MS = 3000;

export type EditorPageControl = ReturnType<typeof usePageCommands>;

/** Drives the editor's page. What comes before the page has started waits for it. */
export function usePageCommands() {
  const webView = useRef<WebViewHandle>(null);
  const keyboardOpener = useRef<KeyboardOpenerHandle>(null);
  const waiting = useRef<(() => void)[]>([]);
  const isStarted = useRef(false);
  const settling = useRef<(() => void)[]>([]);
  const changes = useRef(0);

  const onceStarted = (act: () => void) => {
    if (isStarted.current) act();
    else waiting.current.push(act);
  };
  const run = (...command: Parameters<typeof call>) =>
    onceStarted(() => webView.current?.injectJavaScript(call(...command)));

  const endSettling = () => {
    for (const resolve of settling.current.splice(0)) resolve();
  };

  const isUpToDate = (message: { seen: number }) => message.seen === changes.current;

  // Ends the waiting when the composer closes, so that a text is sent at once and not after the
  // member has come back.
  useEffect(() => endSettling, []);

  return {
    webView,
    keyboardOpener,
    run,
    focus() {
      run('focus');
      // The keyboard writes into the page only while the view has the system's focus. Before the page has
      // started, the first letters would be lost.
      onceStarted(() => keyboardOpener.current?.openFor(() => webView.current?.requestFocus()));
    },
    /** Waits until the page, which may be slow, has reported everything that was typed. */
    async settle() {
      // Nothing was typed before the page has started.
      if (!isStarted.current) return;
      const answer = new Promise<void>((resolve) => settling.current.push(resolve));
      run('settle');
      await settleWithin(ANSWER_LIMIT_MS, answer);
    },
    pageSettled(message: { seen: number }) {
      if (isUpToDate(message)) endSettling();
      // The letters were typed into a text that has changed meanwhile, and are told anew.
      else run('settle');
    },
    /** Puts another text in place of the last one that the page has told. */
    changeText(from: EditorHtml, to: EditorHtml) {
      changes.current += 1;
      run('changeText', from, to, changes.current);
    },
    /** The same within what the member is writing. */
    changeStep(from: EditorHtml, to: EditorHtml) {
      changes.current += 1;
      run('changeStep', from, to, changes.current);
    },
    /** Whether the page had seen the latest of these changes when it told something. */
    isUpToDate,
    isRunning: () => isStarted.current,
    pageStarted() {
      isStarted.current = true;
      for (const act of waiting.current.splice(0)) act();
    },
    pageEnded() {
      isStarted.current = false;
      // The next page is told anew what it shows.
      waiting.current = [];
      endSettling();
    },
  };
}
