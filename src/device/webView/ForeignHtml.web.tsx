import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n/translate';

import framePage from './frame/frame.html' with { type: 'text' };
import { holdFrame } from './frame/holdFrame';
import type { FromFrame } from './frame/messages';
import type { ForeignHtmlProps, WebViewHandle } from './types';

type HtmlFrameProps = ForeignHtmlProps & { ref?: Ref<WebViewHandle> };

/** An HTML string in a frame, whoever wrote it. */
export const ForeignHtml = (props: HtmlFrameProps) => <Frame key={props.html} {...props} />;

function Frame({ ref, html, baseUrl, script, update, ...props }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const held = useRef<ReturnType<typeof holdFrame>>(undefined);

  const hear = useEffectEvent((message: FromFrame) => {
    if (message.type === 'text') props.onMessage?.(message.text);
    if (message.type === 'link') props.onLink?.(message.url, message.isTapped);
  });
  const hold = useEffectEvent(() =>
    holdFrame(frame.current!, framePage, { html, baseUrl, script, update }, (message) =>
      hear(message),
    ),
  );
  useEffect(() => {
    held.current = hold();
    return held.current.letGo;
  }, []);
  useEffect(() => held.current?.update(update), [update]);

  useImperativeHandle(ref, () => ({
    injectJavaScript: (text) => held.current?.run(text),
    requestFocus() {
      // Focused once more, the frame would take the focus from its page for a moment, and a letter
      // typed then would be lost.
      if (document.activeElement !== frame.current) frame.current?.focus();
    },
  }));

  return (
    <View
      testID={props.testID}
      onLayout={props.onLayout}
      pointerEvents={props.pointerEvents}
      style={[styles.container, props.containerStyle, props.style]}
    >
      <iframe
        ref={frame}
        title={props.accessibilityLabel ?? t('controls.embeddedPage')}
        scrolling={props.scrollEnabled === false ? 'no' : undefined}
        style={frameStyle}
      />
    </View>
  );
}

const frameStyle = { width: '100%', height: '100%', border: 0, display: 'block' } as const;

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
});
