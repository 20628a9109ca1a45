import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { downloadFileFromUrl } from '@/richText/view/downloadFileFromUrl';
import type { ModalScreenProps } from '@/routes/routes';
import { DoneButton } from '@/screens/shared/header/DoneButton';

import { GalleryArrows } from './GalleryArrows';
import { GalleryHeader, HEADER_HEIGHT } from './GalleryHeader';
import { MediaPager, type MediaPagerHandle } from './MediaPager';
import { useDarkSystemBars } from './useDarkSystemBars';
import { useInkOnBlack } from './useInkOnBlack';

/** Pictures load after the screen's opening animation, which would stutter. */
const FEEDING_DELAY_MS = 500;

/** Pictures and videos one at a time, on black. */
export function MediaGalleryScreen({
  route,
  navigation,
}: ModalScreenProps<'ModalMediaGalleryScreen'>) {
  const { media, shouldShowDoneButton = true, shouldShowShareButton = true } = route.params;
  const [index, setIndex] = useState(route.params.index);
  const [areControlsShown, setAreControlsShown] = useState(true);
  const { isFed, empty } = useLateFeeding();
  const pager = useRef<MediaPagerHandle>(null);
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const ink = useInkOnBlack();
  useDarkSystemBars();

  const isFirstScreen = navigation.getState().index === 0;
  const item = media[index];
  const close = () => navigation.goBack();
  const closeStack = () => navigation.getParent()?.goBack();
  const goBack = () => {
    empty();
    close();
  };

  return (
    <View style={styles.screen}>
      <StatusBar
        style={isFocused ? 'light' : 'dark'}
        hidden={isFocused && !areControlsShown}
        animated
      />
      {isFed && (
        <MediaPager
          ref={pager}
          media={media}
          index={index}
          itemHeight={areControlsShown ? height - top - bottom - HEADER_HEIGHT : height}
          onIndexChange={setIndex}
          onTapPicture={() => setAreControlsShown(!areControlsShown)}
          onClose={close}
        />
      )}
      {areControlsShown && (
        <>
          <GalleryHeader
            position={index + 1}
            count={media.length}
            isAnimated={isFed}
            onBack={isFirstScreen ? undefined : goBack}
            onShare={
              shouldShowShareButton && item
                ? () => void downloadFileFromUrl(item.uri, item.name ?? item.uri, item.type)
                : undefined
            }
            done={
              shouldShowDoneButton && (
                <DoneButton color={ink.secondary} onPress={isFirstScreen ? close : closeStack} />
              )
            }
          />
          <GalleryArrows
            hasPrevious={index > 0}
            hasNext={index < media.length - 1}
            isAnimated={isFed}
            onStep={(step) => {
              if (pager.current) pager.current.goTo(index + step);
              else setIndex(index + step);
            }}
          />
        </>
      )}
    </View>
  );
}

/** Whether the pages may load. Emptying them lets the screen close at once. */
function useLateFeeding() {
  const [isFed, setIsFed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsFed(true), FEEDING_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return { isFed, empty: () => setIsFed(false) };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'black' } });
