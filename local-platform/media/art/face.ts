/** A flat portrait. All sizes stand in a square of 256. */
export type Face = {
  skin: string;
  /**
   * Also colours the beard, and for the cuts "scarf" and "cap" the cloth itself, which is why a
   * sample face with a scarf has a teal value here.
   */
  hair: string;
  /**
   * Picks the shapes from both backHair and fringe. A cut may be absent from either table; "bald"
   * is in neither, so its hair colour shows only in a beard.
   */
  cut: 'long' | 'bob' | 'short' | 'curly' | 'bun' | 'bald' | 'scarf' | 'ponytail' | 'wavy' | 'cap';
  shirt: string;
  ground: string;
  /**
   * Rings of radius 16 around the eyes at x 108 and 148. The bridge spans the gap between them,
   * from 124 to 132.
   */
  glasses?: boolean;
  beard?: boolean;
  earrings?: boolean;
};

/**
 * Hair that lies behind the head. It is painted before shirt, neck and head, so the shapes may run
 * on under them; only what sticks out stays visible. Cuts without an entry add nothing.
 */
const backHair: Partial<Record<Face['cut'], (hair: string) => string>> = {
  long: (hair) => `<path d="M66 118c0-44 26-72 62-72s62 28 62 72v86H66z" fill="${hair}"/>`,
  wavy: (hair) =>
    `<path d="M62 124c-4-50 26-80 66-80s70 30 66 80c14 18-4 30 4 48 4 12-10 26-22 20H80c-14 6-26-8-22-20 8-18-10-30 4-48z" fill="${hair}"/>`,
  // Ends at y 172, above the shirt's top at 198, while "long" runs down to 204 and so reaches the
  // shoulders.
  bob: (hair) =>
    `<path d="M64 120c0-46 28-74 64-74s64 28 64 74v40c0 8-8 12-16 12H80c-8 0-16-4-16-12z" fill="${hair}"/>`,
  // Overlapping discs as x, y and radius. Together they reach from x 44 to 212, well past the
  // head's sides at 80 and 176.
  curly: (hair) =>
    [
      [78, 84, 30],
      [104, 62, 32],
      [140, 58, 32],
      [172, 78, 30],
      [186, 110, 26],
      [70, 112, 26],
    ]
      .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${hair}"/>`)
      .join(''),
  // Spans y 14 to 62. The fringe of this cut begins at y 50 and covers the lower edge, so the knot
  // seems to sit on the head.
  bun: (hair) => `<circle cx="128" cy="38" r="24" fill="${hair}"/>`,
  // Starts at x 176, the right edge of the head, and hangs on that side only.
  ponytail: (hair) =>
    `<path d="M176 78c34 6 36 58 20 96-8 16-26 8-22-8 6-26 2-56-8-74z" fill="${hair}"/>`,
  // Just the cloth behind the head and shoulders; drawFace adds the two front pieces that close
  // around the face.
  scarf: (hair) =>
    `<path d="M60 120c0-48 28-78 68-78s68 30 68 78c0 46 12 66 20 92H40c8-26 20-46 20-92z" fill="${hair}"/>`,
};

/**
 * Path data of the hair over the forehead, painted after the head. These are bare paths without a
 * colour, unlike the functions of backHair, as drawFace wraps them all in the same way.
 */
const fringe: Partial<Record<Face['cut'], string>> = {
  long: 'M80 112c-2-34 18-56 48-56s50 22 48 56c-12-10-20-24-24-38-12 18-42 30-72 38z',
  wavy: 'M80 112c-4-36 20-58 50-58s48 22 46 58c-20-6-36-18-44-36-8 18-28 30-52 36z',
  bob: 'M78 114c-2-36 18-60 50-60s52 24 50 60c-30-14-70-14-100 0z',
  short: 'M78 108c-6-36 18-60 50-60s56 24 50 60c-6-6-8-16-10-24-24 6-54 4-74-4-6 8-12 18-16 28z',
  curly: 'M80 106c0-26 20-48 48-48s48 22 48 48c-10 0-14-10-24-10s-14 8-24 8-14-8-24-8-14 10-24 10z',
  bun: 'M78 112c-4-36 18-62 50-62s54 26 50 62c-10-20-28-32-50-32s-40 12-50 32z',
  ponytail: 'M78 112c-4-36 18-60 50-60s54 24 50 60c-8-20-20-30-40-32-18 14-40 16-60 32z',
  cap: 'M74 96c2-32 24-52 54-52s52 20 54 52c10 2 26 4 30 12-44-6-98-8-138 0z',
};

/**
 * Builds the picture as layers from back to front, so the order of the lines in the markup
 * matters: the beard comes before the mouth, or it would hide it, and glasses come after the eyes.
 * Optional parts leave an empty line. Colours enter the markup unchanged and must be valid SVG
 * colours.
 */
export function drawFace(face: Face) {
  const { skin, hair, cut, shirt, ground } = face;
  // Translucent black darkens whatever skin lies below it, so one value serves every skin for neck
  // and nose.
  const shade = 'rgba(0,0,0,.13)';
  // A scarf hides the ears, so they are left out, and brings two front pieces of its own.
  const scarfed = cut === 'scarf';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256">
<rect width="256" height="256" fill="${ground}"/>
<circle cx="196" cy="60" r="92" fill="#fff" opacity=".16"/>
${backHair[cut]?.(hair) ?? ''}
<path d="M36 256c2-44 38-58 92-58s90 14 92 58z" fill="${shirt}"/>
<path d="M106 160h44v36c0 22-44 22-44 0z" fill="${skin}"/>
<path d="M106 172c12 14 32 14 44 0v10c-12 12-32 12-44 0z" fill="${shade}"/>
${scarfed ? '' : `<circle cx="80" cy="122" r="11" fill="${skin}"/><circle cx="176" cy="122" r="11" fill="${skin}"/>`}
<path d="M80 110c0-32 20-52 48-52s48 20 48 52v14c0 32-22 54-48 54s-48-22-48-54z" fill="${skin}"/>
${face.beard ? `<path d="M80 122c4 14 14 18 24 16 14-4 34-4 48 0 10 2 20-2 24-16v4c0 36-22 58-48 58s-48-22-48-58z" fill="${hair}"/>` : ''}
${scarfed ? `<path d="M74 122c-4-44 22-70 54-70s58 26 54 70c-4-30-24-48-54-48s-50 18-54 48z" fill="${hair}"/><path d="M78 150c14 34 86 34 100 0 6 40-18 62-50 62s-56-22-50-62z" fill="${hair}"/>` : ''}
${fringe[cut] ? `<path d="${fringe[cut]}" fill="${hair}"/>` : ''}
<circle cx="108" cy="122" r="5" fill="#2a2320"/><circle cx="148" cy="122" r="5" fill="#2a2320"/>
<path d="M98 108c6-5 14-5 19-1M139 107c5-4 13-4 19 1" stroke="#2a2320" stroke-opacity=".65" stroke-width="4" stroke-linecap="round" fill="none"/>
<path d="M127 126c-3 8-3 11 3 12" stroke="${shade}" stroke-width="4" stroke-linecap="round" fill="none"/>
<path d="M112 148c8 10 24 10 32 0" stroke="${face.beard ? '#fff' : '#8a3b32'}" stroke-width="5" stroke-linecap="round" fill="none"/>
<circle cx="94" cy="138" r="8" fill="#e8604c" opacity=".16"/><circle cx="162" cy="138" r="8" fill="#e8604c" opacity=".16"/>
${face.glasses ? '<g fill="none" stroke="#22262e" stroke-width="4"><circle cx="108" cy="122" r="16"/><circle cx="148" cy="122" r="16"/><path d="M124 120q4-3 8 0"/></g>' : ''}
${face.earrings ? '<circle cx="79" cy="138" r="5" fill="#f2b632"/><circle cx="177" cy="138" r="5" fill="#f2b632"/>' : ''}
</svg>`;
}

/**
 * This and the next lists feed the twelve generated faces. Each list is walked in steps that share
 * no factor with its length, so no entry repeats before all have had a turn: a step of 3 through
 * 10 skins gives entries 0, 3, 6, 9, 2 and so on. With 12 skins the same step would reach only
 * four of them.
 */
const skins = [
  '#f4cfae',
  '#8a5a3c',
  '#eab58e',
  '#a86f48',
  '#dfa67c',
  '#f7d9c0',
  '#c68d62',
  '#f2cda9',
  '#6f4630',
  '#f0c39b',
];
/**
 * Walked in steps of 5 from entry 2: the generated faces get 2, 7, 4, 1, 6, 3, 0, 5 and then start
 * over.
 */
const grounds = [
  '#fcd9a8',
  '#bfe3d0',
  '#c9d7f8',
  '#f7c6c0',
  '#e2d0f5',
  '#f6e3a1',
  '#b9dfe8',
  '#ddd9cf',
];
const shirts = [
  '#24527a',
  '#c2410c',
  '#3b6b4f',
  '#5b3f8c',
  '#b83260',
  '#2f6f77',
  '#8a6d1f',
  '#353b48',
];
/**
 * Taken in order, so the ninth generated face begins again with "wavy". "short" stands here twice
 * and comes up twice as often as the others.
 */
const cuts: Face['cut'][] = ['wavy', 'short', 'bob', 'short', 'long', 'curly', 'cap', 'bun'];
/**
 * Seven colours against eight cuts: when a cut returns after eight faces, it has another hair
 * colour.
 */
const hairs = ['#2b211d', '#5a3a22', '#8c5a2b', '#c98a3b', '#1c1c22', '#9b9b9b', '#a4451f'];

/** The sample people in the order in which they join. */
export const faces: Face[] = [
  {
    skin: '#dfa67c',
    hair: '#2d1f1a',
    cut: 'wavy',
    shirt: '#c2410c',
    ground: '#fcd9a8',
    earrings: true,
  },
  {
    skin: '#6f4630',
    hair: '#1b1614',
    cut: 'short',
    shirt: '#3b6b4f',
    ground: '#bfe3d0',
    beard: true,
  },
  {
    skin: '#f4cfae',
    hair: '#a4451f',
    cut: 'bun',
    shirt: '#24527a',
    ground: '#c9d7f8',
    earrings: true,
  },
  {
    skin: '#a86f48',
    hair: '#17171c',
    cut: 'short',
    shirt: '#5b3f8c',
    ground: '#f6e3a1',
    glasses: true,
  },
  { skin: '#eab58e', hair: '#4a2d1c', cut: 'long', shirt: '#8a6d1f', ground: '#e2d0f5' },
  {
    skin: '#f7d9c0',
    hair: '#e0b45c',
    cut: 'bob',
    shirt: '#2f6f77',
    ground: '#f7c6c0',
    glasses: true,
  },
  {
    skin: '#c68d62',
    hair: '#8d8d8d',
    cut: 'cap',
    shirt: '#353b48',
    ground: '#fcd9a8',
    beard: true,
  },
  { skin: '#f2cda9', hair: '#18181e', cut: 'bob', shirt: '#b83260', ground: '#b9dfe8' },
  {
    skin: '#5d3a27',
    hair: '#1a1512',
    cut: 'bald',
    shirt: '#353b48',
    ground: '#f6e3a1',
    beard: true,
  },
  {
    skin: '#f0c39b',
    hair: '#1c1a20',
    cut: 'ponytail',
    shirt: '#24527a',
    ground: '#ddd9cf',
    earrings: true,
  },
  { skin: '#7b4d34', hair: '#17120f', cut: 'curly', shirt: '#c2410c', ground: '#c9d7f8' },
  {
    skin: '#eab58e',
    hair: '#6a3c1f',
    cut: 'wavy',
    shirt: '#3b6b4f',
    ground: '#f7c6c0',
    glasses: true,
  },
  ...Array.from({ length: 12 }, (_, index) => ({
    skin: skins[(index * 3) % skins.length]!,
    hair: hairs[(index * 5) % hairs.length]!,
    cut: cuts[index % cuts.length]!,
    shirt: shirts[(index * 3 + 1) % shirts.length]!,
    ground: grounds[(index * 5 + 2) % grounds.length]!,
    glasses: index % 4 === 1,
    beard: index % 4 === 3,
  })),
  {
    skin: '#c68d62',
    hair: '#2d1f1a',
    cut: 'cap',
    shirt: '#b83260',
    ground: '#bfe3d0',
    beard: true,
  },
  { skin: '#eab58e', hair: '#2f6f77', cut: 'scarf', shirt: '#24527a', ground: '#f6e3a1' },
  {
    skin: '#f7d9c0',
    hair: '#cfcfcf',
    cut: 'short',
    shirt: '#8a6d1f',
    ground: '#b9dfe8',
    beard: true,
    glasses: true,
  },
  {
    skin: '#a86f48',
    hair: '#17171c',
    cut: 'long',
    shirt: '#c2410c',
    ground: '#bfe3d0',
    earrings: true,
  },
];
