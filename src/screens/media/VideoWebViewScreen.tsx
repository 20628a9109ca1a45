import { useState } from 'react';
import { View } from 'react-native';

import { LoadFailure } from '@/components/containers/LoadFailure';
import { WebViewVideo } from '@/richText/view/WebViewVideo';
import type { ScreenProps } from '@/routes/routes';

/** One video, such as the recording of an event. */
export function VideoWebViewScreen({ route }: ScreenProps<'VideoWebViewScreen'>) {
  const { url, fallbackUrl } = route.params;
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      {hasFailed ? (
        <LoadFailure onRetry={() => setHasFailed(false)} />
      ) : (
        <WebViewVideo uri={url} fallbackUri={fallbackUrl} onError={() => setHasFailed(true)} />
      )}
    </View>
  );
}
