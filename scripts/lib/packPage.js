const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');

const root = join(__dirname, '../..');

/** A script for a page, with all modules that it imports. The app finds its exports in `kovaloPage`. */
const packScript = (file) =>
  require('esbuild').buildSync({
    entryPoints: [file],
    absWorkingDir: root,
    bundle: true,
    minify: true,
    write: false,
    globalName: 'kovaloPage',
    // A script that is evaluated keeps its variables to itself.
    footer: { js: 'window.kovaloPage=kovaloPage;' },
    // What Android 10 came with. This translates syntax only: a page must not call newer functions.
    target: 'chrome74',
  }).outputFiles[0].text;

/** A page of the app's own as one text, or a script that the app runs in the pages of others. */
const packPage = (file) =>
  file.endsWith('.html')
    ? readFileSync(file, 'utf8').replace(
        /<script src="(.+?)"><\/script>/g,
        (_tag, source) => `<script>${packScript(resolve(root, dirname(file), source))}</script>`,
      )
    : packScript(file);
exports.packPage = packPage;

function hashPages() {
  const hash = createHash('sha256');
  for (const name of readdirSync(join(root, 'src'), { recursive: true })) {
    if (/\.(html|page\.ts)$/.test(name)) hash.update(packPage(join(root, 'src', name)));
  }
  return hash.digest('hex');
}

/**
 * Another text for each state of the pages. Metro and Jest keep what they once transformed, and know
 * only the file that imports a page. Their workers take it over from them.
 */
exports.pageVersion = () => (process.env.PAGE_VERSION ??= hashPages());
