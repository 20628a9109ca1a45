import { View } from 'react-native';

import { WebViewVideo } from '@/richText/view/WebViewVideo';
import type { ScreenProps } from '@/routes/routes';

/** One video, such as the recording of an event. */
export function VideoWebViewScreen({ route }: ScreenProps<'VideoWebViewScreen'>) {
  const { url, fallbackUrl } = route.params;
  return (
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <WebViewVideo uri={url} fallbackUri={fallbackUrl} />
    </View>
  );
}
