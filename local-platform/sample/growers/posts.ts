/*
 * Holds the texts of the growers' community: posts for two spaces, captions for the picture space
 * and lines for the chat. createGrowers reads the lists in order and hands their entries to the
 * writers. People appear by their sample keys, and those who visit from elsewhere also have to be
 * named in VISITORS there, or a post or comment here would belong to somebody who has not joined.
 */
import type { SamplePost } from '../addPosts';

/**
 * A post gives its age in hours or in days, not both, and the list runs from the newest to the
 * oldest. A comment is its writer and its text, with an optional list of replies as a third part,
 * as in noor's answer to priya.
 */
export const balconyPosts: SamplePost[] = [
  {
    by: 'noor',
    hours: 4,
    title: 'Mint is not a plant, it is a landlord',
    cover: 'photos/rooftop.webp',
    likes: 8,
    text: `I gave it one pot. It now holds three and has asked about the shelf.

**Keep it alone**, cut it hard, and give it to people you like. Then to people you don’t.`,
    comments: [
      ['otto', 'My bees would like to rent a room there.'],
      ['priya', 'Put it in tea before it puts you in tea.', [['noor', 'Too late.']]],
    ],
  },
  {
    by: 'priya',
    days: 1,
    title: 'Feeding worms in a heatwave',
    likes: 7,
    text: `Freeze the melon rinds first. They thaw slowly, the bin stays cool, and the worms think they are on holiday.

- no citrus
- no onions
- a damp newspaper on top, sports pages preferred`,
    comments: [['dev', 'I can make you a sensor for that. It hums.']],
  },
  {
    by: 'otto',
    days: 3,
    title: 'Hive two has moved in',
    likes: 9,
    text: 'Ten thousand new neighbours on the eleventh floor, and not one complaint about the lift.',
    comments: [['mateus', 'Que vista elas têm!']],
  },
  {
    by: 'ana',
    days: 8,
    title: 'What survives a north-facing window?',
    likes: 6,
    text: 'I have killed basil, twice. Please recommend something with low expectations.',
    comments: [
      ['noor', 'Parsley. It expects nothing.'],
      ['elif', 'Ferns. They enjoy being sad.'],
    ],
  },
];

/**
 * Lists and quotes have to start at the very left inside the template strings, since leading
 * blanks would become part of the text.
 */
export const hortaPosts: SamplePost[] = [
  {
    by: 'mateus',
    hours: 7,
    title: 'Tomate na laje: o que aprendi em três verões',
    cover: 'photos/rooftop.webp',
    likes: 8,
    text: `Vaso grande, rega cedo, conversa à vontade.

1. Pelo menos **vinte litros de terra** por pé.
2. Água de manhã, nunca ao meio-dia.
3. Tire os brotos das axilas, sem dó.

> Quem planta em vaso pequeno colhe paciência.`,
    comments: [
      ['gustavo', 'A conversa funciona? A minha é só reclamação.'],
      ['mateus', 'Reclamação também é adubo.'],
    ],
  },
  {
    by: 'gustavo',
    days: 2,
    title: 'Troco mudas de couve por conselhos',
    likes: 5,
    text: 'Tenho doze mudas e nenhuma ideia do que estou fazendo. Aceito os dois: troca e conselho.',
    comments: [['mateus', 'Fico com quatro. Conselho: menos água.']],
  },
  {
    by: 'mateus',
    days: 6,
    title: 'Mutirão de sábado',
    likes: 7,
    text: 'Levem luva, boné e um copo. O café a gente garante, a sombra ainda não.',
  },
];

/**
 * The place in the list decides the writer and the age: the second caption goes to members[1] and
 * is two days old. There must not be more captions than members. Photos are bare names here,
 * without the folder and ending that a post's cover has.
 */
export const harvestCaptions: [text: string, ...photos: string[]][] = [
  ['First tomatoes, last week of patience.', 'rooftop', 'hills'],
  ['A colheita de hoje coube numa tigela.', 'square-bowl'],
  ['The herb shelf has opinions about the light.', 'books'],
];

/**
 * Gives eight messages, one for each line. An indented line would keep its blanks and an empty one
 * would become an empty message. No digit names the writer, unlike in the private rooms.
 */
export const shedLines = `Slugs. Again.
Beer trap?
They brought friends.
Alguém viu o regador verde?
It’s on the roof, holding down the net.
Frost on Thursday, cover your beans!
Mine are wearing my scarf.
Obrigado pelo aviso!`.split('\n');
