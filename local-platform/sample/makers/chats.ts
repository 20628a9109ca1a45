/** Lines of the coffee corner; the sample walks through them again and again. */
export const coffeeLines = `Morning! Kettle’s on.
Is the kettle on for everyone or just for you?
For everyone who brings a mug.
I brought a bowl. Does a bowl count?
A bowl is a mug with confidence.
Who moved the long bench? It was load-bearing.
Emotionally or structurally?
Both.
I’m picking up varnish at four, does anyone need anything?
Sandpaper, 120, and hope.
They were out of hope last week.
The radio only plays accordion today.
It’s not the radio, it’s upstairs.
Does anybody else hear humming?
That’s Dev’s fern.
The fern is thirsty, be kind.
Bom dia! Trouxe pão de queijo.
Gustavo, you’re the reason this chat exists.
Save me one!
There were twelve. There are four.
There are three.
Rain at five, please bring the chairs in.
Done. The cat stayed out in protest.
Has anyone seen the good scissors?
They’re in the place where the good scissors live.
That place is empty and judging me.
Found them! In my other apron.
Lunch in ten?
Lunch in five, I’m weak.
Somebody left a tiny wooden spoon on my desk. Thank you, somebody.
It’s for sugar.
It’s for luck.
Open night on Friday, who cooks?
I can do the lentils again.
The lentils have a fan club.
Then I’ll make the bread.
See you all tomorrow, lights are off, cat is in.
Goodnight, Anvil.`.split('\n');

export type SampleRoom = {
  /**
   * Set for the two rooms of four people. The rooms of two leave it out, so code that shows a
   * title has to manage without it.
   */
  name?: string;
  /**
   * Sample keys, whose order gives the digits that begin the lines. In the roof repair room 0 is
   * ben, 1 is ana, 2 is kofi and 3 is idris, so "3 Oh dear." is said by idris. Changing the order
   * here hands the lines to other people, and a digit has to stay below the number of people.
   */
  people: string[];
  /**
   * One string for each message: the digit of the writer, a blank, then the text. The text may be
   * empty when the message is just a file: "3 " at place 3 of the roof repair room carries the
   * cutting list, and places 7 and 8 carry a sound and a GIF. The blank after the digit stays even
   * then. Texts can hold the same marks as posts, such as bold or a mention of ben.
   */
  lines: string[];
  /** Hours since the last line. */
  hours: number;
  /** By the place of the line that they belong to. */
  files?: Record<number, string[]>;
  /** How many have reacted with which emoji. */
  reactions?: Record<number, Record<string, number>>;
  pinnedLine?: number;
  /**
   * A number of lines, counted back from the last one. The two rooms that set it end with lines by
   * ben: two of them in the first room, one in the roof repair room. Lines added at the end by
   * somebody else would change whose messages are unread.
   */
  unread?: number;
  pinned?: boolean;
};

/** Direct and group rooms. Each line begins with the place of its writer among the people. */
export const privateRooms: SampleRoom[] = [
  {
    people: ['ana', 'ben'],
    hours: 0.3,
    unread: 2,
    lines: [
      '0 Did the landlord answer about the roof?',
      '1 He sent a photo of the sky.',
      '0 From inside?',
      '1 From inside.',
      '1 Anyway, I have a ladder and a plan. The plan is the ladder.',
      '0 Please wait for Kofi.',
      '1 Fine. I’ll make tea and look at it sternly.',
      '1 It’s working, one tile moved.',
    ],
  },
  {
    name: 'Roof repair crew',
    people: ['ben', 'ana', 'kofi', 'idris'],
    hours: 3,
    unread: 1,
    pinned: true,
    files: {
      1: ['photos/rooftop.webp'],
      3: ['documents/cutting-list.pdf'],
      5: ['photos/tools.webp', 'photos/tall-chair.webp', 'photos/night.webp'],
      7: ['sounds/voice-note.mp3'],
      8: ['gifs/birds.gif'],
      9: ['videos/bench-tour.mp4'],
    },
    reactions: {
      0: { thumbsup: 4, pray: 1 },
      6: { joy: 3, heart: 1, tada: 2, open_mouth: 1, cry: 1 },
      12: { heart: 2 },
    },
    pinnedLine: 0,
    lines: [
      '0 **The plan**: north side first, chimney last, nobody alone on the ladder.',
      '0 This is what we’re dealing with.',
      '3 Oh dear.',
      '3 ',
      '1 Thank you! That’s about forty boards, isn’t it?',
      '2 Forty and one for the cat. I’ve laid out the tools:',
      '2 My grandmother’s word for this is Dachrinnenreinigungsgerätehalterungsbefestigungsschraube, and there is more at https://example.com/roofs/a-very-long-address-without-any-blank-in-it-at-all-that-has-to-break-somewhere',
      '1 ',
      '3 ',
      '0 The bench will hold all of us, by the way:',
      '0 Saturday at nine, then?',
      '2 Nine is a rumour. Half past.',
      '3 I can bring the long ladder and the short temper.',
      '1 I’ll bring breakfast, so that only the ladder is long. @{ben}, do you eat eggs?',
      '2 Weather says sun. My knee says otherwise.',
      '0 We trust the knee.',
    ],
  },
  {
    people: ['chiara', 'ana'],
    hours: 20,
    lines: [
      '0 The blue worked!!',
      '1 I saw! The one on the left is mine, tell the others.',
      '0 It already has your name on the bottom.',
      '1 You’re impossible. Thank you.',
    ],
  },
  {
    people: ['dev', 'ana'],
    hours: 44,
    lines: ['0 Is it fine if the fern texts you when I’m away?', '1 As long as it doesn’t call.'],
  },
  {
    people: ['gustavo', 'ana'],
    hours: 70,
    lines: [
      '0 O passarinho da sua tia ficou pronto.',
      '1 Ela vai chorar. De novo!',
      '0 É o plano.',
    ],
  },
  {
    name: 'Print & paper',
    people: ['hana', 'freya', 'ana', 'june'],
    hours: 96,
    lines: [
      '1 Grain long or short for the menus?',
      '0 Long. Always long for soup.',
      '3 I love that this is a real rule.',
    ],
  },
  {
    people: ['ben', 'chiara'],
    hours: 7,
    lines: ['0 Need a hand with the shelves?', '1 Two, please.'],
  },
  {
    people: ['lucia', 'ben'],
    hours: 30,
    lines: ['0 Where do I find the lead came?', '1 Second shed, under the kayak.'],
  },
];

/** Opens a thread below a message of the coffee corner. */
export const threadLines = `I’d like the recipe, actually.
Flour, cheese, patience. Mostly cheese.
How much cheese?
Yes.
Writing that down.`.split('\n');
