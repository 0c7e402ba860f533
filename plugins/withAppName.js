const { withMainActivity } = require('expo/config-plugins');

/** The native activity starts the component that `index.ts` registers. */
module.exports = function withAppName(config, { name }) {
  return withMainActivity(config, (result) => {
    const before = result.modResults.contents;
    const after = before.replace(
      /getMainComponentName\(\): String = "[^"]*"/,
      `getMainComponentName(): String = "${name}"`,
    );
    if (!after.includes(`= "${name}"`)) {
      throw new Error('MainActivity has another form than expected: the component name is not set');
    }
    result.modResults.contents = after;
    return result;
  });
};
