// Lists what only stands in for something that is still to be built: `npm run unbuilt`.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { root } from './setup.mjs';

const read = (file) => readFileSync(path.join(root, file), 'utf8');

/**
 * Finds each key indented by two spaces whose block holds the placeholder. The lookahead stops the
 * search at the next such key, so a finished screen isn't listed for its neighbour's placeholder.
 */
const screens = [
  ...read('navigation/routes.ts').matchAll(
    /^ {2}(\w+): \{(?:(?!^ {2}\w)[^])*?screen: NotBuiltYet/gm,
  ),
].map(([, name]) => name);

/**
 * Every call with a quoted name counts, so a name used in two places appears twice.
 */
const actions = ['features', 'navigation', 'app']
  .flatMap((folder) =>
    readdirSync(path.join(root, folder), { recursive: true }).map((file) => `${folder}/${file}`),
  )
  .filter((file) => /\.tsx?$/.test(file))
  .flatMap((file) => [...read(file).matchAll(/notBuiltYet(?:<[^;]*?>)?\(\s*'(\w+)'/g)])
  .map(([, name]) => name);

console.log(`Screens: ${screens.join(', ') || 'none'}`);
console.log(`Actions: ${actions.join(', ') || 'none'}`);
console.log(`\n${screens.length} screens and ${actions.length} actions are still to be built.`);
