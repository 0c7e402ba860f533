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

const webLayer = /react-native-web[\\/]dist[\\/]index\.js$/;

/** A package that asks for the whole web layer gets it piece by piece, as it uses each. */
const lazyWebLayer = ({ template }) => ({
  visitor: {
    Program(path, { filename }) {
      if (!webLayer.test(filename)) return;
      const pieces = path.node.body.flatMap(({ source, specifiers }) =>
        specifiers.map(
          ({ exported }) =>
            `get ${exported.name}() { return require('${source.value}').default; },`,
        ),
      );
      path.node.body = [template.statement.ast(`module.exports = { ${pieces.join('')} };`)];
    },
  },
});

module.exports = function (api) {
  const isTest = api.env('test');
  return { presets: ['babel-preset-expo'], plugins: [isTest ? importsForTests : lazyWebLayer] };
};
