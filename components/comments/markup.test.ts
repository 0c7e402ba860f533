/*
 * Checks how comments are read and summarised, how links are found, and how mentions survive
 * typing, are recognised while open and are filled in. Carets count letters of the text as it is
 * read, not of the markup.
 */
import { findOpenMention, insertMention, readComment, summariseComment, typeInto } from './markup';

const ravi = '{@}[Ravi Kumar](u12)';
const blight = '{#}[Leaf blight](d7)';
const comment = `Ask ${ravi} and ${ravi} about ${blight}`;

test('a comment is read as it was written', () => {
  expect(summariseComment(comment)).toEqual({
    comment: 'Ask @Ravi Kumar and @Ravi Kumar about #Leaf blight',
    users: ['u12'],
    diseases: ['d7'],
  });
  // An "@" within a word is no mention, and neither is the full form when its id is empty.
  expect(summariseComment('a@b #1 {@}[no id]()').users).toEqual([]);
});

test.each([
  ['see https://a.example/x?y=1, then', 'https://a.example/x?y=1', 'https://a.example/x?y=1'],
  ['(www.krishi.example).', 'www.krishi.example', 'https://www.krishi.example'],
  ['https://a.exampleలో', 'https://a.example', 'https://a.example'],
  ['javascript:alert(1) a.example', undefined, undefined],
])('the link in "%s"', (text, shown, address) => {
  const parts = readComment(text);
  // The pieces must join to the very same text, because carets and cuts are counted along them.
  expect(parts.map((part) => part.text).join('')).toBe(text);
  const link = parts.find(({ kind }) => kind === 'link');
  expect(link).toEqual(shown && { kind: 'link', text: shown, address });
});

// The last column is where the changed stretch ends. In the second row "Ask " agrees at the front
// and the 11 letters of the mention at the back, so the caret is 20 - 11 = 9.
test.each([
  ['Ask @Ravi Kumar!', `Ask ${ravi}!`, 16],
  ['Ask him, @Ravi Kumar', `Ask him, ${ravi}`, 9],
  ['Ask @Ravi Kuma', 'Ask @Ravi Kuma', 14],
  ['Ask @RaviKumar', 'Ask @RaviKumar', 9],
  ['', '', 0],
])('typing "%s" over a mention', (typed, markup, caret) => {
  expect(typeInto(`Ask ${ravi}`, typed)).toEqual({ markup, caret });
});

test.each([
  ['hello @', '@', ''],
  ['#leaf b', '#', 'leaf b'],
  [`${ravi} @su`, '@', 'su'],
  ['hello @ravi kumar went', undefined, undefined],
  ['ravi@home', undefined, undefined],
  [ravi, undefined, undefined],
])('the mention that is open at the end of "%s"', (markup, trigger, keyword) => {
  const open = findOpenMention(markup, summariseComment(markup).comment.length);
  expect([open?.trigger, open?.keyword]).toEqual([trigger, keyword]);
});

test('a chosen name takes the place of the typed one, whatever it holds', () => {
  const caret = 'Ask @ra'.length;
  const open = findOpenMention('Ask @ra about it', caret)!;
  // The name itself looks like markup. Its square brackets turn into blanks, so u2 can't become a
  // mentioned id.
  const chosen = { id: 'u1', name: 'Ravi [admin](u2)' };
  const after = insertMention('Ask @ra about it', caret, open, chosen);
  expect(summariseComment(after.markup)).toEqual({
    comment: 'Ask @Ravi admin (u2) about it',
    users: ['u1'],
    diseases: [],
  });
  // The text behind already starts with a blank, so none is added, yet the caret still passes it:
  // 4 + 16 + 1 = 21.
  expect(after.caret).toBe('Ask @Ravi admin (u2) '.length);
});
