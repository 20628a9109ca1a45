import { useEffectEvent, useLayoutEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { ImageCropState } from '@/data/posts/written';

import { cover, fitIntoFrame, settle, type Size } from './cropGeometry';
import { type Anchor, anchorAt, follow } from './fingers';

const SETTLING_MS = 200;

/** Phones keep a picture no sharper than it is laid out, and a zoomed one must not blur. */
const SHARPNESS = 2;

type Placing = {
  /** In pixels. */
  image: Size;
  frame: Size;
  /** Where the member left the picture; absent while it is untouched. */
  placement: ImageCropState | undefined;
  onImageChange: (state: ImageCropState) => void;
};

/** Lets one finger move a picture in its frame and two zoom it, without drawing the screen anew. */
export function usePlacing({ image, frame, placement, onImageChange }: Placing) {
  const start = flatten(placement ? fitIntoFrame(placement, frame) : cover(image, frame));
  const shown = useSharedValue(start);
  const anchor = useSharedValue<Anchor | null>(null);

  // Only a new size of the frame moves the picture: the fingers have already put it where it is.
  const place = useEffectEvent(() => shown.set(start));
  useLayoutEffect(() => place(), [frame.width, frame.height]);

  const read = (): ImageCropState => {
    'worklet';
    const { x, y, width, height } = shown.get();
    return { width, height, position: { x, y }, frame };
  };

  // A pan and a pinch side by side would each lose a part of the movement to the other.
  const gesture = Gesture.Manual()
    .onTouchesDown(({ allTouches }, manager) => {
      // The picture may still glide to where it comes to rest.
      cancelAnimation(shown);
      anchor.set(anchorAt(allTouches, read()));
      manager.activate();
    })
    .onTouchesMove(({ allTouches }) => {
      const held = anchor.get();
      if (held) shown.set(flatten(follow(held, allTouches, image.width)));
    })
    .onTouchesUp(({ allTouches, changedTouches }, manager) => {
      const left = allTouches.filter(({ id }) =>
        changedTouches.every((lifted) => lifted.id !== id),
      );
      if (left.length > 0) anchor.set(anchorAt(left, read()));
      else manager.end();
    })
    .onFinalize(() => {
      if (!anchor.get()) return;
      anchor.set(null);
      const settled = settle(read(), image);
      shown.set(withTiming(flatten(settled), { duration: SETTLING_MS }));
      scheduleOnRN(onImageChange, settled);
    });

  const { width, height } = cover(image, frame);
  const placed = useAnimatedStyle(() => {
    const { x, y, width: shownWidth } = shown.get();
    return {
      transform: [{ translateX: x }, { translateY: y }, { scale: shownWidth / width / SHARPNESS }],
    };
  });
  const layout = {
    position: 'absolute',
    width: width * SHARPNESS,
    height: height * SHARPNESS,
    transformOrigin: 'top left',
  } as const;
  return { gesture, style: [layout, placed] };
}

/** As the animation library wants it: numbers side by side. */
function flatten({ width, height, position: { x, y } }: ImageCropState) {
  'worklet';
  return { x, y, width, height };
}
