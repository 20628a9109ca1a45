import { View } from 'react-native';

import { WebViewVideo } from '@/components/renderers/WebViewVideo';

import type { ScreenProps } from '../routes';

/** One video, such as the recording of an event. */
export function VideoWebViewScreen({ route }: ScreenProps<'VideoWebViewScreen'>) {
  const { url, fallbackUrl } = route.params;
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <WebViewVideo uri={url} fallbackUri={fallbackUrl} />
    </View>
  );
}
