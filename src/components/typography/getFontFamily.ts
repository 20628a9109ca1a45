/**
 * Maps a weight and a slant to the name of a Roboto face, or to undefined without a weight.
 */
export type FontWeight = '400' | '500' | '600' | '700';
export type FontStyle = 'normal' | 'italic';

const faces: Record<FontWeight, string> = {
  '400': 'Roboto_400Regular',
  '500': 'Roboto_500Medium',
  // The family is loaded without a semibold face.
  '600': 'Roboto_500Medium',
  '700': 'Roboto_700Bold',
};

export function getFontFamily(weight?: FontWeight, style?: FontStyle): string | undefined {
  const face = weight && faces[weight];
  // For example, '600' in italic gives Roboto_500Medium_Italic.
  return face && style === 'italic' ? `${face}_Italic` : face;
}
