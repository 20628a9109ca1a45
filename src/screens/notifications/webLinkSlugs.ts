/** The parts of a page's address below "/c/": the space, then the post. */
function getPartBelowCommunity(link: string, position: number) {
  const parts = link.split('/');
  const start = parts.indexOf('c');
  return (start >= 0 && parts[start + position]) || '';
}

export const getSpaceSlugFromWebLink = (link: string) => getPartBelowCommunity(link, 1);
export const getPostSlugFromWebLink = (link: string) => getPartBelowCommunity(link, 2);
