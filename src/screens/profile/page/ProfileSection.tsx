import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProfileContentRowTitle } from './ProfileContentRowTitle';

/** Rows under a title. */
export const ProfileSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <ProfileContentRowTitle label={title} />
    <View style={styles.rows}>{children}</View>
  </View>
);

const styles = StyleSheet.create({ section: { width: '100%' }, rows: { marginTop: 8 } });
