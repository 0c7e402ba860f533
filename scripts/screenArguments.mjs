const variables = { screen: 'SCREEN', params: 'SCREEN_PARAMS', pictures: 'PICTURES' };

/** Splits a command's words into `screen=…` and the like, as the settings they stand for, and others. */
export function readArguments() {
  const env = {};
  const others = [];
  for (const word of process.argv.slice(2)) {
    const [, name, value] = /^(screen|params|pictures)=(.*)$/s.exec(word) ?? [];
    if (name) env[variables[name]] = value;
    else others.push(word);
  }
  return { env, others };
}
