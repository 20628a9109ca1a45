/*
 * Shows a document in a browser as a scrolling column of pages. `useDocument` opens the address
 * and gives the pages, a failure or, while it loads, neither; the view chooses between the column,
 * `failure` and `waiting` by that. Each `PdfPage` then decides for itself when to draw.
 */
import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { PdfPage } from './PdfPage';
import type { PdfViewProps } from './types';

const SCALE = 0.9;

export function PdfView({ uri, backgroundColor, waiting, failure, onPressLink }: PdfViewProps) {
  const { width } = useWindowDimensions();
  const { pages, hasFailed } = useDocument(uri);
  if (hasFailed) return failure;
  if (!pages)
    return (
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>{waiting}</View>
    );
  return (
    <ScrollView
      style={{ flex: 1, width, backgroundColor }}
      contentContainerStyle={{ alignItems: 'center', gap: 10, paddingVertical: 10 }}
    >
      {Array.from({ length: pages.numPages }, (_, index) => (
        <PdfPage
          key={index}
          pages={pages}
          number={index + 1}
          width={width * SCALE}
          onPressLink={onPressLink}
        />
      ))}
    </ScrollView>
  );
}

/**
 * A library that cannot be loaded rejects this promise too, so it ends in `hasFailed` just as an
 * unreadable document does.
 */
const open = async (uri: string) => (await import('./pdfLibrary')).openPdf(uri);

function useDocument(uri: string) {
  const [state, setState] = useState<{ pages?: PDFDocumentProxy; hasFailed?: boolean }>({});
  useEffect(() => {
    let isCurrent = true;
    const loading = open(uri);
    loading
      .then(({ promise }) => promise)
      .then(
        (pages) => isCurrent && setState({ pages }),
        () => isCurrent && setState({ hasFailed: true }),
      );
    // Destroying the task also stops a document that is still loading. `isCurrent` is cleared
    // first, so no late result reaches the state.
    return () => {
      isCurrent = false;
      loading.then((task) => task.destroy()).catch(() => {});
    };
  }, [uri]);
  return state;
}
