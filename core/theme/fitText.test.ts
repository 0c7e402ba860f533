import { fitFontSize } from './fitText';

test.each([
  ['Maize', 80, 12],
  ['மக்காச்சோளம்', 80, 8.5],
  ['மக்காச்சோளம்', 40, 12],
  ['கொண்டைக் கடலை', 80, 12],
  ['', 80, 12],
])('%s in %d', (name, width, size) => {
  expect(fitFontSize(name, 12, width)).toBeCloseTo(size);
});
