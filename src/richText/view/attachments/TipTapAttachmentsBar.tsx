/*
 * Shows a list of attachments as rows of files above one row of media tiles. `sortAttachments`
 * drops and groups the entries, then pictures and videos are joined into one list that serves the
 * tiles, the gallery and the grid alike. A tile opens the gallery at its own position, except the
 * last one when there are more media than tiles: it opens the grid.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Display } from '@/components/typography/Display';
import type { Attachment } from '@/data/richText/records';
import type { MediaEntry } from '@/routes/routes';

import { FileRow } from './FileRow';
import { MediaTile } from './MediaTile';
import { type ShownAttachment, sortAttachments } from './sortAttachments';

const MAX_TILES = 4;

/**
 * A missing thumbnail becomes an empty text.
 */
const toMediaEntry = (attachment: ShownAttachment): MediaEntry => ({
  uri: attachment.url,
  type: attachment.content_type,
  name: attachment.filename,
  thumbnail: attachment.image_variants?.thumbnail ?? '',
});

/** The files of a comment or a message below its text; the last of four tiles counts the rest. */
export const TipTapAttachmentsBar = memo(function TipTapAttachmentsBar({
  attachments,
}: {
  attachments: Attachment[];
}) {
  const navigation = useNavigation();
  const { files, videos, images } = sortAttachments(attachments);
  // The position of a tile is also its index in the gallery, so both must use this one order.
  const media = [...images, ...videos];

  const openGallery = (index: number) =>
    navigation.navigate('FullScreenModalNavigator', {
      screen: 'ModalMediaGalleryScreen',
      params: { media: media.map(toMediaEntry), index },
    });
  // Passes all media, also those that already have a tile, and no index to start from.
  const openGrid = () =>
    navigation.navigate('FullScreenModalNavigator', {
      screen: 'ModalMediaGridScreen',
      params: { media: media.map(toMediaEntry) },
    });
  return (
    <View style={styles.bar}>
      {files.length > 0 && (
        <View style={styles.files}>
          {files.map((file) => (
            <FileRow key={file.signed_id} attachment={file} />
          ))}
        </View>
      )}
      {media.length > 0 && (
        <View style={styles.media}>
          {media.slice(0, MAX_TILES).map((attachment, index) => {
            // Four media fill the tiles and nothing is counted. With five, the tile at index 3
            // shows 5 - 3, so "+2": the picture under the number is counted too.
            const isForTheRest = media.length > MAX_TILES && index === MAX_TILES - 1;
            return (
              <MediaTile
                key={attachment.signed_id}
                attachment={attachment}
                mediaCount={media.length}
                onPress={isForTheRest ? openGrid : () => openGallery(index)}
              >
                {isForTheRest && (
                  <Display type="subhead-semibold" color="white">
                    {`+${media.length - index}`}
                  </Display>
                )}
              </MediaTile>
            );
          })}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { marginTop: 4, gap: 8 },
  files: { gap: 8 },
  media: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
});
