/** An element as the parser of HTML leaves it. */
type ParsedElement = {
  name?: string;
  attribs?: Record<string, string>;
  children?: ParsedElement[];
};

/** The node of a video's tag, as the renderers of rich content hand it over. */
export type VideoNode = {
  attributes?: { src?: string; webvttfile?: string };
  domNode?: ParsedElement | null;
};

const findSource = (element: ParsedElement): string | undefined => {
  if (element.name === 'source' && element.attribs?.src) return element.attribs.src;
  for (const child of element.children ?? []) {
    const found = findSource(child);
    if (found) return found;
  }
  return undefined;
};

/** A video names its file itself or in an element inside it. */
export const getVideoSource = ({ attributes, domNode }: VideoNode): string =>
  attributes?.src || (domNode && findSource(domNode)) || '';
