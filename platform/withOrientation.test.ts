/*
 * Builds tiny JPEGs as strings with one character per byte, and checks that `withOrientation`
 * leaves exactly one EXIF orientation.
 */
import { withOrientation } from './withOrientation';

const start = '\xff\xd8';
const jfif = '\xff\xe0\0\x10JFIF\0\x01\x01\0\0\x48\0\x48\0\0';
/**
 * Contains orientation 1, so that a result of 6 proves the replacement. The length 0x22 counts 34
 * bytes: its own two and the 32 after them.
 */
const standing = '\xff\xe1\0\x22Exif\0\0MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0\x01\0\0\0\0\0\0';
const image = '\xff\xda\0\x08\x01\x01\0\0\x3f\0\xf7\xff\xd9';

/** Returns all EXIF orientations in a JPEG. The value is 21 bytes after each "Exif" marker. */
const orientationsOf = (jpeg: string) =>
  jpeg
    .split('Exif')
    .slice(1)
    .map((record) => record.charCodeAt(21));

test.each([
  ['without an orientation', start + jfif + image],
  ['with a different orientation', start + jfif + standing + image],
  ['whose different orientation comes first', start + standing + jfif + image],
])('`withOrientation` sets the orientation of a JPEG %s, and keeps the image data', (_, jpeg) => {
  const turned = atob(withOrientation(btoa(jpeg), 6));
  expect(orientationsOf(turned)).toEqual([6]);
  expect(turned.startsWith(start)).toBe(true);
  expect(turned.endsWith(jfif + image)).toBe(true);
});

test('`withOrientation` doesn’t loop endlessly if the file isn’t a JPEG', () => {
  // The characters “ns” are read as a segment length of 110 * 256 + 115 = 28275, which moves the
  // position past the end and stops the loop.
  expect(withOrientation(btoa('\xff\xd8nonsense'), 6)).toBeTruthy();
});
