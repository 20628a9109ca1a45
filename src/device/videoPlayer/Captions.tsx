/*
 * Loads a caption file and draws the text that fits the player's current time over the picture.
 * The address goes through useCaptions to parseCaptions, and each new currentTime picks the text
 * anew. Whether it shows is up to isOn when the caller gives it; otherwise a CC button flips a
 * local state that starts off.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { parseCaptions, type Caption } from './parseCaptions';

type CaptionsProps = { uri: string; isOn?: boolean; currentTime: number };

/** Drawn over the picture: the system's players show only the captions inside a video file. */
export function Captions({ uri, isOn, currentTime }: CaptionsProps) {
  const [isChosen, setIsChosen] = useState(false);
  const captions = useCaptions(uri);
  // The end is exclusive: with captions at 1 to 4 and 4 to 6 seconds, only the second fits at 4.
  // Where several overlap, the first in the file wins.
  const current =
    (isOn ?? isChosen) &&
    captions.find(({ start, end }) => start <= currentTime && currentTime < end);

  // The layer covers the whole picture, so "box-none" lets touches through to the player's
  // controls, except on the button.
  return (
    <View style={styles.layer} pointerEvents="box-none">
      {isOn === undefined && (
        <Pressable
          accessibilityRole="switch"
          accessibilityLabel="CC"
          aria-checked={isChosen}
          style={[styles.button, !isChosen && styles.off]}
          onPress={() => setIsChosen(!isChosen)}
        >
          <Text style={styles.text}>CC</Text>
        </Pressable>
      )}
      {current && <Text style={[styles.text, styles.caption]}>{current.text}</Text>}
    </View>
  );
}

function useCaptions(uri: string) {
  const [captions, setCaptions] = useState<Caption[]>([]);
  useEffect(() => {
    const request = new AbortController();
    fetch(uri, { signal: request.signal })
      .then((answer) => answer.text())
      .then((file) => setCaptions(parseCaptions(file)))
      .catch(() => setCaptions([])); // The video plays without them.
    // Stops a load still under way, so that a late answer for the old address can't replace the
    // new captions.
    return () => request.abort();
  }, [uri]);
  return captions;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
  button: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: '#000000b3',
  },
  off: { opacity: 0.6 },
  text: { color: '#ffffff', fontFamily: 'Roboto_500Medium', fontSize: 15, textAlign: 'center' },
  caption: {
    marginBottom: 56,
    marginHorizontal: 16,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: '#000000b3',
    pointerEvents: 'none',
  },
});
