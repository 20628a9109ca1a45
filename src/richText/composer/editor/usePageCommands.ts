import { useRef } from 'react';

import type { WebViewHandle } from '@/device/webView/types';

import type { PageCommand } from '../editorPage/page';

export type EditorPageControl = ReturnType<typeof usePageCommands>;

/** Drives the editor's page. What comes before the page has started waits for it. */
export function usePageCommands() {
  const webView = useRef<WebViewHandle>(null);
  const waiting = useRef<string[]>([]);
  const isStarted = useRef(false);

  const runScript = (script: string) => {
    if (isStarted.current) webView.current?.injectJavaScript(script);
    else waiting.current.push(script);
  };

  /** Every value goes in as a literal, so that no text can become a part of the script. */
  const run = <Name extends keyof PageCommand>(
    name: Name,
    ...values: Parameters<PageCommand[Name]>
  ) => runScript(`editor.${name}(${values.map((value) => JSON.stringify(value)).join(', ')})`);

  return {
    webView,
    runScript,
    run,
    focus() {
      // Only a web view that asked for the focus itself raises the keyboard.
      webView.current?.requestFocus();
      run('focus');
    },
    pageStarted() {
      isStarted.current = true;
      for (const script of waiting.current.splice(0)) runScript(script);
    },
    pageEnded() {
      isStarted.current = false;
    },
  };
}
