const { readFileSync } = require('node:fs');
const { dirname } = require('node:path');

/** With `import text from 'package/file' with { type: 'text' }` a file is packed as a string. */
const textImports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { attributes, source, specifiers } = path.node;
      if (!attributes?.some(({ value }) => value.value === 'text')) return;
      const file = require.resolve(source.value, { paths: [dirname(filename)] });
      const text = types.stringLiteral(readFileSync(file, 'utf8'));
      const { name } = specifiers[0].local;
      path.scope.removeBinding(name);
      const [constant] = path.replaceWithMultiple([
        types.variableDeclaration('const', [
          types.variableDeclarator(types.identifier(name), text),
        ]),
      ]);
      path.scope.registerDeclaration(constant);
    },
  },
});

module.exports = {
  presets: ['babel-preset-expo'],
  plugins: [textImports],
  // Node loads Jest's modules as scripts, which cannot import others later.
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
};
