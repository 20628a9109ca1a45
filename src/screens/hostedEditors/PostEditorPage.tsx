import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedKeyboardAwareView } from '@/components/containers/AnimatedKeyboardAwareView';
import { useTheme } from '@/components/theme/useTheme';
import { callSite } from '@/screens/webPages/siteScript';

import { HostedEditorPage } from './HostedEditorPage';

type PostEditorPageProps = Pick<
  ComponentProps<typeof HostedEditorPage>,
  'path' | 'query' | 'calls' | 'onMessage'
>;

/** The editor of a post fills its screen; the text scrolls inside it, between the page's own bars. */
export function PostEditorPage({ calls, ...page }: PostEditorPageProps) {
  const { background } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, paddingBottom: bottom, backgroundColor: background.primary }}>
      <HostedEditorPage
        {...page}
        calls={callSite('fixViewport') + calls}
        automaticallyAdjustContentInsets={false}
        bounces={false}
        scalesPageToFit={false}
        scrollEnabled={false}
      />
      <AnimatedKeyboardAwareView paddingBottom={bottom} />
    </View>
  );
}
