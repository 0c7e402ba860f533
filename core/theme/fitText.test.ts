import { fitFontSize, openSeams } from './fitText';

test.each([
  ['Maize', 80, 12],
  ['சூரியகாந்தி', 80, 10.5],
  ['மக்காச்சோளம்', 40, 12],
  ['கொண்டைக் கடலை', 80, 12],
  ['', 80, 12],
])('%s in %d', (name, width, size) => {
  expect(fitFontSize(name, 12, width)).toBeCloseTo(size);
});

test.each([
  ['மக்காச்சோளம்', 'மக்காச் சோளம்'],
  ['பூச்சிக்கொல்லி', 'பூச்சிக் கொல்லி'],
  ['தக்காளி', 'தக்காளி'],
])('a line can end inside %s as in %s', (name, apart) => {
  expect(openSeams(name).split('\u200b')).toEqual(apart.split(' '));
});
