import { useEffect } from 'react';

import { getFrameAddress } from '@/config/addresses/urlParts';
import type { EmbedProps } from '@/data/customPages/records';
import { keepScreenAwake, letScreenSleep } from '@/device/keepAwake/keepAwake';
import { asText } from '@/utils/asText';

import { Iframely } from './Iframely';
import { UrlWebView } from './UrlWebView';

/** Something from another site: a page by its address, or what an embedding service made of it. */
export function Embed({ embed }: EmbedProps) {
  useEffect(() => {
    keepScreenAwake();
    return letScreenSleep;
  }, []);

  const html = asText(embed?.html);
  if (html) return <Iframely key={html} html={html} />;
  const url = getFrameAddress(asText(embed?.url));
  return url ? <UrlWebView key={url} url={url} /> : null;
}
