import * as faces from './faces';
import type { ReadPageFonts } from './types';

type FaceName = keyof typeof faces;

const wholeFiles: Record<FaceName, number> = { ...faces };

/** The Latin letters of each face, a seventh of its size. In a browser a font's module is its address. */
const latinFiles: Record<FaceName, string> = {
  Roboto_400Regular: require('@fontsource/roboto/files/roboto-latin-400-normal.woff2'),
  Roboto_400Regular_Italic: require('@fontsource/roboto/files/roboto-latin-400-italic.woff2'),
  Roboto_500Medium: require('@fontsource/roboto/files/roboto-latin-500-normal.woff2'),
  Roboto_500Medium_Italic: require('@fontsource/roboto/files/roboto-latin-500-italic.woff2'),
  Roboto_700Bold: require('@fontsource/roboto/files/roboto-latin-700-normal.woff2'),
  Roboto_700Bold_Italic: require('@fontsource/roboto/files/roboto-latin-700-italic.woff2'),
};
const LATIN = 'U+0-FF, U+131, U+152-153, U+2C6, U+2DA, U+2DC, U+2000-206F, U+20AC, U+2122, U+2212';
/** The whole face also has the letters of Central Europe, Greek, Cyrillic and Vietnamese. */
const OTHER_LETTERS = 'U+100-52F, U+1E00-1FFF';

let loading: Promise<unknown> | undefined;

/** Waits for the upright faces alone; a browser fetches the others when a text first needs them. */
export const loadFonts = () => (loading ??= Promise.all(declareFaces().map((face) => face.load())));

/** A browser draws a text anew when its face has come. The splash screen covers it until then. */
export const loadFontsToDraw = async () => {};

function declareFaces(): FontFace[] {
  return (Object.keys(wholeFiles) as FaceName[]).flatMap((name) => {
    const isItalic = name.endsWith('Italic');
    // Rich content names no face: it is drawn in the system's own family, which on a phone is Roboto.
    declare('Roboto', name, {
      weight: /\d+/.exec(name)?.[0],
      style: isItalic ? 'italic' : 'normal',
    });
    const face = declare(name, name);
    return isItalic ? [] : [face];
  });
}

/** Gives the face with the Latin letters. */
function declare(family: string, name: FaceName, descriptors?: FontFaceDescriptors) {
  const whole = `url(${wholeFiles[name]})`;
  document.fonts.add(new FontFace(family, whole, { ...descriptors, unicodeRange: OTHER_LETTERS }));
  const latin = `url(${latinFiles[name]})`;
  const face = new FontFace(family, latin, { ...descriptors, unicodeRange: LATIN });
  document.fonts.add(face);
  return face;
}

export const readPageFonts: ReadPageFonts = () =>
  Promise.all([
    readFont('400', latinFiles.Roboto_400Regular),
    readFont('700', latinFiles.Roboto_700Bold),
  ]);

async function readFont(weight: string, address: string) {
  const file = await (await fetch(address)).blob();
  const reader = new FileReader();
  reader.readAsDataURL(file);
  await new Promise((resolve, reject) => {
    reader.onload = resolve;
    reader.onerror = reject;
  });
  return { weight, source: String(reader.result) };
}
