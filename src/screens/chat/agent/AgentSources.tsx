import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import {
  RoundedButton,
  RoundedButtonSizes,
  RoundedButtonVariants,
} from '@/components/buttons/RoundedButton';
import { LinkIcon } from '@/components/icons/LinkIcon';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import type { AgentChatMessage } from '@/data/chat/records';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { t } from '@/i18n/translate';

type AgentSourcesProps = { sources: NonNullable<AgentChatMessage['sources']> };

/** The documents that an answer draws on, folded behind their number. */
export function AgentSources({ sources }: AgentSourcesProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { labels } = useTheme();
  const { openUrl } = useOpenUrl();
  const count = sources.length;
  const countText = count === 1 ? 'chat.sourceDescription' : 'chat.sourcesDescription';
  return (
    <>
      {isOpen && (
        <Animated.View
          entering={FadeIn.duration(200)}
          exiting={FadeOut.duration(200)}
          style={styles.list}
        >
          {sources.map(({ title, url }, index) => (
            <Pressable
              key={index}
              accessibilityRole="link"
              onPress={() => void openUrl(url)}
              style={styles.source}
            >
              <LinkIcon size={12} color={labels.tertiary} />
              <Display type="footnote" color={labels.tertiary} textAlign="left">
                {title}
              </Display>
            </Pressable>
          ))}
        </Animated.View>
      )}
      <RoundedButton
        title={isOpen ? t('chat.hideSources') : t(countText, { count })}
        size={RoundedButtonSizes.small}
        variant={RoundedButtonVariants.secondary}
        isFullWidth={false}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 12 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  button: { alignSelf: 'flex-start', marginTop: 12 },
});
