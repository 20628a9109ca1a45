/*
 * Draws an audio tag as the audio player on a blurred pill that follows the colour scheme. Only
 * another src from the parent makes it draw again; a change of the name or the voice message flag
 * alone does not.
 */
import { BlurView } from 'expo-blur';
import { memo } from 'react';
import { StyleSheet, useColorScheme, View } from 'react-native';

import { AudioPlayer } from './AudioPlayer';
import { readAttribute, type TagProps } from './tagProps';

/** A sound of a body or a message. */
export const AudioRenderer = memo(
  function AudioRenderer({ tnode }: TagProps<'audio'>) {
    // Compared with the word, since the text 'false' would be truthy.
    const isVoiceNote = tnode.attributes.voice_message === 'true';
    const tint = useColorScheme() === 'dark' ? 'dark' : 'light';
    return (
      <View style={styles.pill}>
        <BlurView intensity={100} tint={tint} style={{ padding: isVoiceNote ? 4 : 8 }}>
          <AudioPlayer
            audioUrl={readAttribute(tnode.attributes.src)}
            fileName={readAttribute(tnode.attributes.name)}
            isVoiceNote={isVoiceNote}
          />
        </BlurView>
      </View>
    );
  },
  (before, after) => before.tnode.attributes.src === after.tnode.attributes.src,
);

/**
 * The clipping cuts the blur to the rounded shape.
 */
const styles = StyleSheet.create({ pill: { borderRadius: 100, overflow: 'hidden' } });
