/*
 * Tests which URLs count as help videos and which id is read from them, using the hosts of the
 * test settings.
 */
import { isVideo, videoIdOf } from './videos';

/**
 * Has exactly 11 characters, including "_" and "-". With more text after it, the first 11 still
 * count, but 10 are too few.
 */
const id = 'aB3_-x90ZzQ';
const main = 'https://www.videos.example';

test.each([
  [`https://short.videos.example/${id}?t=12`, id],
  [`${main}/embed/${id}`, id],
  [`${main}/v/${id}`, id],
  [`${main}/shorts/${id}`, id],
  [`${main}/watch?v=${id}&t=3`, id],
  [`${main}/watch?list=a&v=${id}`, id],
  [`https://m.${main.slice(8)}/embed/${id}`, id],
  [`${main}/embed/${id}more`, id],
  [`${main}/embed/${id.slice(1)}`, undefined],
  [`https://wwwxvideos.example/embed/${id}`, undefined],
  [`${main}/about`, undefined],
  [null, undefined],
])('the help video with the URL %s has the id %s', (url, video) => {
  expect(videoIdOf(url)).toBe(video);
});

test('only URLs of the video website’s own domain count as help videos', () => {
  expect([`${main}/watch`, `https://a.example/?from=${main}/x.png`, 'no address'].map(isVideo)).toEqual([
    true,
    false,
    false,
  ]);
});
