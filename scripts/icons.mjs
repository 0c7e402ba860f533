// Writes the table of the large icon set anew, after its package has changed: node scripts/icons.mjs
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { root } from './setup.mjs';

const maps = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps';
const glyphs = JSON.parse(readFileSync(path.join(root, maps, 'MaterialIcons.json'), 'utf8'));
const entries = Object.entries(glyphs).map(([name, code]) => `${name}:${code.toString(16)}`);

writeFileSync(
  path.join(root, 'components/icons/materialGlyphs.ts'),
  `// Written by scripts/icons.mjs.

/**
 * The name of every glyph of the set "material" with its number. It is one text, because a table of
 * two thousand entries would have to be built at each start for the few that are drawn.
 */
export const materialGlyphs =
  ' ${entries.join(' ')} ';
`,
);
