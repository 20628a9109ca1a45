import { Asset } from 'expo-asset';
import { loadAsync } from 'expo-font';

import * as faces from './faces';

export const loadFonts = () => {
  declareSystemFamily();
  return loadAsync({ ...faces });
};

/**
 * Rich content names no face: it is drawn in the system's own family, which on a phone is Roboto.
 * The browser fetches a face of it when a text first needs it.
 */
function declareSystemFamily() {
  for (const [name, face] of Object.entries(faces)) {
    const descriptors = {
      weight: /\d+/.exec(name)?.[0],
      style: name.endsWith('Italic') ? 'italic' : 'normal',
    };
    const source = `url(${Asset.fromModule(face).uri})`;
    document.fonts.add(new FontFace('Roboto', source, descriptors));
  }
}
