/*
 * Holds the sample embeds, one each of a video, a link and a rich frame, which differ in the
 * fields they have. They are built at each call because their addresses contain the origin of the
 * world. The keys are what follows "embed-" in a signed id: "embed-walk" leads resolveSgid to
 * `walk`.
 */
import type { EmbedRecord } from '../../src/data/richText/records';
import type { World } from '../world/types';

/** What the embed service would know of the addresses that the sample links to. */
export function embeds(world: World): Record<string, EmbedRecord | undefined> {
  const picture = (name: string) => `${world.origin}/media/photos/${name}.webp`;
  // An unknown key gives undefined, which the return type makes callers handle. The link has no
  // frame size, and the timetable has no thumbnail.
  return {
    walk: {
      kovalo_embed_url: `${world.origin}/embed/walk`,
      embed_type: 'video',
      embed_provider: 'iframely',
      provider_url: 'https://videos.example',
      provider_name: 'Harbour Films',
      url: 'https://videos.example/harbour-walk',
      title: 'A slow walk along the harbour',
      thumbnail_url: picture('harbour'),
      thumbnail_width: 1200,
      thumbnail_height: 800,
      width: 640,
      height: 426,
    },
    article: {
      kovalo_embed_url: `${world.origin}/embed/article`,
      embed_type: 'link',
      embed_provider: 'iframely',
      provider_url: world.origin,
      provider_name: 'The Patient Hand',
      url: `${world.origin}/magazine/why-green-wood`,
      title: 'Why green wood forgives you',
      description: 'Seven chairs, three of them straight: notes from a year of working wet timber.',
      thumbnail_url: picture('chair'),
      thumbnail_width: 1200,
      thumbnail_height: 800,
    },
    timetable: {
      kovalo_embed_url: `${world.origin}/embed/timetable`,
      embed_type: 'rich',
      embed_provider: 'iframely',
      provider_url: 'https://tables.example',
      provider_name: 'Tables',
      url: 'https://tables.example/kiln',
      title: 'Kiln timetable',
      height: 240,
      width: 600,
    },
  };
}
