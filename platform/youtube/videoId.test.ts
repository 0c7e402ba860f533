import { readVideoId } from './videoId';

test.each([
  ['a1B2c3D4e5F', 'a1B2c3D4e5F'],
  ['https://youtu.be/a1B2c3D4e5F?si=x', 'a1B2c3D4e5F'],
  ['https://m.youtube.com/watch?app=m&v=a1B2c3D4e5F&t=3', 'a1B2c3D4e5F'],
  ['//www.youtube.com/embed/a1B2c3D4e5F', 'a1B2c3D4e5F'],
  ['https://evil.test/youtube.com/embed/a1B2c3D4e5F', null],
  ["a1B2c3D4e5F'});alert(1)//", null],
])('the video id of %s', (text, id) => {
  expect(readVideoId(text)).toBe(id);
});
