module.exports = {
  presets: ['babel-preset-expo'],
  // Node loads Jest's modules as scripts, which cannot import others later.
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
};
