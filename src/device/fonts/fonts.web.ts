import { Asset } from 'expo-asset';

import * as faces from './faces';

export const loadFonts = () =>
  Promise.all(
    Object.entries(faces).map(([name, file]) => {
      const source = `url(${Asset.fromModule(file).uri})`;
      // Rich content names no face: it is drawn in the system's own family, which on a phone is
      // Roboto. The browser fetches a face of it when a text first needs it.
      declare('Roboto', source, {
        weight: /\d+/.exec(name)?.[0],
        style: name.endsWith('Italic') ? 'italic' : 'normal',
      });
      return declare(name, source).load();
    }),
  );

function declare(family: string, source: string, descriptors?: FontFaceDescriptors) {
  const face = new FontFace(family, source, descriptors);
  document.fonts.add(face);
  return face;
}
