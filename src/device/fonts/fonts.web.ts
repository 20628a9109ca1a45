import * as faces from './faces';

let loading: Promise<unknown> | undefined;

export const loadFonts = () => (loading ??= loadFaces());

const loadFaces = () =>
  Promise.all(
    // In a browser the module of a font holds its address.
    Object.entries(faces).map(([name, file]) => {
      const source = `url(${file})`;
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
