/*
 * Opens the GIF browser and shows the picked GIF until it is taken. Browser and sample share the
 * selection through the provider.
 */
import { Button } from '@/components/buttons/Button';
import { LazyImage } from '@/components/images/LazyImage';
import { GifBrowserProvider, useGifBrowser } from '@/richText/composer/gifs/GifBrowserProvider';

import { Sample } from '../Sample';

export const Section = () => (
  <GifBrowserProvider>
    <PickedGif />
  </GifBrowserProvider>
);

function PickedGif() {
  // Called in a child because a context is read from a provider further up; the outer component
  // renders that provider itself and sits above it.
  const { openGifBrowser, selectedGif, onClearSelectedGif } = useGifBrowser();
  return (
    <Sample name="The GIF browser, and what was picked there">
      <Button title="Open" onPress={openGifBrowser} />
      {selectedGif && (
        <>
          <LazyImage
            source={{ uri: selectedGif.images.original.url }}
            accessibilityLabel={selectedGif.title}
            style={{ width: 200, height: 140 }}
          />
          <Button title="Take it" onPress={onClearSelectedGif} />
        </>
      )}
    </Sample>
  );
}
