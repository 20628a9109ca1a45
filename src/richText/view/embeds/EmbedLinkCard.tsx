import { useQuery } from '@/api/query/useQuery';
import { parseDomain } from '@/config/addresses/parseDomain';
import { readAttribute, type TagProps } from '@/richText/view/tagProps';

import { EmbedLink } from './EmbedLink';
import { fetchLinkPreview } from './fetchLinkPreview';

/** A link whose site names itself; until it has, or when it doesn't, its domain stands there. */
export function EmbedLinkCard({ tnode }: TagProps<'embed'>) {
  const { type, title, description, image, url: ownUrl, src } = tnode.attributes;
  // A link without an address of its own still has the platform's page.
  const url = readAttribute(ownUrl) || readAttribute(src);
  const { data: preview } = useQuery(['link-preview', url], () => fetchLinkPreview(url), {
    enabled: type === 'link' && url !== '',
    // A page that could not be reached is asked again at the next drawing.
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  });
  if (!url) return null;
  return (
    <EmbedLink
      url={url}
      name={preview?.siteName || (parseDomain(url).domain ?? undefined)}
      favicon={preview?.favicons[0]}
      title={readAttribute(title)}
      description={readAttribute(description)}
      image={readAttribute(image)}
    />
  );
}
