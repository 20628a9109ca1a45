/** Flat pictures of workshops, rooftops and landscapes, 1200 by 800 unless a scene says otherwise. */

type Draw = (x: number, y: number, ...colors: string[]) => string;

/**
 * Here x and y are the top left corner, not a foot; r rounds the corners.
 */
const rect = (x: number, y: number, w: number, h: number, fill: string, r = 0) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`;
const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
/**
 * An open stroke without a fill, with round ends, so that strokes which meet leave no notch.
 */
const line = (d: string, stroke: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Moves first and scales second, so (x, y) stays where it is at any scale and the content grows
 * around its own origin. Objects draw upwards from there with negative y, and a larger one still
 * stands on the same spot.
 */
const at = (x: number, y: number, content: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;
/**
 * Joins the drawings without a separator; later ones lie on top of earlier ones.
 */
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');
/**
 * Shade and light are translucent, so they tint any colour below them and need no variant per
 * object.
 */
const shade = 'rgba(20,16,24,.14)';
const light = 'rgba(255,255,255,.28)';

/**
 * The gradient has a fixed id, so a scene may hold one sky only; a second would share its id. A
 * scene larger than 1200 by 800 has to pass its own size.
 */
const sky = (top: string, bottom: string, w = 1200, h = 800) =>
  `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${w}" height="${h}" fill="url(#sky)"/>`;

/**
 * Objects meant to stand on it take the same y as their foot. The front ends at y + 324, so it
 * fills a picture of 800 down to the bottom as long as y is at least 476.
 */
const table = (top: string, front: string, y = 600) =>
  rect(0, y, 1200, 24, top) + rect(0, y + 24, 1200, 300, front) + rect(0, y + 24, 1200, 12, shade);

/** Objects stand with their foot at (x, y). */
const bowl: Draw = (x, y, color = '#c2603a') =>
  at(
    x,
    y,
    shape('M-110-96h220c0 60-50 96-110 96s-110-36-110-96z', color) +
      shape('M40 0c40-12 70-44 70-96H70c0 50-10 80-30 96z', shade) +
      `<ellipse cy="-96" rx="110" ry="18" fill="${color}"/><ellipse cy="-96" rx="94" ry="12" fill="${shade}"/>` +
      rect(-40, -6, 80, 12, color, 4),
  );

/**
 * The neck opens at y -210, where the dark ellipse shows the inside. The shade repeats the right
 * half of the outline, so a change to one curve has to be made in both.
 */
const vase: Draw = (x, y, color = '#2f6f77') =>
  at(
    x,
    y,
    shape(
      'M-30-210h60c-4 40 50 70 50 130 0 50-30 80-80 80s-80-30-80-80c0-60 54-90 50-130z',
      color,
    ) +
      shape(
        'M20-4c40-8 60-38 60-76 0-60-54-90-50-130H10c0 50 40 80 40 130 0 36-10 62-30 76z',
        shade,
      ) +
      `<ellipse cy="-210" rx="32" ry="8" fill="${shade}"/>` +
      line('M-52-90q4-30 22-46', light, 8),
  );

/**
 * The handle comes first, so the body hides its ends. The two strokes of steam start above the
 * rim, which makes the drawing taller than the mug's 96 units.
 */
const mug: Draw = (x, y, color = '#f2ece0') =>
  at(
    x,
    y,
    line('M44-70q42 0 36 34-6 24-38 20', color, 14) +
      rect(-46, -96, 92, 96, color, 12) +
      rect(20, -96, 26, 96, shade, 12) +
      line('M-16-116q-12-18 0-34t0-34M14-116q-12-18 0-34t0-34', 'rgba(255,255,255,.55)', 6),
  );

/**
 * Seven leaves fan out from -72 to 72 degrees in steps of 24, around a point just above the pot's
 * rim. Only the second, fourth and sixth use the given leaf colour; the others stay a fixed green.
 * The pot comes after them and covers their lower ends.
 */
const plant: Draw = (x, y, pot = '#c2603a', leaf = '#3f7d4e') =>
  at(
    x,
    y,
    times(
      7,
      (i) =>
        `<ellipse cx="0" cy="-70" rx="20" ry="74" fill="${i % 2 ? leaf : '#5b9a63'}" transform="translate(0 -90) rotate(${(i - 3) * 24})"/>`,
    ) +
      shape('M-64-100h128l-16 100h-96z', pot) +
      rect(-72, -112, 144, 22, pot, 6) +
      shape('M30-90h34l-16 90H22z', shade),
  );

/**
 * Legs come first, so the seat covers their upper ends. The five spindles spread a little on their
 * way up: from x -52 to 52 at the seat, and from -60 to 60 at the top.
 */
const chair: Draw = (x, y, wood = '#a4622f', seat = '#e2b06a') =>
  at(
    x,
    y,
    line('M-96 0l14-210M96 0L82-210', wood, 18) +
      line('M-70 0l8-190M74-16l-8-180', wood, 14) +
      line('M-92-60H92', wood, 10) +
      rect(-108, -224, 216, 26, seat, 12) +
      line('M-80-224l-16-220M80-224l16-220', wood, 18) +
      line('M-92-420q92-34 184 0', wood, 30) +
      times(5, (i) => line(`M${-52 + i * 26}-226L${-60 + i * 30}-426`, wood, 7)),
  );

/**
 * A lying pile, built from the bottom: each book is 32 high in a step of 34, so five reach 170
 * above the foot. Every second one is moved right by 12 to look untidy. Number and String are
 * there because the pairs mix both types.
 */
const books: Draw = (x, y) =>
  at(
    x,
    y,
    [
      ['#24527a', 210],
      ['#c2410c', 180],
      ['#e7d8b8', 196],
      ['#3b6b4f', 160],
      ['#8a3b5d', 188],
    ]
      .map(
        ([color, w], i) =>
          rect(-Number(w) / 2 + (i % 2) * 12, -(i + 1) * 34, Number(w), 32, String(color), 5) +
          rect(-Number(w) / 2 + 18 + (i % 2) * 12, -(i + 1) * 34, 10, 32, light),
      )
      .join(''),
  );

/**
 * The glow lies behind everything. Six panes make up the shade, each 43.3 wide below and 20 above,
 * so they fill -130 to 130 at the bottom and -60 to 60 at the top. Seven lines cover the joints
 * and both outer edges; a change in the number of panes touches all these figures.
 */
const lamp: Draw = (x, y, glow = '#ffd166') =>
  at(
    x,
    y,
    `<circle cy="-300" r="210" fill="${glow}" opacity=".2"/>` +
      rect(-9, -260, 18, 250, '#3a3230') +
      `<ellipse rx="70" ry="14" fill="#3a3230"/>` +
      ['#e4572e', '#f3a712', '#3f88c5', '#44a575', '#e4572e', '#f3a712']
        .map((color, i) =>
          shape(`M${-130 + i * 43.3}-240h43.3L${-60 + (i + 1) * 20}-370h-20z`, color),
        )
        .join('') +
      line('M-130-240h260M-60-370H60', '#2a2320', 7) +
      times(7, (i) => line(`M${-130 + i * 43.3}-240L${-60 + i * 20}-370`, '#2a2320', 5)),
  );

/**
 * The body is 300 wide around x; the parts on top start at its upper edge, y -58, and rise from
 * there.
 */
const plane: Draw = (x, y, wood = '#c98a4b') =>
  at(
    x,
    y,
    rect(-150, -58, 300, 58, wood, 8) +
      rect(-150, -16, 300, 16, shade) +
      shape('M-10-58l34-92h26l-22 92z', '#8f99a6') +
      shape('M-130-58c-6-40 16-62 40-50 20 10 8 34 10 50z', '#7c4a24') +
      circle(108, -76, 20, '#7c4a24') +
      rect(100, -70, 16, 16, '#7c4a24'),
  );

/**
 * Six curls, 46 apart, starting at x -120 so that they lie roughly around the given point.
 */
const shavings: Draw = (x, y, color = '#eccb95') =>
  at(
    x,
    y,
    times(6, (i) => line(`M${i * 46 - 120} -6c-18-30 22-44 26-18 2 14-16 14-14 2`, color, 9)),
  );

/**
 * The ball has radius 70 and its centre 70 above the foot, so it just touches the ground. The
 * loose end runs out to x 176, which needs room on the right.
 */
const yarn: Draw = (x, y, color = '#b83260') =>
  at(
    x,
    y,
    circle(0, -70, 70, color) +
      line(
        'M-60-100q60 10 100 80M-68-70q60 20 70 66M-30-132q70 20 96 80M10-138q44 30 54 60',
        'rgba(255,255,255,.35)',
        6,
      ) +
      line('M56-20c50 30 80 4 120 16', color, 8),
  );

/**
 * Leaves and fruit take their places from lists read by index, so the counts have to match the
 * lists. Each leaf is also turned around (0, -280) after it is placed: the last is listed at (40,
 * -250), but 120 degrees bring it to about (-46, -260). The fifth fruit alone is yellow. Stem and
 * leaves come before the pot, which hides the foot of the stem.
 */
const tomatoes: Draw = (x, y) =>
  at(
    x,
    y,
    line('M0-100V-380', '#7c5a34', 10) +
      line('M0-150q-60-30-70-90M0-220q60-30 66-90M0-300q-40-20-50-70', '#3f7d4e', 9) +
      times(
        6,
        (i) =>
          `<ellipse cx="${[-74, 70, -54, 20, -30, 40][i]}" cy="${[-250, -320, -380, -400, -190, -250][i]}" rx="40" ry="22" fill="${i % 2 ? '#4f9460' : '#3f7d4e'}" transform="rotate(${i * 24} 0 -280)"/>`,
      ) +
      times(5, (i) =>
        circle(
          [-60, -34, 58, 40, 8][i]!,
          [-180, -200, -250, -222, -290][i]!,
          22,
          i === 4 ? '#f3a712' : '#d8432b',
        ),
      ) +
      shape('M-64-100h128l-16 100h-96z', '#c2603a') +
      rect(-72, -112, 144, 22, '#c2603a', 6),
  );

/**
 * The wall may be undefined, because a colour looked up in a list by index has that type; the
 * default then steps in. The four windows fill two columns and two rows: index 3 gives x 16 and y
 * -52.
 */
const house = (x: number, y: number, wall: string | undefined = '#e7d8b8', roof = '#b5533c') =>
  at(
    x,
    y,
    rect(-70, -130, 140, 130, wall) +
      shape('M-86-130h172L50-190H-50z', roof) +
      times(4, (i) =>
        rect(-46 + (i % 2) * 62, -108 + Math.floor(i / 2) * 56, 30, 36, '#35506b', 3),
      ),
  );

/**
 * The legs stand on the foot line and come first, so that the body covers their upper ends. The
 * eye and the shaded wing come last, on top of the body's colour.
 */
const bird: Draw = (x, y, color = '#c98a4b') =>
  at(
    x,
    y,
    line('M-6 0v-46M14 0v-46', '#3a3230', 6) +
      shape(
        'M-110-60c20-70 70-96 130-80 6-34 50-44 66-14l26 10-24 8c0 70-44 100-100 100-46 0-70-10-98-24z',
        color,
      ) +
      shape('M-40-70c30-26 70-24 84-6-14 32-60 34-84 6z', shade) +
      circle(62, -148, 5, '#221c1a'),
  );

/**
 * The handle is painted before the body and seems to rise from behind it. Only the body takes the
 * given colour; handle, flap and buckle keep their own, so another colour has to suit them.
 */
const bag: Draw = (x, y, color = '#9a5526') =>
  at(
    x,
    y,
    line('M-80-190c0-130 160-130 160 0', '#6f3a17', 16) +
      rect(-150, -200, 300, 200, color, 26) +
      shape('M-150-170q0-30 30-30h240q30 0 30 30v50q-150 50-300 0z', '#b56a35') +
      rect(-18, -120, 36, 50, '#e9c46a', 6) +
      line('M-130-20H130', 'rgba(255,255,255,.4)', 3),
  );

/**
 * Eight blocks in two rows of four, around x and above the foot. A longer text would begin a third
 * row below the foot.
 */
const letters: Draw = (x, y) =>
  at(
    x,
    y,
    [...'MAKE&INK']
      .map((letter, i) => {
        // A step of 128 leaves a gap of 8 between blocks of 120. Index 5 falls in the second
        // column and second row: left is 128 - 256 = -128, and top is the same.
        const left = (i % 4) * 128 - 256;
        const top = Math.floor(i / 4) * 128 - 256;
        // The ampersand has to be escaped, as a bare one would break the SVG markup.
        return (
          rect(left, top, 120, 120, i % 3 ? '#c98a4b' : '#a86a33', 8) +
          `<text x="${left + 60}" y="${top + 88}" font-family="Georgia,serif" font-weight="700" font-size="84" text-anchor="middle" fill="#2a1d14">${letter === '&' ? '&amp;' : letter}</text>`
        );
      })
      .join(''),
  );

/**
 * The first colour is the farthest range. Each next one starts 70 lower and is painted over it, so
 * colours go from back to front. All shapes close at y 900, below the picture, to leave no gap at
 * the bottom.
 */
const hills = (colors: string[], base = 520) =>
  colors
    .map((color, i) =>
      shape(
        `M0 ${base + i * 70}C200 ${base - 120 + i * 90} 380 ${base + 60 + i * 60} 600 ${base - 20 + i * 76}S1000 ${base - 130 + i * 96} 1200 ${base + i * 66}V900H0z`,
        color,
      ),
    )
    .join('');

/**
 * Placed by its top left corner, unlike the standing objects. The landscape's right and lower
 * edges end exactly on those of the pane, and the frame comes last to cover the seams.
 */
const windowFrame = (x: number, y: number) =>
  rect(x, y, 300, 340, '#bfe3f2') +
  circle(x + 220, y + 80, 36, '#fff3c4') +
  shape(`M${x} ${y + 250}q80-60 160-20t140-30v140H${x}z`, '#8fc29a') +
  line(`M${x} ${y}h300v340h-300zM${x + 150} ${y}v340M${x} ${y + 170}h300`, '#f7f1e5', 16);

/**
 * Uses fixed places in a picture of 1200 by 800 and cannot be moved without wrapping it in at. The
 * 15 rows of 24 holes reach from (30, 40) to (1180, 572); the tools are painted over them.
 */
const pegboard = () =>
  times(15, (row) => times(24, (column) => circle(30 + column * 50, 40 + row * 38, 4, shade))) +
  line('M220 120v300', '#7c4a24', 30) +
  rect(160, 110, 120, 60, '#6b7683', 8) +
  line('M430 300v140', '#c2410c', 34) +
  line('M430 120v170', '#8f99a6', 16) +
  shape('M560 130h300l30 100H560z', '#b8c0ca') +
  rect(500, 130, 80, 120, '#7c4a24', 20) +
  line('M1000 130v320M1000 450h60M1000 290h50', '#e2b06a', 24);

export type Scene = {
  /**
   * Becomes the file name of the photo, its small copy and its GIF, so two scenes must not share
   * one.
   */
  name: string;
  width: number;
  height: number;
  /**
   * Finished markup without the svg element around it, in units of width and height.
   */
  content: string;
  /** The shown part, when the picture comes closer: left, top, width, height. */
  view?: string;
};

/**
 * For scenes of the usual size; without a view the whole drawing is shown.
 */
const wide = (name: string, content: string, view?: string): Scene => ({
  name,
  width: 1200,
  height: 800,
  content,
  view,
});

/**
 * In each content the parts are joined from back to front, so a later one covers an earlier one.
 * Scattered things use a remainder instead of chance, which gives the same picture on every run:
 * star 9 of "night" lies at x 1233 % 1200 = 33 and y 639 % 380 = 259. Tall and square scenes bring
 * their own ground, since sky and table are measured for the wide ones.
 */
export const scenes: Scene[] = [
  wide(
    'bench',
    rect(0, 0, 1200, 800, '#f1dcc0') +
      windowFrame(760, 90) +
      table('#b97a43', '#8e5a2e') +
      plane(420, 600) +
      shavings(700, 600) +
      mug(930, 600),
    '190 90 900 600',
  ),
  wide(
    'bowls',
    rect(0, 0, 1200, 800, '#dfe8e3') +
      rect(0, 330, 1200, 24, '#b98a5a') +
      rect(0, 354, 1200, 10, shade) +
      bowl(220, 330, '#2f6f77') +
      bowl(520, 330, '#e2b06a') +
      vase(820, 330, '#c2603a') +
      bowl(1040, 330, '#8fb8a8') +
      table('#b98a5a', '#9b6f44', 680) +
      bowl(300, 680, '#c2603a') +
      vase(600, 680, '#35506b') +
      bowl(900, 680, '#f2ece0'),
  ),
  wide(
    'chair',
    rect(0, 0, 1200, 800, '#f6d9b8') +
      windowFrame(120, 110) +
      rect(0, 640, 1200, 160, '#c99a6b') +
      chair(760, 690) +
      plant(1050, 690),
  ),
  wide(
    'loom',
    rect(0, 0, 1200, 800, '#ece4f5') +
      times(14, (i) =>
        rect(
          300,
          130 + i * 34,
          600,
          34,
          ['#b83260', '#f2b632', '#2f6f77', '#f2ece0', '#5b3f8c'][i % 5]!,
        ),
      ) +
      times(30, (i) => line(`M${310 + i * 20} 60V660`, 'rgba(255,255,255,.45)', 3)) +
      line('M280 40V720M920 40V720M250 80H950M250 650H950', '#8e5a2e', 26) +
      yarn(160, 760) +
      yarn(1060, 760, '#f2b632'),
  ),
  wide(
    'books',
    rect(0, 0, 1200, 800, '#cfdcec') +
      table('#b97a43', '#8e5a2e') +
      books(420, 600) +
      plant(760, 600, '#f2ece0') +
      mug(980, 600, '#c2410c'),
    '260 190 840 560',
  ),
  wide(
    'lamp',
    rect(0, 0, 1200, 800, '#2b2a3d') +
      table('#6b4a34', '#4a3324') +
      lamp(600, 600) +
      books(960, 600) +
      bowl(220, 600, '#7c6bb0'),
  ),
  wide(
    'harbour',
    sky('#f7b267', '#fde8c9') +
      circle(860, 300, 90, '#fff1d6') +
      shape('M0 460h1200v400H0z', '#35708f') +
      times(9, (i) =>
        line(
          `M${(i * 271) % 1100} ${520 + i * 28}h${90 + (i % 3) * 50}`,
          'rgba(255,255,255,.3)',
          6,
        ),
      ) +
      times(6, (i) => house(100 + i * 150, 466, ['#e7d8b8', '#f2c6a0', '#dfe8e3'][i % 3])) +
      shape('M760 620h260l-50 70H810z', '#c2410c') +
      line('M880 620V420', '#3a3230', 10) +
      shape('M890 430l110 160H890z', '#fff'),
  ),
  wide(
    'hills',
    sky('#9fd3e8', '#f7f3d7') +
      circle(250, 200, 70, '#fff3b8') +
      hills(['#a9cfa4', '#7fb387', '#52926b', '#33694f']),
  ),
  wide(
    'rooftop',
    sky('#f4a58a', '#fbe3c4') +
      times(9, (i) =>
        rect(i * 140, 300 + ((i * 67) % 130), 128, 500, i % 2 ? '#8a7d99' : '#a093ad'),
      ) +
      rect(0, 640, 1200, 160, '#c9a57f') +
      tomatoes(240, 700) +
      plant(520, 700) +
      tomatoes(800, 700) +
      plant(1040, 700, '#35506b', '#2f6f4e'),
  ),
  wide(
    'kiln',
    rect(0, 0, 1200, 800, '#3a2b2b') +
      rect(320, 140, 560, 560, '#8d5a45', 40) +
      rect(400, 230, 400, 380, '#f3722c', 200) +
      rect(450, 300, 300, 310, '#ffb627', 150) +
      bowl(600, 610, '#7a3b1d') +
      times(11, (i) => rect(330 + (i % 2) * 20, 150 + i * 50, 520, 4, shade)) +
      table('#4d3a36', '#33262a', 700),
  ),
  wide('type', rect(0, 0, 1200, 800, '#e8dfce') + at(600, 590, letters(0, 0), 1.5)),
  wide(
    'yarn',
    rect(0, 0, 1200, 800, '#f4e1e1') +
      table('#e2c49a', '#c9a573', 620) +
      yarn(250, 620) +
      yarn(480, 620, '#f2b632') +
      yarn(700, 620, '#2f6f77') +
      yarn(930, 620, '#5b3f8c') +
      yarn(590, 500, '#e4572e'),
    '120 200 900 600',
  ),
  wide(
    'tools',
    rect(0, 0, 1200, 800, '#e9dcc6') +
      pegboard() +
      table('#b97a43', '#8e5a2e', 660) +
      shavings(420, 660) +
      mug(880, 660, '#35506b'),
    '100 60 1000 667',
  ),
  wide(
    'bag',
    rect(0, 0, 1200, 800, '#d5e3df') +
      table('#c99a6b', '#a87a4d', 640) +
      at(600, 640, bag(0, 0), 1.4) +
      plant(1040, 640),
  ),
  wide(
    'birds',
    sky('#cfe8ef', '#f6efe0') +
      table('#b97a43', '#8e5a2e', 620) +
      at(330, 620, bird(0, 0), 1.5) +
      at(690, 620, bird(0, 0, '#a4622f'), 1.2) +
      at(980, 620, bird(0, 0, '#e2b06a')) +
      shavings(560, 620),
  ),
  wide(
    'night',
    sky('#1d2a4d', '#5b4a7a') +
      circle(930, 170, 60, '#fff3c4') +
      times(40, (i) => circle((i * 137) % 1200, (i * 71) % 380, 2 + (i % 3), '#fff')) +
      times(8, (i) => house(90 + i * 150, 660, '#46406b', '#2a2745')) +
      rect(0, 656, 1200, 150, '#232042'),
  ),
  {
    name: 'tall-vase',
    width: 900,
    height: 1200,
    content:
      rect(0, 0, 900, 1200, '#f2d6c8') +
      circle(450, 480, 300, '#f8e8dc') +
      rect(0, 900, 900, 300, '#b98a5a') +
      at(450, 930, vase(0, 0), 2.4),
  },
  {
    name: 'tall-chair',
    width: 900,
    height: 1200,
    content:
      rect(0, 0, 900, 1200, '#cfe0d6') +
      rect(0, 900, 900, 300, '#9fbfae') +
      at(450, 1000, chair(0, 0), 1.7),
  },
  {
    name: 'square-bowl',
    width: 1000,
    height: 1000,
    content:
      rect(0, 0, 1000, 1000, '#27435a') +
      circle(500, 480, 330, '#31556f') +
      rect(0, 740, 1000, 260, '#1e3548') +
      at(500, 760, bowl(0, 0, '#e2b06a'), 2.6),
  },
  {
    name: 'square-yarn',
    width: 1000,
    height: 1000,
    content:
      rect(0, 0, 1000, 1000, '#f6e3a1') +
      rect(0, 720, 1000, 280, '#e9cb74') +
      at(450, 760, yarn(0, 0, '#c2410c'), 3),
  },
];

/**
 * The view changes only the viewBox, while the file keeps its size: for "bench" 900 units fill a
 * width of 1200, which enlarges everything by a third. A view should have the proportions of the
 * picture; otherwise it is fitted in whole and centred, and strips beyond its edges come into
 * sight.
 */
export const drawScene = ({ width, height, content, view }: Scene) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view ?? `0 0 ${width} ${height}`}">${content}</svg>`;
