/*
 * Draws a file-block tag as a file row that opens the file when pressed. Without an address or a
 * name it draws nothing.
 */
import { FileItem } from './FileItem';
import { readAttribute, type TagProps } from './tagProps';
import { useOpenFile } from './useOpenFile';

/** A file of a body or a message. */
export function FileBlockRenderer({ tnode }: TagProps<'file-block'>) {
  // The size arrives as text. If it is missing, Number gives NaN, and FileItem then shows the type
  // alone.
  const { byte_size, content_type: contentType = '' } = tnode.attributes;
  const url = readAttribute(tnode.attributes.url);
  const filename = readAttribute(tnode.attributes.filename);
  const openFile = useOpenFile();
  if (!url || !filename) return null;

  return (
    <FileItem
      byteSize={Number(byte_size)}
      contentType={contentType}
      filename={filename}
      separator="-"
      onPress={() => openFile({ url, filename, contentType })}
    />
  );
}
