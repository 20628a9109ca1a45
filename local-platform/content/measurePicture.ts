/** The size of an uploaded PNG, GIF or JPEG picture: the platform tells it with the file. */
export function measurePicture(content: Buffer) {
  // Shorter than the header of any picture.
  if (content.length < 24) return {};
  const start = content.toString('latin1', 0, 4);
  if (start.endsWith('PNG'))
    return { width: content.readUInt32BE(16), height: content.readUInt32BE(20) };
  if (start.startsWith('GIF'))
    return { width: content.readUInt16LE(6), height: content.readUInt16LE(8) };
  return measureJpeg(content);
}

/** Begins a frame, whose size follows; the three others of the row begin tables. */
const isFrame = (marker: number) =>
  marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);

function measureJpeg(content: Buffer) {
  for (let at = 2; at + 9 < content.length && content[at] === 0xff;) {
    if (isFrame(content[at + 1]!))
      return { width: content.readUInt16BE(at + 7), height: content.readUInt16BE(at + 5) };
    at += 2 + content.readUInt16BE(at + 2);
  }
  return {};
}
