/*
 * Shows one embed renderer with a video, a page and a link. The entries of a plain object become
 * labelled samples: the name is label and key, the value goes in as the attributes of a hand-made
 * node.
 */
import { EmbedRenderer } from '@/richText/view/embeds/EmbedRenderer';

import { Sample } from '../Sample';
import { landscape } from '../samplePictures';

/** No other page answers here: the kit embeds a part of itself. */
const page = `${window.location.origin}/?section=progress`;

const link = {
  type: 'link',
  url: 'https://magazine.kovalo.example/why-green-wood',
  title: 'Why green wood forgives you',
  description:
    'Seven chairs, three of them straight: notes from a year of working wet timber, and of learning when to put the drawknife down and have lunch.',
  image: landscape.uri,
};

/**
 * The last entry overrides two fields with the words "null" and "undefined". They are non-empty
 * strings, so a plain truthiness test would take them for real values.
 */
const embeds = {
  'A video': { src: page, type: 'video', width: '640', height: '360' },
  'A page': { src: page, type: 'rich', height: '240' },
  'A link': link,
  'A link without picture and description': { ...link, image: 'null', description: 'undefined' },
};

export function Section() {
  return Object.entries(embeds).map(([name, attributes]) => (
    <Sample key={name} name={name}>
      <EmbedRenderer tnode={{ attributes }} />
    </Sample>
  ));
}
