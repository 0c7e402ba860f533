/**
 * Widths of a letter with the signs around it, in parts of the type's size: a platform tells the
 * true one only after it has drawn the text.
 */
const scripts: readonly [first: number, last: number, width: number][] = [
  [0x0900, 0x097f, 0.85], // Devanagari
  [0x0b80, 0x0bff, 1.1], // Tamil
  [0x0c00, 0x0cff, 1.05], // Telugu and Kannada
];
const latinWidth = 0.6;
/** Tamil writes these beside the letter. */
const wideSigns = 'ாெேைொோௌ';

/** Signs stand at the same places in the blocks of all Indian scripts. */
const isSign = (code: number) => {
  const place = code & 0x7f;
  return place <= 3 || (place >= 0x3c && place <= 0x4d) || place === 0x55 || place === 0x56;
};

/** Where a doubled consonant joins the parts of a Tamil name, each at least two letters long. */
const seam =
  /(?<=[\u0b85-\u0bb9][\u0bbe-\u0bcd]*[\u0b85-\u0bb9][\u0bbe-\u0bcd]*)(?:க்(?=க)|ச்(?=ச)|த்(?=த)|ப்(?=ப))(?=[\u0b95-\u0bb9][\u0bbe-\u0bcc]*[\u0b95-\u0bb9])/g;

/**
 * Long Tamil names are made of several words written as one. This lets a line end between them, as
 * they are also written apart: உருளைக் கிழங்கு.
 */
export const openSeams = (text: string): string => text.replace(seam, '$&\u200b');

function estimateWidth(text: string): number {
  let width = 0;
  for (const letter of text) {
    const code = letter.codePointAt(0) ?? 0;
    const script = scripts.find(([first, last]) => code >= first && code <= last);
    if (!script) width += latinWidth;
    else if (!isSign(code)) width += script[2];
    else if (wideSigns.includes(letter)) width += 0.7;
  }
  return width;
}

/**
 * The size at which the longest word of a text has room in the width, and the whole text in so many
 * lines. Where that would be too small to read, it is the usual one and the word breaks.
 */
export function fitFontSize(text: string, size: number, width: number, lines = 2): number {
  const longestWord = Math.max(...text.split(/[\s\u200b]+/).map(estimateWidth));
  // Lines break between words, so the last one of each stays partly empty.
  const line = lines > 1 ? (estimateWidth(text) / lines) * 1.15 : estimateWidth(text);
  const fitting = width / Math.max(longestWord, line, 0.1);
  return fitting < size * 0.8 ? size : Math.min(size, Math.floor(fitting * 2) / 2);
}
