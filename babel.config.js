/** The test runner has no `import()`; there it is a `require` that answers later. */
const importsForTests = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return;
      const module = path.node.arguments[0];
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${module}))`);
    },
  },
});

module.exports = function (api) {
  const isTest = api.env('test');
  return { presets: ['babel-preset-expo'], plugins: isTest ? [importsForTests] : [] };
};
