const { readFileSync } = require('node:fs');
const { dirname } = require('node:path');

const { packPage, pageVersion } = require('./scripts/lib/packPage');

// Requests go through React Native's own `fetch`. Expo's shares a thread with calls that take long, such
// as reading a film, and all that the app asks for would wait for them.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const readText = (file) =>
  /\.(html|page\.ts)$/.test(file) ? packPage(file) : readFileSync(file, 'utf8');

/**
 * With `import text from 'package/file' with { type: 'text' }` a file is packed as a string, and with
 * `./name.packed` the script `name.page.ts`.
 */
const textImports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { attributes, source, specifiers } = path.node;
      if (!attributes?.some(({ value }) => value.value === 'text')) return;
      const name = source.value.replace(/\.packed$/, '.page.ts');
      const file = require.resolve(name, { paths: [dirname(filename)] });
      const text = types.stringLiteral(readText(file));
      const { local } = specifiers[0];
      path.scope.removeBinding(local.name);
      const [constant] = path.replaceWithMultiple([
        types.variableDeclaration('const', [
          types.variableDeclarator(types.identifier(local.name), text),
        ]),
      ]);
      path.scope.registerDeclaration(constant);
    },
  },
});

/**
 * In the browser whatever two `import()`s share lands in one file that everybody loads first. So
 * only the parts that the signed-out app opens are files of their own. What the signed-in app opens
 * comes with it, as on a phone; `scripts/lib/holdBack.mjs` then cuts that in two, and the page
 * brings `loadRestOfApp`.
 */
const SIGNED_IN_TABLES =
  /src\/(navigation\/(groups|modals|tabs)\/|screens\/|richText\/view\/rendererTables)/;

const lateRequires = ({ template }) => {
  const requireLater = template.expression(
    'Promise.resolve(globalThis.loadRestOfApp?.()).then(() => require(SOURCE))',
  );
  return {
    visitor: {
      CallExpression(path, { filename }) {
        if (path.node.callee.type !== 'Import' || !SIGNED_IN_TABLES.test(filename)) return;
        path.replaceWith(requireLater({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};

/** A phone's second thread gets functions as texts; a browser would load 600 of them for nothing. */
const browserWorklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];

/**
 * All that a skipped component or hook hands on is new at each drawing, and draws what is below. It
 * works all the same, so that nobody would notice: the build ends instead.
 */
function refuseToSkip(file, { kind, fnLoc, detail }) {
  if (kind !== 'CompileError') return;
  throw new Error(`${file}:${fnLoc?.start.line} can't be memoised. ${detail}`);
}

module.exports = (api) => ({
  presets: [
    [
      'babel-preset-expo',
      {
        // Metro's own transform makes a getter of each export, which slows the start down.
        disableImportExportTransform: false,
        // The parts of React Native load when they are first used, in a browser as on a phone.
        lazyImports: (path) => path.startsWith('./exports/'),
        web: { worklets: false, reanimated: false },
        'react-compiler': { logger: { logEvent: refuseToSkip } },
      },
    ],
  ],
  plugins: [
    [textImports, { pageVersion: pageVersion() }],
    lateRequires,
    ...(api.caller((caller) => caller?.platform === 'web') ? [browserWorklets] : []),
  ],
  // Node loads Jest's modules as scripts, which cannot import others later.
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
});
