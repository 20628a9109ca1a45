import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { column } from '@/components/containers/column';
import { Container } from '@/components/containers/Container';
import { Rows } from '@/components/lists/Rows';
import type { SpaceLinkData } from '@/data/spaces/records';
import type { ScreenProps } from '@/routes/routes';

import { SpaceLink } from './SpaceLink';

/** The links of a folder. */
export function SpaceLinksScreen({ navigation, route }: ScreenProps<'SpaceLinksScreen'>) {
  const { spaceLinks, title } = route.params;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <SpaceLinksTemplate spaceLinks={spaceLinks} />;
}

const SpaceLinksTemplate = ({ spaceLinks }: { spaceLinks: SpaceLinkData[] }) => (
  <Container justifyContent="flex-start" noPadding>
    <ScrollView style={styles.list} contentContainerStyle={column}>
      <Rows data={spaceLinks} renderItem={(spaceLink) => <SpaceLink spaceLink={spaceLink} />} />
    </ScrollView>
  </Container>
);

const styles = StyleSheet.create({ list: { width: '100%', marginBottom: 32 } });
