/** A component that the compiler can't take fails the build: else it would go unmemoised without a word. */
const COMPILER = { panicThreshold: 'all_errors' };

module.exports = (api) => {
  // The builds get the compiler from the preset, and tests see what its caches do. It reads the code as it was written.
  const plugins = api.env('test') ? ['babel-plugin-react-compiler', importByRequire] : [];
  return { presets: [['babel-preset-expo', { 'react-compiler': COMPILER }]], plugins };
};

/** Jest cannot load code by `import()`. */
function importByRequire({ template }) {
  const load = template.expression('Promise.resolve().then(() => require(FILE))');
  return {
    visitor: {
      CallExpression(path) {
        const { callee, arguments: words } = path.node;
        if (callee.type === 'Import') path.replaceWith(load({ FILE: words[0] }));
      },
    },
  };
}
