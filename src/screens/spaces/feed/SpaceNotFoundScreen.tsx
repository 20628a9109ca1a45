/*
 * Shows a fixed message under a header without a title; it takes no props and loads nothing.
 */
import { StyleSheet, View } from 'react-native';

import { Container } from '@/components/containers/Container';
import { Title } from '@/components/typography/Title';
import { t } from '@/i18n/translate';

import { PlainHeader } from './PlainHeader';

/** For spaces of a type that this release doesn't know. */
export function SpaceNotFoundScreen() {
  // The container gives up its padding so that the header can span the full width, and the message
  // brings margins of its own.
  return (
    <Container noPadding justifyContent="flex-start">
      <View style={styles.header}>
        <PlainHeader title="" />
      </View>
      <View style={styles.message}>
        <Title type="tertiary">{t('post.spaceIsNotSupported')}</Title>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  header: { width: '100%' },
  message: { marginHorizontal: 24, marginBottom: 24, marginTop: 64 },
});
