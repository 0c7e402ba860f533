import { iconFaces } from './iconFaces';
import type { Fonts } from './types';

export type * from './types';

const families = ['OpenSans-Regular', 'OpenSans-Medium', 'OpenSans-Bold'] as const;

const latin = [
  require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf'),
  require('@expo-google-fonts/open-sans/500Medium/OpenSans_500Medium.ttf'),
  require('@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf'),
];

/**
 * The scripts of the other languages, each with the letters that its faces draw. The joiners that
 * shape Indian syllables and the dotted circle belong to each of them.
 */
const scripts = [
  {
    language: 'hi',
    sample: 'क',
    range: 'U+0900-097F, U+1CD0-1CFF, U+A8E0-A8FF, U+200C-200D, U+25CC',
    files: [
      require('@expo-google-fonts/noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf'),
      require('@expo-google-fonts/noto-sans-devanagari/500Medium/NotoSansDevanagari_500Medium.ttf'),
      require('@expo-google-fonts/noto-sans-devanagari/700Bold/NotoSansDevanagari_700Bold.ttf'),
    ],
  },
  {
    language: 'te',
    sample: 'క',
    range: 'U+0C00-0C7F, U+200C-200D, U+25CC',
    files: [
      require('@expo-google-fonts/noto-sans-telugu/400Regular/NotoSansTelugu_400Regular.ttf'),
      require('@expo-google-fonts/noto-sans-telugu/500Medium/NotoSansTelugu_500Medium.ttf'),
      require('@expo-google-fonts/noto-sans-telugu/700Bold/NotoSansTelugu_700Bold.ttf'),
    ],
  },
  {
    language: 'ta',
    sample: 'க',
    range: 'U+0B80-0BFF, U+200C-200D, U+25CC',
    files: [
      require('@expo-google-fonts/noto-sans-tamil/400Regular/NotoSansTamil_400Regular.ttf'),
      require('@expo-google-fonts/noto-sans-tamil/500Medium/NotoSansTamil_500Medium.ttf'),
      require('@expo-google-fonts/noto-sans-tamil/700Bold/NotoSansTamil_700Bold.ttf'),
    ],
  },
  {
    language: 'kn',
    sample: 'ಕ',
    range: 'U+0C80-0CFF, U+200C-200D, U+25CC',
    files: [
      require('@expo-google-fonts/noto-sans-kannada/400Regular/NotoSansKannada_400Regular.ttf'),
      require('@expo-google-fonts/noto-sans-kannada/500Medium/NotoSansKannada_500Medium.ttf'),
      require('@expo-google-fonts/noto-sans-kannada/700Bold/NotoSansKannada_700Bold.ttf'),
    ],
  },
];

/** A file that the network has lost is asked for again after this time. */
const RETRY_MS = 3000;

/** Describes a face to the browser, which fetches its file when a letter of its range is drawn. */
function addFace(family: string, file: string, descriptors: FontFaceDescriptors) {
  // In the browser a font file is known by its address.
  const face = new FontFace(family, `url("${file}")`, descriptors);
  document.fonts.add(face);
  // A face that has failed stays so: only a new one is fetched again.
  face.loaded.catch(() =>
    setTimeout(() => {
      document.fonts.delete(face);
      addFace(family, file, descriptors);
    }, RETRY_MS),
  );
}

/** A browser waits three seconds for a font; then it would draw the icons as boxes. */
function hideWaitingIcons() {
  const rules = new Map(
    Object.keys(iconFaces).map((family) => {
      const rule = document.createElement('style');
      rule.textContent = `[style*="font-family: ${family};"] { visibility: hidden }`;
      document.head.append(rule);
      return [family, rule];
    }),
  );
  document.fonts.addEventListener('loadingdone', ({ fontfaces }) =>
    fontfaces.forEach(({ family }) => rules.get(family.replace(/"/g, ''))?.remove()),
  );
}

let isDescribed = false;

/** All faces: a text in the theme's family finds its script by itself. */
function addFaces() {
  if (isDescribed) return;
  isDescribed = true;
  families.forEach((family, index) => {
    addFace(family, latin[index], { display: 'swap' });
    scripts.forEach(({ files, range }) =>
      addFace(family, files[index]!, { display: 'swap', unicodeRange: range }),
    );
  });
  Object.entries(iconFaces).forEach(([family, file]) =>
    addFace(family, file, { display: 'block' }),
  );
  hideWaitingIcons();
}

export const fonts: Fonts = {
  load: async () => addFaces(),
  // Fetched ahead, so that the first text of a new language isn't drawn as boxes for a moment.
  loadLanguageFont: async (languageCode) => {
    addFaces();
    const script = scripts.find(({ language }) => language === languageCode);
    if (!script) {
      return;
    }
    await Promise.all(
      families.map((family) => document.fonts.load(`16px "${family}"`, script.sample)),
    ).catch(() => undefined);
  },
};
