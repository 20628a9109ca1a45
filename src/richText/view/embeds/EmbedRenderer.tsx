import { useEffect } from 'react';

import { getFrameAddress } from '@/config/addresses/urlParts';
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
  const src = getFrameAddress(readAttribute(tnode.attributes.src));
  return src ? <EmbedPage key={src} src={src} tnode={tnode} /> : null;
}
