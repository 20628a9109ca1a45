/*
 * Draws a file tag as an underlined name that opens the file when pressed. Both exported renderers
 * share one component and differ only in the space around the name.
 */
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { readAttribute, type TagProps } from './tagProps';
import { useOpenFile } from './useOpenFile';

type FileNameProps = TagProps<'file'> & { space: { marginTop: number; marginBottom?: number } };

function FileName({ tnode, space }: FileNameProps) {
  const url = readAttribute(tnode.attributes.src);
  const filename = readAttribute(tnode.attributes.name);
  // The tag carries no content type, so the ending of the name has to do: "plan.pdf" is opened as
  // a PDF, while "plan.txt" leaves the type undefined.
  const contentType = filename.endsWith('.pdf') ? 'application/pdf' : undefined;
  const { background } = useTheme();
  const openFile = useOpenFile();
  return (
    <Display
      accessibilityRole="link"
      color={background.brand}
      fontWeight="500"
      textAlign="left"
      textDecoration="underline"
      style={space}
      onPress={() => openFile({ url, filename, contentType })}
    >
      {filename}
    </Display>
  );
}

/** A file of a legacy post, as its name. */
export const DownloadableRenderer = (props: TagProps<'file'>) => (
  <FileName {...props} space={{ marginTop: 16 }} />
);

/**
 * In a message the name gets equal, smaller space above and below.
 */
export const MessageDownloadableRenderer = (props: TagProps<'file'>) => (
  <FileName {...props} space={{ marginTop: 4, marginBottom: 4 }} />
);
