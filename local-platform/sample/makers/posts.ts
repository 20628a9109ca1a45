/*
 * Holds the written texts of the community as data, from full posts to one-line answers, short
 * chatter and photo captions. Full posts are written once each, in list order, whereas chatter,
 * remarks and captions are cycled through as often as the chosen size needs. The texts refer to
 * one another and to members, spaces, topics and polls by key, name or title, so a rename
 * elsewhere has to be repeated here. The answers and remarks are split at line breaks, which makes
 * each line one entry and leaves no room for blank lines.
 */
import type { SamplePost } from '../addPosts';

/**
 * The texts use a small markup: @{ben} names a member by key, #{space:workbench} a space, {web}
 * stands for the community's address, and lines starting with an exclamation mark place something
 * larger, such as an image or a button with its label and target split by a bar. Each comment is a
 * tuple of author key, text and, optionally, a list of replies in the same form. Ages are given in
 * days, so the pinned post is 320 days old. Its title is linked from a guide as
 * how-the-loft-works, so the two must be changed together.
 */
export const welcomePosts: SamplePost[] = [
  {
    by: 'ana',
    days: 320,
    title: 'How the Loft works',
    pinned: true,
    cover: 'photos/tools.webp',
    likes: 41,
    text: `Welcome in! Hang your coat anywhere that isn’t a clamp.

## Three habits that keep us friendly

1. **Show the ugly middle.** Finished things are lovely, half-finished ones start conversations.
2. **Ask early.** Somebody here has already glued their sleeve to it.
3. **Say thanks out loud.** @{ben} reads every one of them twice.

> You don’t have to be good at it. You have to be at it.

New here? Say hello below, then have a look at the #{space:workbench} or come to the next evening.

!cta See the next Loft night|{web}/c/loft-nights`,
    comments: [
      [
        'hana',
        'Hello from Kanazawa! I print small things slowly.',
        [['ana', 'The best kind of printing. Welcome, Hana!']],
      ],
      ['lucia', 'Stained glass, Valencia, two left hands. Happy to be here.'],
      ['kofi', 'I have read this page three times just for the coat joke.'],
    ],
  },
  {
    by: 'lucia',
    days: 6,
    title: 'New face, old windows',
    likes: 18,
    text: `Hi all! I restore church windows for a living and make lamps for joy.

My first question is a practical one: how do you *stop* working in the evening? My record this week is four “just one more piece” in a row.`,
    comments: [
      ['june', 'I set an alarm called GO HOME JUNE. I ignore it, but it makes me feel seen.'],
      [
        'idris',
        'The cat sits on the tools. That settles it.',
        [
          ['lucia', 'I need a cat.'],
          ['idris', 'Anvil is not for sale.'],
        ],
      ],
    ],
  },
  {
    by: 'gustavo',
    days: 12,
    title: 'Um alô de Minas',
    likes: 15,
    text: `Oi, gente! Sou o Gustavo, entalho pássaros em madeira de demolição.

Escrevo em português quando o inglês não dá conta da saudade. Podem responder como quiserem.

!image photos/birds.webp`,
    comments: [
      ['ana', 'Que bom ter você aqui, Gustavo! O do meio parece o meu tio.'],
      ['gustavo', 'É o seu tio. Não conte a ele.'],
    ],
  },
];

/**
 * The vote post embeds the poll with the key jar, which therefore has to be created before these
 * are written. That poll closes five days ahead, so it is still open under a post that is nine
 * days old. The dust mask post closes its comments and still carries one, which shows a closed
 * conversation that is not empty. Keys such as kofi inside the text have to match a regular, just
 * like the author in by.
 */
export const noticePosts: SamplePost[] = [
  {
    by: 'ana',
    days: 1,
    title: 'The big saw is out until Thursday',
    likes: 7,
    text: `A bearing gave up with great drama and little warning. The spare arrives on Wednesday, **please don’t “just quickly” use it** before the tag is gone.`,
  },
  {
    by: 'ben',
    days: 3,
    title: 'Key holders for August',
    likes: 9,
    text: `We need two people who can open up at eight. You get a key, a coffee and my eternal respect.

- Week one: taken by @{kofi}
- Week two: free
- Week three: free`,
    comments: [['june', 'Week three is mine if the coffee is real.']],
  },
  {
    by: 'ana',
    days: 9,
    title: 'Vote: what do we buy with the jar money?',
    likes: 22,
    text: `The jar by the door holds more than anyone expected. One vote each, and no, Ben, “more clamps” is not *already* decided.

!poll jar`,
    comments: [
      ['ben', 'It is a little bit decided.'],
      ['chiara', 'A second kettle would change lives.'],
    ],
  },
  {
    by: 'ana',
    days: 20,
    title: 'Dust masks live in the blue drawer',
    likes: 12,
    commentsClosed: true,
    text: 'The *blue* one. The green drawer is Idris’ lunch.',
    comments: [['idris', 'Was. It was my lunch.']],
  },
];

/**
 * Ages run from two hours to 13 days, and the generated chatter starts at 14 days, so an entry
 * older than that would land among the fillers. Topic names have to match those given to the
 * community. One post asks for the long thread and leaves its own comments out. The sign poll
 * under an eight-day-old post closed two days ago, so it shows a finished vote. The post with
 * legacy content keeps HTML beside its plain text, and the number in each trix-attachment mark is
 * a position in legacyFiles: 0 is the picture, 1 the member kofi.
 */
export const workbenchPosts: SamplePost[] = [
  {
    by: 'ben',
    hours: 2,
    title: 'Steam box, second attempt',
    cover: 'photos/bench.webp',
    likes: 26,
    topics: ['Wood'],
    text: `The first steam box was a drainpipe and an optimistic kettle. It bent nothing but my patience.

The new one is plywood, 1.4 m long, with a wallpaper steamer on one end. **An hour per inch of thickness** holds up well so far:

- ash: a dream
- oak: sulks, then agrees
- elm: does what it wants

Next up are the back rails for six chairs. If you have a drying form that you don’t need this week, I’ll trade it for a loaf.`,
    comments: [
      [
        'kofi',
        'I have a form from the porch chairs. It is ugly and it works.',
        [['ben', 'That describes most of my friends. Thank you!']],
      ],
      [
        'june',
        'What do you seal the joints with?',
        [
          ['ben', 'Nothing. Let it drip, it wants to breathe.'],
          ['june', 'I shall tell that to my landlord.'],
        ],
      ],
      ['dev', 'I can put a thermometer in there that texts you.'],
    ],
  },
  {
    by: 'chiara',
    hours: 9,
    title: 'Beatrice opened this morning',
    likes: 34,
    topics: ['Clay'],
    text: `Forty-one pots in, thirty-nine out, two now permanently *friends*.

!image photos/kiln.webp

The blue came from 2% cobalt over a matt white. I nearly didn’t try it because the test tile looked like a wet pavement. Lesson: trust the second tile, not the first.`,
    comments: [
      ['hana', 'Permanently friends is the nicest way to say it.'],
      ['ana', 'Can we see the friends?', [['chiara', 'They are shy. And sharp.']]],
    ],
  },
  {
    by: 'dev',
    days: 1,
    title: 'A moisture sensor that is not rude',
    likes: 19,
    topics: ['Electronics'],
    text: `Every sensor I bought screams at me. So this one **hums** when a plant is thirsty, and stops when you enter the room because it is polite.

\`\`\`
every 10 minutes:
  if soil < 30% and room is empty:
    hum softly
\`\`\`

!file sounds/voice-note.mp3

That is the hum. My partner calls it “the haunted fern”.`,
    comments: [
      ['elif', 'I would like one for people who forget to drink water.'],
      ['lucia', 'The haunted fern is a band name.'],
    ],
  },
  {
    by: 'elif',
    days: 2,
    title: 'What is on your bench today?',
    likes: 57,
    text: `One line, no photo needed. I’ll start: eleven metres of scarf that should have been two.`,
    longThread: true,
  },
  {
    by: 'freya',
    days: 3,
    title: 'Paper grain, or why your book won’t lie down',
    cover: 'photos/books.webp',
    likes: 31,
    topics: ['Paper'],
    text: `If a book springs shut like a trap, the grain runs the wrong way. You can find it out in ten seconds:

1. Bend a sheet gently, first one way, then the other.
2. The direction that gives *less* resistance runs along the grain.
3. That direction belongs next to the spine.

### And if it is too late?
Put it under @{ben}’s chair for a week. He won’t notice.

!embed article`,
    comments: [
      ['hana', 'Printing this out. Along the grain.'],
      ['ben', 'I noticed.'],
    ],
  },
  {
    by: 'idris',
    days: 4,
    title: 'Old files, new knives',
    likes: 23,
    topics: ['Metal'],
    text: `A worn-out file is good steel that lost its job. Anneal it in the ashes overnight, grind the teeth off, and don’t rush the quench.

Here is the little bench tour that a few of you asked for:

!file videos/bench-tour.mp4

Sound on for the radio, which is older than I am.`,
    comments: [
      ['gustavo', 'Que rádio bonito!'],
      ['lucia', 'The cat appears at second twelve, if anyone else is here for the cat.'],
    ],
  },
  {
    by: 'june',
    days: 5,
    title: 'Pattern for the many-pocket bag',
    cover: 'photos/bag.webp',
    likes: 44,
    topics: ['Leather'],
    text: `You asked, I drew. The cutting list is attached; it fits on one hide if you forgive a scar or two.

!file documents/cutting-list.pdf

Pocket count: *seven*. Pockets I can find my keys in: *none*.`,
    comments: [
      ['elif', 'Seven pockets is a lifestyle.'],
      ['ana', 'Printed for the pattern drawer, thank you!'],
    ],
  },
  {
    by: 'kofi',
    days: 7,
    title: 'Door number nine is a table now',
    likes: 29,
    topics: ['Wood'],
    text: `Found behind the bakery, four panels, one mysterious keyhole.

I left the keyhole in. Guests put flowers in it, my nephew puts raisins in it.`,
    comments: [['freya', 'Raisins are a finish of their own.']],
  },
  {
    by: 'hana',
    days: 8,
    title: 'Which sign for the print corner?',
    likes: 16,
    topics: ['Paper'],
    text: `The new wood type arrived, and with it the first argument. Help us settle it.

!image photos/type.webp

!poll sign`,
    comments: [['june', 'The ampersand deserves to be bigger. It always does.']],
  },
  {
    by: 'ana',
    days: 11,
    title: 'A wall for borrowed tools',
    likes: 20,
    legacy:
      '<h1>A wall for borrowed tools</h1><div>Hang it back where its <strong>shadow</strong> is painted. If there is no shadow, it came from home, so ask.</div>{trix-attachment-0}<div>Thanks to {trix-attachment-1} for the paint.</div><blockquote>Borrowing is fine, forgetting is human.</blockquote>',
    legacyFiles: ['photos/tools.webp', '@kofi'],
    text: 'Hang it back where its shadow is painted. If there is no shadow, it came from home, so ask.',
    comments: [['kofi', 'There is blue paint left if anyone needs a blue… everything.']],
  },
  {
    by: 'elif',
    days: 13,
    title: 'Onion skins, week three',
    cover: 'photos/yarn.webp',
    likes: 27,
    topics: ['Textile'],
    text: `The canteen saves them for me now. They think I make soup.

*An hour with alum, a night in the bath*, and the wool comes out like late afternoon.`,
    comments: [['chiara', 'Late afternoon is exactly the colour of my kitchen. I want some.']],
  },
];

/**
 * The first guide puts nearly the whole markup on one page, so indentation and blank lines in it
 * carry meaning: the picture and the inner numbers belong to list items because they are indented.
 * Its second numbered list starts at 5 on purpose and tests a start other than one. Code fences
 * are escaped because the text sits in a template literal. The strap guide has its own HTML next
 * to the plain text, and its first result has to fit the formula: 170 × 0.68 is 115.6, rounded to
 * 116. Its link contains the bag post's title in lower case with hyphens, so renaming that post
 * breaks it.
 */
export const guidePosts: SamplePost[] = [
  {
    by: 'ana',
    days: 14,
    title: 'How to write a field note',
    cover: 'photos/type.webp',
    likes: 30,
    text: `# Start with the mistake

Nobody remembers the perfect one. Say **what went wrong**, *how it felt* and __what you do now__. ~~Blame the wood.~~
Short lines are fine.

## Show, don’t tell

- A picture says it:
  !image photos/bench.webp
- Two say it better
  1. before
  2. after

### Things you can put in

A sound, for the noise it should make:
!file sounds/workshop-radio.mp3

A plan to print:
!file documents/cutting-list.pdf

A walk, for the legs:
!file videos/harbour-walk.mp4

A film, a page, a timetable:
!embed walk
!embed article
!embed timetable

> “I thought the glue was honey.”
> A member who wishes to stay nameless

---

5. Link to [the notice board]({web}/c/notice-board), to #{post:how-the-loft-works} and to people: @{freya} proofreads.
6. Then press send.

\`\`\`
title: short
text:  shorter
\`\`\`

!cta Write one now|{web}/c/field-notes`,
    comments: [['freya', 'I also proofread the proofreading.']],
  },
  {
    by: 'june',
    days: 22,
    title: 'Strap length, worked out for you',
    likes: 12,
    text: 'Type your height, get a strap. It knows nothing about winter coats.',
    html: `<style>label{font:16px system-ui}output{font-weight:700}</style>
<label>Your height in cm <input type="number" value="170" oninput="strap.value=Math.round(this.value*0.68)+' cm'"></label>
<p>Cut <output id="strap">116 cm</output></p>
<details><summary>How do I measure?</summary><p style="height: 400px">Stand up straight. No, straighter.</p></details>
<p><a href="{web}/c/workbench/pattern-for-the-many-pocket-bag">The pattern</a></p>`,
  },
  {
    by: 'ben',
    days: 15,
    title: 'Sharpening without a ceremony',
    cover: 'photos/tools.webp',
    likes: 38,
    text: `Two stones, five minutes, every time *before* you need it.

## The short version

1. Flatten the back once in the tool’s life.
2. Coarse stone until you feel a burr.
3. Fine stone until you don’t.

---

### When it still won’t cut
You stopped too early on the coarse stone. Everybody does.

- Go back
  - yes, all the way
  - no, not the fine one
- Count to fifty`,
    comments: [['idris', 'Count to a hundred. Fifty is for spoons.']],
  },
  {
    by: 'chiara',
    days: 26,
    title: 'Reading a glaze recipe',
    cover: 'photos/bowls.webp',
    likes: 25,
    text: 'Glass former, flux, something to hold it in place. The rest is **seasoning**. Once you see those three in a recipe, you can swap like a cook.',
    comments: [['elif', 'This is dyeing. You have described dyeing.']],
  },
  {
    by: 'lucia',
    days: 33,
    title: 'Lead, light and patience',
    cover: 'photos/lamp.webp',
    likes: 19,
    text: 'Number the pieces before you lift them. *Then* number them again, because the cat.',
  },
  {
    by: 'freya',
    days: 47,
    title: 'Five stitches that hold a century',
    cover: 'photos/books.webp',
    likes: 33,
    text: 'Kettle, chain, long, link and French. The first will do for nearly everything, the last is for showing off.',
  },
];

/**
 * Goes into the space that has the lock screen, so this is what a person finds after getting in.
 * One post is enough to tell the open room from an empty one. It is written like the others, with
 * an author key, an age in days and comments as tuples, and it needs neither cover nor topics,
 * since those fields are optional.
 */
export const studioPosts: SamplePost[] = [
  {
    by: 'ben',
    days: 4,
    title: 'Pricing a chair honestly',
    likes: 8,
    text: 'Hours × what a plumber earns. Add the wood. Don’t look away from the number.',
    comments: [['june', 'I looked away. I looked back. It was still there.']],
  },
];

/** Answers to “What is on your bench today?”. */
export const benchLines = `Nineteen dovetails and one I don’t talk about.
A bowl with a crack that I’m calling a feature.
Glue. Mostly glue.
Somebody else’s glasses, if you lost yours.
The left half of a violin.
A letterpress card that says SORRY in 60 point.
Three hinges and a weathervane shaped like a goose.
Tea, cold. Chisel, warm.
A chair that finally stands on all four at once.
The world’s smallest loom, for the world’s smallest scarf.
Test tiles. So many test tiles.
My forehead, for a short rest.
A drawer that fits only in winter.
Half a kite, and a very windy plan.
The goose again. It needed a hat.
A wedding book, 200 pages, no pressure.
Elm. It is winning.
A clock that runs backwards, on purpose, I tell people.
One sleeve of a jumper for a dog with opinions.
A lamp like the sea. It leaks light everywhere.
Sandpaper, 80 grit. See you in spring.
Nothing! I cleaned it. I’m frightened.
A birdhouse with a mezzanine.
The instructions I should have read.
Beeswax, and now also my phone.
A saddle stitch that goes on until Tuesday.
Two kilos of buttons from a closed factory.
A spoon. It wanted to be a spoon from the start.
Solder, smoke, a small victory.
Someone’s grandmother’s stool, leg number two.
A mould for soap that looks like a brick.
The good scissors. GUARDED.
Linen, too wide for the table and too pretty to cut.
A frame for a map of a place that moved.
Four mugs without handles and four handles without mugs.
The cat. Work has stopped.
A sign for the bakery. Paid in bread.
An accordion that only knows one song.
Copper nails, a hull, a dream.
The last page of a very long notebook.
A toy train with real timetable problems.
Lace. Do not sneeze near me.`.split('\n');

/** Short posts that fill the pages of the workbench. */
export const chatter: [title: string, text: string][] = [
  [
    'Spare linen thread?',
    'I need about ten metres for a repair, natural colour. Will swap for beeswax.',
  ],
  [
    'Today I learned',
    'You can cut a perfect circle on the table saw. You can also *think* you can.',
  ],
  ['Lost: one blue pencil', 'It is short, chewed, and the only one that writes on oak.'],
  [
    'Free offcuts',
    'A box of cherry and walnut by the door. Take what you can carry, leave the box.',
  ],
  ['Rain on the roof', 'Best sound to sand to. Worst sound to varnish to.'],
  ['Who owns the tiny anvil?', 'It has been holding the door since March. It deserves better.'],
  ['Slow glue appreciation', 'Hide glue gave me ten minutes to change my mind, and I used nine.'],
  ['Clamps: a confession', 'I own twenty-six. I needed twenty-seven.'],
  ['Small win', 'The lid fits. It makes that soft little sigh when it closes.'],
  ['Looking for a lathe buddy', 'I can turn, I can’t tidy. Let’s talk.'],
  ['The smell of cedar', 'Whoever is cutting cedar: please never stop.'],
  [
    'Question about oil',
    'Tung or linseed for a chopping board? I have read forty pages and know less.',
  ],
  ['Workbench height', 'Mine is two centimetres too low, and my back has sent a letter.'],
  ['Pattern swap', 'Bring one, take one. Mine is a cap that suits nobody but fits everybody.'],
  ['Mystery tool', 'Wooden handle, brass hook, smells of tar. Any sailors here?'],
  ['Kettle news', 'It whistles in G now.'],
  ['A gentle reminder', 'The vacuum has a bag. The bag has a limit.'],
  [
    'Finished the quilt',
    'Fourteen months, two house moves, one coffee stain that is now a flower.',
  ],
  ['Help me name a boat', 'Three metres, flat bottom, big ambitions.'],
  ['Repair or replace?', 'The stool is older than the building. I think I know the answer.'],
];

/** Fits below nearly every post. */
export const remarks = `This made my morning.
I tried it and only lost one eyebrow.
Saving this for the weekend.
How long did it take you?
More photos, please!
The little details are the best part.
I have the same problem, so I’m sitting down here to wait for answers.
Beautiful work.
Can I borrow that idea?
You make it look easy, which is rude.
Thanks for writing this down.
Mine came out crooked. I love it anyway.`.split('\n');

/**
 * The first string is the caption and the rest are its photos in display order, between one and
 * four of them here. Photos are bare names without folder or ending, unlike the covers above,
 * which are given as paths. The gallery goes through the 12 entries in turn: a size of 26 uses the
 * list twice and then the first two again, while a size of 3 shows only the first three. Put
 * entries that the smallest community should show at the top. Photo names may appear in several
 * captions, as tall-vase and yarn do.
 */
export const galleryCaptions: [text: string, ...photos: string[]][] = [
  [
    'Six months of evenings, one lamp. It throws colours across the whole kitchen.',
    'lamp',
    'night',
  ],
  ['Fresh out of Beatrice.', 'bowls', 'square-bowl', 'tall-vase', 'kiln'],
  ['Chair number seven. It doesn’t wobble!', 'chair', 'tall-chair'],
  ['The scarf got longer. Again.', 'loom', 'yarn', 'square-yarn'],
  ['Passarinhos prontos para voar.', 'birds'],
  ['Bag, finished. Keys, somewhere inside.', 'bag'],
  ['First proof with the new type.', 'type'],
  ['The harbour, from the roof of the workshop.', 'harbour', 'hills'],
  ['Order on the wall, chaos on the bench.', 'tools', 'bench'],
  ['Shelf test passed. Cat test pending.', 'books'],
  ['A vase for tall and stubborn flowers.', 'tall-vase'],
  ['Winter colours.', 'square-yarn', 'yarn'],
];
