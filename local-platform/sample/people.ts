/**
 * Supplies the people of the sample world, some written by hand in two lists, the rest computed
 * from a number. They share one shape, from which the sampler makes an account and a community
 * member. Pictures 1 to 12 belong to the regulars, 13 to 24 to computed people and 25 to 28 to the
 * growers, so the groups share no face. A computed record depends on nothing but its index and the
 * word lists.
 */
export type SamplePerson = {
  /** First part of the e-mail address; also names the person's face. */
  key: string;
  name: string;
  headline: string;
  bio: string;
  location: string;
  /** Number of the picture; absent for people who never chose one. */
  face?: number;
  /** Tag names, by community. */
  tags?: string[];
};

/**
 * Follows a person's key and an @ in the e-mail address. The sampler also tells people apart by
 * key, so two records with the same key would become one account.
 */
export const MAIL_DOMAIN = 'kovalo.example';

/** The dozen whom everybody meets. */
export const regulars: SamplePerson[] = [
  {
    key: 'ana',
    face: 1,
    name: 'Ana Duarte',
    headline: 'Keeps the Loft open and the kettle warm',
    bio: 'I started the Loft in a leaking garage with four benches. It has twenty now, and a roof.',
    location: 'Lisbon',
    tags: ['Team'],
  },
  {
    key: 'ben',
    face: 2,
    name: 'Ben Okafor',
    headline: 'Chairs that outlive their makers',
    bio: 'Green woodworker. Ask me about steam bending, or don’t, I will tell you anyway.',
    location: 'Bristol',
    tags: ['Team', 'Mentor'],
  },
  {
    key: 'chiara',
    face: 3,
    name: 'Chiara Conti',
    headline: 'Ceramics, mostly bowls, some regrets',
    bio: 'Wheel thrower and glaze chemist. My kiln is called Beatrice and she has opinions.',
    location: 'Faenza',
    tags: ['Mentor'],
  },
  {
    key: 'dev',
    face: 4,
    name: 'Dev Patel',
    headline: 'Small electronics for large gardens',
    bio: 'I solder sensors for people who forget to water things. I am people who forget.',
    location: 'Leicester',
  },
  {
    key: 'elif',
    face: 5,
    name: 'Elif Kaya',
    headline: 'Weaver, dyer, collector of onion skins',
    bio: 'Natural dyes from kitchen waste. Yes, the yellow really is onions.',
    location: 'Izmir',
    tags: ['Mentor'],
  },
  {
    key: 'freya',
    face: 6,
    name: 'Freya Lindqvist',
    headline: 'Books that open flat',
    bio: 'Bookbinder by day. Also bookbinder by night, deadlines being what they are.',
    location: 'Gothenburg',
  },
  {
    key: 'gustavo',
    face: 7,
    name: 'Gustavo Rocha',
    headline: 'Entalhador e contador de histórias',
    bio: 'Esculpo pássaros em madeira de demolição. Cada um sai com uma história.',
    location: 'Belo Horizonte',
  },
  {
    key: 'hana',
    face: 8,
    name: 'Hana Sato',
    headline: 'Letterpress and very small type',
    bio: 'Printer of cards, menus and one accidental novel.',
    location: 'Kanazawa',
    tags: ['New here'],
  },
  {
    key: 'idris',
    face: 9,
    name: 'Idris Bello',
    headline: 'Knives, hinges, the odd weathervane',
    bio: 'Blacksmith. The cat at the forge is called Anvil and is not for sale.',
    location: 'Sheffield',
  },
  {
    key: 'june',
    face: 10,
    name: 'June Park',
    headline: 'Leather bags with too many pockets',
    bio: 'Former architect. I still draw everything twice before I cut it once.',
    location: 'Busan',
  },
  {
    key: 'kofi',
    face: 11,
    name: 'Kofi Mensah',
    headline: 'Turning doors into tables since 2011',
    bio: 'If it is in a skip and it is square, I have probably carried it home.',
    location: 'Accra',
  },
  {
    key: 'lucia',
    face: 12,
    name: 'Lucía Ferrer',
    headline: 'Stained glass and stubborn lead',
    bio: 'I repair church windows and make lamps that look like the sea.',
    location: 'Valencia',
    tags: ['New here'],
  },
];

/** People of the second community who don’t belong to the first. */
export const growers: SamplePerson[] = [
  {
    key: 'mateus',
    face: 25,
    name: 'Mateus Lima',
    headline: 'Tomates na laje, paciência no vaso',
    bio: 'Cuido da horta comunitária do bairro e das mudas de quem viaja.',
    location: 'São Paulo',
    tags: ['Equipe'],
  },
  {
    key: 'noor',
    face: 26,
    name: 'Noor Haddad',
    headline: 'Forty pots, one balcony, no chair left',
    bio: 'I grow herbs for half the building. The other half brings the pots back.',
    location: 'Beirut',
  },
  {
    key: 'otto',
    face: 27,
    name: 'Otto Brandt',
    headline: 'Bees on the eleventh floor',
    bio: 'Two hives, one patient landlord.',
    location: 'Berlin',
  },
  {
    key: 'priya',
    face: 28,
    name: 'Priya Nair',
    headline: 'Compost evangelist',
    bio: 'Worms are the best colleagues I ever had.',
    location: 'Kochi',
  },
];

/** Feminine and masculine names take turns, as the pictures below do. */
const firstNames =
  'Ada Amir Bea Carlos Clara Daan Dina Emil Esra Femi Gita Hugo Ines Ivo Jada Jonas Kaya Kenji Lena Liam Mara Milo Nadia Nils Olga Omar Pia Rafael Rosa Samir Sofia Tariq Thea Viktor Wanda Zane'.split(
    ' ',
  );
/**
 * The first row serves first names at even positions, the second those at odd positions. Their
 * order has to match the way firstNames alternates; swapped rows would give the names pictures of
 * the other kind.
 */
const faces = [[13, 15, 17, 18, 21, 23] as const, [14, 16, 19, 20, 22, 24] as const] as const;
/**
 * 36 first names and 29 surnames have no common divisor, so a pair of names comes back after 36 ×
 * 29 = 1044 numbers. Changing either length renames people whose numbers are already in use.
 */
const lastNames =
  'Abbott Almeida Becker Castro Dahl Eriksen Farouk Fischer Garcia Hughes Ito Jansen Kim Larsen Marino Nkosi Novak Osei Pereira Quinn Ricci Santos Silva Tanaka Usman Varga Weber Yilmaz Zhang'.split(
    ' ',
  );
const crafts =
  'Woodturner|Potter|Weaver|Printmaker|Luthier|Toy maker|Jeweller|Basket maker|Sign painter|Quilter|Clock repairer|Boat builder|Paper marbler|Candle maker|Model engineer|Cobbler'.split(
    '|',
  );

/** Further members by number: the same number always names the same person. */
export function furtherPerson(index: number): SamplePerson {
  // Walks the list in strides and wraps at its end. A stride without a common divisor with the
  // length reaches each entry before repeating: 7 reaches all 36 first names, while 6 would reach
  // six. The index must be a whole number from 0; with -1 the remainder is negative and finds no
  // entry.
  const pick = <T>(list: readonly T[], step: number) => list[(index * step) % list.length]!;
  const first = pick(firstNames, 7);
  const last = pick(lastNames, 11);
  const craft = pick(crafts, 5);
  // Number 1 gets first name 7, Emil, whose odd position selects the second row, where 5 % 6 = 5
  // gives picture 24. A name inserted alone would flip the row for all names after it.
  const pictures = faces[firstNames.indexOf(first) % 2]!;
  // The number keeps the key unique where names repeat: 1 gives emil.jansen1 and 1045 gives
  // emil.jansen1045. Its dot keeps it apart from the handwritten keys. Numbers 8, 17, 26 and so on
  // get no picture.
  return {
    key: `${first}.${last}${index}`.toLowerCase(),
    name: `${first} ${last}`,
    headline: craft,
    bio: `${craft}, here to learn from the rest of you.`,
    location: '',
    face: index % 9 === 8 ? undefined : pick(pictures, 5),
  };
}
