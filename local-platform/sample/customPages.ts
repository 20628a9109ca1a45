/*
 * Supplies custom pages made of typed blocks, whose props are wrapped in objects with a value
 * field. customPage picks the blocks by page id and adds the world's attachments, so that signed
 * ids in the blocks can be matched to files. One set of blocks is well formed and shared with the
 * home tabs; another is broken on purpose, with wrong types, missing props and ids that lead to no
 * file. Two more pages are raw HTML, for links between pages and for heights that depend on the
 * view.
 */
import type { CustomPage } from '../../src/data/customPages/records';
import type { World } from '../world/types';
import { sampleFile } from './files';

const COMMUNITY = 'makers';
/**
 * Wraps a prop the way blocks carry it: value(12) gives an object whose value is 12. A null is
 * wrapped too, so a prop that is present but empty differs from one that is left out.
 */
const value = <T>(content: T) => ({ value: content });

/**
 * Puts just the signed id into the block. The call also files the picture in the world's
 * attachments, and a page that shows it relies on that to list the file beside its blocks.
 */
const image = (world: World, file: string) =>
  value({ signed_id: sampleFile(world, file).signed_id });

/** The blocks of a custom page, one of every kind. */
export const customBlocks = (world: World) => [
  {
    type: 'section_block',
    props: {
      title: value('This week in the Loft'),
      description: value('Four evenings, one kiln, a lot of soup.'),
      image: image(world, 'photos/night.webp'),
      alignment: value('center'),
      space_between: value(12),
      padding_top_and_bottom: value('24px'),
    },
  },
  {
    type: 'featurecard',
    props: {
      title: value('Your first chair'),
      description: value('A course for patient beginners.'),
      color: value('#3B2314'),
      image: image(world, 'photos/chair.webp'),
      url: value(`http://${COMMUNITY}.${world.host}/c/your-first-chair`),
    },
  },
  {
    type: 'image_block',
    props: {
      image: image(world, 'photos/bowls.webp'),
      alt: value('Bowls on a shelf'),
      border_radius: value({ border_left_top_radius: 16 }),
      margin_left_and_right: value('20px'),
      margin_top_and_bottom: value(20),
    },
  },
  {
    type: 'primary_cta',
    props: {
      label: value('Read about us'),
      orphanPageId: value('about'),
      text_color: value('#ffffff'),
      button_background_color: value('#C2410C'),
      margin_top_and_bottom: value('8'),
    },
  },
  {
    type: 'SECONDARY_CTA',
    props: { label: value('OPENING HOURS'), orphanPageId: value('hours') },
  },
  {
    type: 'customhtml',
    props: {
      content: value({
        head: '<style>p { padding: 20px }</style>',
        body: '<p>Open every day but Monday.</p>',
      }),
    },
  },
  { type: 'embed', props: { embed: value({ url: `http://${COMMUNITY}.${world.host}/terms` }) } },
];

/** What administrators leave half done, and what older versions of the platform have written. */
const oddBlocks = (world: World) => [
  null,
  'text',
  { type: 7, props: {} },
  { type: 'constructor', props: {} },
  { type: 'feature_card', props: { title: value('Wrong name') } },
  { type: 'featurecard', props: { title: value('No picture') } },
  { type: 'featurecard', props: { title: value({ text: 'An object' }), image: value('text') } },
  {
    type: 'featurecard',
    props: {
      title: value(2026),
      image: value({ signed_id: 'gone', url: `${world.origin}/media/photos/chair.webp` }),
    },
  },
  { type: 'image_block', props: { image: value({ signed_id: 'gone', url: 'x' }) } },
  { type: 'section_block' },
  {
    type: 'section_block',
    props: {
      title: value('Only a title'),
      alignment: value('sideways'),
      border_radius: value(null),
      space_between: value('wide'),
      margin_left_and_right: value(null),
    },
  },
  { type: 'primary_cta', props: { label: value('Leads nowhere'), orphanPageId: value('') } },
  { type: 'secondary_cta', props: { url: value('https://kovalo.example') } },
  { type: 'customhtml', props: {} },
  { type: 'embed', props: { embed: value(null) } },
  { type: 'embed', props: { embed: value({ url: 'javascript:alert(1)' }) } },
  {
    type: 'embed',
    props: {
      embed: value({ url: 'x', html: '<p style="height: 80px; margin: 0">From a service</p>' }),
    },
  },
  { type: 'primary_cta', props: { label: value('The last one'), orphanPageId: value('about') } },
];

/**
 * The script runs as soon as it is parsed, so the paragraph it fills has to stand above it. The
 * navigation function and the user object are not defined in this HTML; whatever shows the page
 * has to provide them before the script runs. The quotes around the inner style are written as
 * entities because plain ones would end the onclick attribute. A press on More adds another 900
 * pixels right after the button, so the content grows after it has loaded.
 */
const hours = `<h1>Hours</h1><p id="hello"></p>
<button onclick="navigateToOrphanedScreen('about')">About us</button>
<button onclick="navigateToOrphanedScreen('odd')">Odds and ends</button>
<button onclick="navigateToOrphanedScreen('tall')">Tall</button>
<button id="more" onclick="this.insertAdjacentHTML('afterend', '<p style=&quot;height: 900px&quot;>Much more')">More</button>
<div style="height: 10px"></div>
<script>document.getElementById('hello').textContent = 'For ' + kovaloUser.name;</script>`;

/** Grows with its view: the first part always fills it. */
const tall = '<div style="height: 100vh">A full screen</div><p style="height: 300px">And more</p>';

/**
 * Looks the id up among the pages built here and falls back to the about page. The ids that the
 * buttons of the hours page pass on are meant for this lookup: odd and tall are keys, about is not
 * and so reaches the fallback.
 */
export function customPage(world: World, id: string): CustomPage {
  // The blocks are typed as unknown because the odd ones include null, a bare string and a numeric
  // type, which no block type would accept.
  const pages: Record<string, { name: string; blocks: unknown[] } | undefined> = {
    odd: { name: 'Odds and ends', blocks: oddBlocks(world) },
    tall: {
      name: 'Tall',
      blocks: [{ type: 'customhtml', props: { content: value({ body: tall }) } }],
    },
    hours: {
      name: 'Opening hours',
      blocks: [{ type: 'customhtml', props: { content: value({ body: hours }) } }],
    },
  };
  // The fallback is built just when it is needed, and building it files the three photos of
  // customBlocks in the world. This has to happen before the attachments are listed below, or a
  // first visit to the about page would miss its own pictures.
  const { name, blocks } = pages[id] ?? { name: 'About the Loft', blocks: customBlocks(world) };
  return {
    meta: { type: 'page', name },
    props: { children: value(blocks) },
    inlineAttachments: [...world.attachments.values()],
  };
}
