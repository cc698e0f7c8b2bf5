module.exports = (api) => {
  const plugins = api.env('test') ? [importByRequire] : [];
  return { presets: ['babel-preset-expo'], plugins };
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
