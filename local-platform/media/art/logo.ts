/**
 * Turns a short list of communities into SVG files to be rendered: a square icon, and the icon
 * beside its words in dark and in light ink. The symbol is drawn in a square of 100, which all of
 * a community's files share.
 */
type Logo = { slug: string; words: string; color: string; symbol: string };

const logos: Logo[] = [
  {
    slug: 'makers',
    words: 'Makers Loft',
    color: '#C2410C',
    symbol:
      '<path d="M20 66V38l30-20 30 20v28" fill="none" stroke="#fff" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/><path d="M36 78V50l14 14 14-14v28" fill="none" stroke="#fff" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/>',
  },
  {
    slug: 'growers',
    words: 'Rooftop Growers',
    color: '#15803D',
    symbol:
      '<path d="M50 82V44" stroke="#fff" stroke-width="9" stroke-linecap="round"/><path d="M50 54C24 54 18 38 18 24c22 0 32 12 32 30zM50 46c0-16 10-26 32-26 0 16-8 26-32 26z" fill="#fff"/>',
  },
];

/** Each community's icon and its logo with words, for light and dark grounds. */
export const logoFiles = logos.flatMap(({ slug, words, color, symbol }) => {
  // Carries no svg element of its own, so that it fits into both the square file and the wide one.
  const icon = `<rect width="100" height="100" rx="24" fill="${color}"/>${symbol}`;
  // The text starts at 120 and gets 27 units per character, an estimate rather than a measured
  // width: "Makers Loft" has 11 characters, so 120 + 297 = 417.
  const width = 120 + words.length * 27;
  const logo = (ink: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="100" viewBox="0 0 ${width} 100">${icon}<text x="120" y="67" font-family="Roboto" font-weight="700" font-size="50" fill="${ink}">${words}</text></svg>`;
  return [
    {
      name: `${slug}-icon`,
      width: 200,
      height: 200,
      svg: `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">${icon}</svg>`,
    },
    { name: `${slug}-logo`, width, height: 100, svg: logo('#191b1f') },
    { name: `${slug}-logo-dark`, width, height: 100, svg: logo('#ffffff') },
  ];
});
