/*
 * Hands the document to the phone's PDF library, which loads and draws it. `isFresh` turns off
 * that library's cache, `waiting` takes the place of its loading indicator, and an error replaces
 * the whole view with `failure`.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import Pdf from 'react-native-pdf';

import type { PdfViewProps } from './types';

const FIT_WIDTH = 0;

export function PdfView({
  uri,
  isFresh,
  backgroundColor,
  waiting,
  failure,
  onPressLink,
}: PdfViewProps) {
  const { width } = useWindowDimensions();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return failure;
  return (
    <Pdf
      source={{ uri, cache: !isFresh }}
      fitPolicy={FIT_WIDTH}
      scale={0.9}
      minScale={0.75}
      // Without this the library takes any certificate.
      trustAllCerts={false}
      renderActivityIndicator={() => waiting}
      onError={() => setHasFailed(true)}
      onPressLink={onPressLink}
      style={{ flex: 1, width, backgroundColor }}
    />
  );
}
