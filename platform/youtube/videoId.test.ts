import { getYoutubeVideoId, readVideoId } from './videoId';

test.each([
  ['https://youtu.be/a1B2c3D4e5F?si=x', 'a1B2c3D4e5F'],
  ['m.youtube.com/watch?app=m&v=a1B2c3D4e5F&t=3', 'a1B2c3D4e5F'],
  ['//www.youtube.com/embed/a1B2c3D4e5F', 'a1B2c3D4e5F'],
  ['https://www.youtube.com/watch?v=a1B2c3D4e5F&v=other', 'a1B2c3D4e5F'],
  ['https://youtube.com/watch?v=short', undefined],
  ['https://youtube.com/shorts/a1B2c3D4e5F', undefined],
  ['https://youtu.be/a1B2c3D4e5F is it', undefined],
  ['see https://youtu.be/a1B2c3D4e5F', undefined],
  ['https://evil.test/youtube.com/embed/a1B2c3D4e5F', undefined],
  ['https://youtu.be.example/a1B2c3D4e5F', undefined],
])('the video of %s', (address, id) => {
  expect(getYoutubeVideoId(address)).toBe(id);
});

test('a player takes the id alone too, and nothing that breaks out of it', () => {
  expect(readVideoId('a1B2c3D4e5F')).toBe('a1B2c3D4e5F');
  expect(readVideoId("a1B2c3D4e5F'});alert(1)//")).toBeUndefined();
});
