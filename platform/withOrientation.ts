const START = '\xff\xd8';
const IMAGE_DATA = 0xda;

/** Returns an EXIF segment that contains only the orientation. */
const exif = (orientation: number) =>
  `\xff\xe1\0\x22Exif\0\0MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0${String.fromCharCode(orientation)}\0\0\0\0\0\0`;

/** Returns a JPEG, in Base64, with this EXIF orientation. Existing EXIF data is removed. */
export function withOrientation(base64: string, orientation: number): string {
  const jpeg = atob(base64);
  let kept = '';
  let at = START.length;
  while (at < jpeg.length && jpeg.charCodeAt(at + 1) !== IMAGE_DATA) {
    const end = at + 2 + jpeg.charCodeAt(at + 2) * 256 + jpeg.charCodeAt(at + 3);
    const segment = jpeg.slice(at, end);
    if (!segment.startsWith('Exif', 4)) kept += segment;
    at = end;
  }
  return btoa(START + exif(orientation) + kept + jpeg.slice(at));
}
