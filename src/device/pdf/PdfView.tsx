import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Pdf from 'react-native-pdf';

import type { PdfViewProps } from './types';

const FIT_WIDTH = 0;

export function PdfView({ uri, backgroundColor, waiting, failure, onPressLink }: PdfViewProps) {
  const { width } = useWindowDimensions();
  const [failedUri, setFailedUri] = useState<string>();
  if (failedUri === uri)
    return <View style={{ flex: 1, justifyContent: 'center' }}>{failure}</View>;
  return (
    <Pdf
      source={{ uri, cache: true }}
      fitPolicy={FIT_WIDTH}
      scale={0.9}
      minScale={0.75}
      // Without this the library takes any certificate.
      trustAllCerts={false}
      renderActivityIndicator={() => waiting}
      onError={() => setFailedUri(uri)}
      onPressLink={onPressLink}
      style={{ flex: 1, width, backgroundColor }}
    />
  );
}
