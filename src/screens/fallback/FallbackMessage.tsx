/*
 * Lays out a title, a description and a column of buttons for the fallback screens, which bring
 * their own texts, already translated, and their own actions. It keeps no state and adds no way
 * out itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Container } from '@/components/containers/Container';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { Title } from '@/components/typography/Title';

type FallbackMessageProps = { title: string; description: string; children: ReactNode };

/** Says what can't be shown, with the ways out as children. */
export function FallbackMessage({ title, description, children }: FallbackMessageProps) {
  const { labels } = useTheme();
  return (
    <Container>
      <View style={styles.texts}>
        <Title type="secondary" color={labels.primary}>
          {title}
        </Title>
        <Display color={labels.tertiary}>{description}</Display>
      </View>
      <View style={styles.ways}>{children}</View>
    </Container>
  );
}

/**
 * Texts and buttons share the limit of 340. The buttons fill a narrower screen and stop growing at
 * that width on a wider one.
 */
const styles = StyleSheet.create({
  texts: { gap: 8, maxWidth: 340 },
  ways: { gap: 12, width: '100%', maxWidth: 340, marginTop: 24 },
});
