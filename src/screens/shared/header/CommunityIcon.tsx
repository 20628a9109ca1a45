/*
 * Shows a community's picture while there is one that loads, and initials on a coloured disc
 * otherwise. A failed load is passed to usePictureFailure, whose hasFailed then turns the next
 * render to the initials.
 */
import { StyleSheet, View } from 'react-native';

import { convertNameToInitials } from '@/components/avatars/convertNameToInitials';
import { stringToHslColor } from '@/components/avatars/stringToHslColor';
import { LazyImage } from '@/components/images/LazyImage';
import { usePictureFailure } from '@/components/images/usePictureFailure';
import { Display } from '@/components/typography/Display';

type CommunityIconProps = { name?: string; source?: { uri: string } };

/** The community's round picture, or its initials. */
export function CommunityIcon({ name, source }: CommunityIconProps) {
  const { hasFailed, reportFailure } = usePictureFailure(source);
  if (source && !hasFailed) {
    return (
      <LazyImage
        source={source}
        contentFit="contain"
        onError={reportFailure}
        style={styles.round}
      />
    );
  }
  // Reached without a source as well as after a failure. Colour and initials both come from the
  // name, so the disc needs no other data.
  return (
    <View style={[styles.round, { backgroundColor: stringToHslColor(name) }]}>
      <Display type="subhead-bold" color="#fff">
        {convertNameToInitials(name)}
      </Display>
    </View>
  );
}

/**
 * Fills its parent, which must therefore have a size; HeaderLeft gives it 32 by 32. A radius of 99
 * rounds fully any square up to 198 wide.
 */
const styles = StyleSheet.create({
  round: {
    width: '100%',
    height: '100%',
    borderRadius: 99,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
