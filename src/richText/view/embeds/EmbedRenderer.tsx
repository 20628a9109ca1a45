import { useEffect } from 'react';

import { keepScreenAwake, letScreenSleep } from '@/device/keepAwake/keepAwake';
import { readAttribute, type TagProps } from '@/richText/view/tagProps';

import { EmbedLinkCard } from './EmbedLinkCard';
import { EmbedPage } from './EmbedPage';

/** Something from another site: a link as a card, anything else as a page of its own. */
export function EmbedRenderer({ tnode }: TagProps<'embed'>) {
  const { type, url, is_typeform } = tnode.attributes;

  useEffect(() => {
    keepScreenAwake();
    return letScreenSleep;
  }, [type, url]);

  if (type === 'link' || is_typeform === 'true') return <EmbedLinkCard tnode={tnode} />;
  const src = readAttribute(tnode.attributes.src).replace(/^\/\//, 'https://');
  // Any other address comes from somebody who wants to do more than show a page.
  if (!/^https?:\/\//i.test(src)) return null;
  return <EmbedPage key={src} src={src} tnode={tnode} />;
}
