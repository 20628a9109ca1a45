/*
 * Puts the image components side by side in the states their props can bring about, fed by two
 * shared sample pictures. There is no state here: a sample differs from its neighbour by its props
 * alone.
 */
import { FlexibleCoverImage } from '@/components/images/FlexibleCoverImage';
import { LazyImage } from '@/components/images/LazyImage';
import { RoundDot } from '@/components/images/RoundDot';
import { SpaceEmoji } from '@/components/images/SpaceEmoji';

import { Sample } from '../Sample';
import { landscape, portrait } from '../samplePictures';

/**
 * One size for the LazyImage samples, so that differences between them come from the other props.
 */
const tile = { width: 100, height: 100, borderRadius: 8 };

export function Section() {
  // The labels name the variants in the order of the children, so both have to be moved together.
  // A source without an address stands for a picture that is still loading. The emoji with a dark
  // picture also carries a text emoji, which gives it something else to show.
  return (
    <>
      <Sample name="LazyImage: plain, GIF, dimmed, still loading" isRow>
        <LazyImage source={landscape} style={tile} />
        <LazyImage source={landscape} imageType="image/gif" style={tile} />
        <LazyImage source={landscape} hasOpacity style={tile} />
        <LazyImage source={{}} style={tile} />
      </Sample>
      <Sample name="FlexibleCoverImage: measured, top corners, highest 100, no picture, square">
        <FlexibleCoverImage source={landscape} />
        <FlexibleCoverImage source={landscape} hasTopRadiusBorder />
        <FlexibleCoverImage source={landscape} maxHeight={100} />
        <FlexibleCoverImage imageSize={{ width: 400, height: 100 }} />
        <FlexibleCoverImage
          source={landscape}
          maxHeight={60}
          hasRadiusBorder={false}
          hasMarginTop
        />
      </Sample>
      <Sample name="SpaceEmoji: text, picture, picture for the dark, lock" isRow>
        <SpaceEmoji source={{ emoji: '🎨' }} />
        <SpaceEmoji source={{ custom_emoji_url: portrait.uri }} />
        <SpaceEmoji source={{ custom_emoji_dark_url: landscape.uri, emoji: '🌞' }} />
        <SpaceEmoji
          source={{ show_lock_icon_for_non_members: true, policies: { can_view_space: false } }}
        />
      </Sample>
      <Sample name="RoundDot" isRow>
        <RoundDot />
        <RoundDot size={12} backgroundColor="green" />
        <RoundDot size={24} accessibilityLabel="Second page" onPress={() => {}} />
      </Sample>
    </>
  );
}
