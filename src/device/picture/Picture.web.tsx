import type { ImageSource } from 'expo-image';
import type { CSSProperties } from 'react';

import type { PictureProps } from './types';

/**
 * The browser's own element. The phone's library draws three here, measures each and animates
 * between them: lists full of pictures would drop half of their frames.
 */
export function Picture({
  source,
  placeholder,
  contentFit = 'cover',
  contentPosition,
  isDimmed,
  accessibilityLabel = '',
  priority,
  testID,
  onLoad,
  onError,
}: PictureProps) {
  const before = getAddress(placeholder);
  const uri = getAddress(source) || before;
  // A browser would mark a missing picture as broken.
  if (!uri) return null;
  const style: CSSProperties = {
    display: 'block',
    width: '100%',
    height: '100%',
    objectFit: contentFit,
    objectPosition: typeof contentPosition === 'string' ? contentPosition : undefined,
    opacity: isDimmed ? 0.3 : undefined,
    background: before && `center / cover url(${JSON.stringify(before)})`,
  };
  return (
    <img
      // A row that a list uses again must not show its former picture while the new one loads.
      key={uri}
      src={uri}
      alt={accessibilityLabel}
      data-testid={testID}
      decoding="async"
      fetchPriority={priority === 'normal' ? undefined : (priority ?? undefined)}
      draggable={false}
      style={style}
      onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height, style } }) => {
        // The placeholder would shine through a transparent picture.
        if (before) style.background = 'none';
        onLoad?.({
          cacheType: 'none',
          source: { url: uri, width, height, mediaType: null },
        });
      }}
      onError={() => onError?.({ error: 'The picture could not be loaded.' })}
    />
  );
}

/** In a browser the module of a picture that ships with the app is a record with its address. */
const getAddress = (source: ImageSource | number | null | undefined) =>
  typeof source === 'object' ? source?.uri : undefined;
