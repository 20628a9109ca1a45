const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const root = join(__dirname, '../..');
const pageFolder = 'src/richText/composer/editorPage';

/** A page of the app's own as one text, with the modules of its script packed into it. */
exports.packPage = (file) =>
  readFileSync(file, 'utf8').replace(/<script src="(.+?)"><\/script>/g, (_tag, source) => {
    const { outputFiles, metafile } = require('esbuild').buildSync({
      entryPoints: [join(dirname(file), source)],
      absWorkingDir: root,
      bundle: true,
      minify: true,
      write: false,
      metafile: true,
      // What Android 10 came with. This translates syntax only: the page must not call newer functions.
      target: 'chrome74',
    });
    const stranger = Object.keys(metafile.inputs).find(
      (input) => !input.startsWith('node_modules/') && !input.startsWith(pageFolder),
    );
    if (stranger) throw new Error(`${stranger} must lie in ${pageFolder} to be packed afresh.`);
    return `<script>${outputFiles[0].text}</script>`;
  });

/**
 * Another text for each state of what pages are packed from. Metro and Jest keep what they once
 * transformed, and know only the file that imports a page.
 */
exports.pageVersion = () => {
  const hash = createHash('sha256').update(readFileSync(join(root, 'package-lock.json')));
  for (const name of readdirSync(join(root, pageFolder)).toSorted()) {
    hash.update(readFileSync(join(root, pageFolder, name)));
  }
  return hash.digest('hex');
};
