import { StyleSheet, View } from 'react-native';

import { getFrameAddress } from '@/config/addresses/urlParts';
import { webDomainOrigin } from '@/config/addresses/webOrigin';

import { getFrameRatio } from './aspectRatio';
import { FillWidth } from './FillWidth';
import { SitePage } from './SitePage';
import { readAttribute, type TagProps } from './tagProps';

const DEFAULT_RATIO = 16 / 9;

/** A page that the server's own HTML frames. */
export function IframeRenderer({ tnode }: TagProps<'iframe'>) {
  const { width, height } = tnode.attributes;
  const src = getFrameAddress(readAttribute(tnode.attributes.src));
  if (!src) return null;

  const aspectRatio = getFrameRatio(width, height, DEFAULT_RATIO);
  // Some players answer only pages of the platform.
  const headers = { Referer: webDomainOrigin };
  return (
    <View style={[styles.frame, { aspectRatio }]}>
      <FillWidth />
      <SitePage source={{ uri: src, headers }} allowsFullscreenVideo />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', overflow: 'hidden' } });
