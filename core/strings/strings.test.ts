import { appStrings, type LanguageCode, type StringKey } from '.';
import { en } from './en';

const keys = Object.keys(en) as StringKey[];

// Where a language says the words after the value, the piece before it is empty, and only there.
const emptyPieces: Record<LanguageCode, StringKey[]> = {
  en: ['fromsince', 'nosearchresultsfound2', 'resultsfor2'],
  hi: ['member', 'stepstoearn', 'resultsfor1', 'notecannotaddcrops1', 'notecannotadd'],
  te: ['member', 'stepstoearn', 'resultsfor1', 'notecannotaddcrops1', 'notecannotadd'],
  ta: ['resultsfor1'],
  kn: ['nosearchresultsfound2', 'resultsfor1'],
};

afterEach(() => appStrings.setLanguage('en'));

test.each(Object.entries(emptyPieces))(
  '%s leaves only its own pieces empty',
  async (code, expected) => {
    await appStrings.setLanguage(code);
    expect(keys.filter((key) => !appStrings[key].trim()).sort()).toEqual([...expected].sort());
  },
);

test.each(['hi', 'te', 'ta', 'kn'])(
  '%s keeps a blank between the value and its words',
  async (code) => {
    await appStrings.setLanguage(code);
    const s = appStrings;
    const joined = [
      s.cropdescription1 + '#' + s.cropdescription2,
      s.notecannotaddcrops1 + '#' + s.notecannotaddcrops2,
      s.notecannotadd + '#' + s.moremediafiles,
      s.mediarestrictioncontent1 + '#' + s.mediarestrictioncontent2,
      s.warningvideodurationexceeded1 + '#' + s.warningvideodurationexceeded2,
      s.member + '#' + s.fromsince,
      s.stepstoearn + '#' + s.nextbadge,
      s.nosearchresultsfound1 + '#' + s.nosearchresultsfound2,
      s.welcomeback + '#' + s.claps,
      s.typecontenta + '#' + s.views,
    ];
    expect(joined.filter((text) => !/^(.*\s)?#(\s.*)?$/.test(text))).toEqual([]);
  },
);

test('a language stays until the next switch, and one that is not in the app reads as English', async () => {
  await appStrings.setLanguage('te');
  expect(appStrings.signin).toMatch(/\p{Script=Telugu}/u);
  await appStrings.setLanguage('toString');
  expect(appStrings.signin).toBe('Sign In');
});
