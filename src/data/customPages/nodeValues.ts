type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads the properties of a page's node. One of the wrong type counts as absent. */
export function readNode(node: Fields, attachments: unknown) {
  const read = (name: string): unknown => {
    const property = isRecord(node.props) ? node.props[name] : undefined;
    return isRecord(property) ? property.value : undefined;
  };
  const record = (name: string) => {
    const value = read(name);
    return isRecord(value) ? value : undefined;
  };
  const text = (name: string) => {
    const value = read(name);
    return typeof value === 'number' ? String(value) : asString(value);
  };
  const length = (name: string) => {
    const value = read(name);
    return typeof value === 'number' ? value : asString(value);
  };
  const uploadedUrl = (signedId: unknown) => {
    const files = Array.isArray(attachments) ? attachments.filter(isRecord) : [];
    return asString(files.find((file) => file.signed_id === signedId)?.url);
  };

  return {
    text,
    length,
    record,
    /** The address of an uploaded image, or the one that the block itself names. */
    image(name: string) {
      const { signed_id: signedId, url } = record(name) ?? {};
      return signedId ? uploadedUrl(signedId) : asString(url);
    },
    /** The same, but an image that is not among the uploaded ones still has its own address. */
    imageOrOwnUrl(name: string) {
      const { signed_id: signedId, url } = record(name) ?? {};
      return (signedId ? uploadedUrl(signedId) : undefined) || asString(url);
    },
  };
}

export type NodeReader = ReturnType<typeof readNode>;

const asString = (value: unknown) => (typeof value === 'string' ? value : undefined);
