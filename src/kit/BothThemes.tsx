import { type SyntheticEvent, useState } from 'react';
import { ScrollView } from 'react-native';

import { CONTENT_ID } from './Sections';

/** A page has one system scheme, so each theme is a page of its own, as tall as its content. */
export function BothThemes() {
  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      <ThemePage theme="light" />
      <ThemePage theme="dark" />
    </ScrollView>
  );
}

function ThemePage({ theme }: { theme: 'light' | 'dark' }) {
  const [height, setHeight] = useState(900);

  const followContent = ({ currentTarget: frame }: SyntheticEvent<HTMLIFrameElement>) => {
    const page = frame.contentDocument;
    if (!page) return;
    const observer = new ResizeObserver(([entry]) => {
      if (entry) setHeight(entry.target.scrollHeight);
    });
    const waitForContent = new MutationObserver(() => {
      const content = page.getElementById(CONTENT_ID);
      if (!content) return;
      waitForContent.disconnect();
      observer.observe(content);
    });
    waitForContent.observe(page.body, { childList: true, subtree: true });
  };

  return (
    <iframe
      onLoad={followContent}
      src={`?theme=${theme}`}
      style={{ border: 0, flex: '1 1 393px', height }}
      title={theme}
    />
  );
}
