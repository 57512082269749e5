/** Pixels of the digits 0 to 9. Each digit has five rows of three pixels. */
const digits = [
  '111101101101111',
  '010110010010111',
  '111001111100111',
  '111001111001111',
  '101101111001001',
  '111100111001111',
  '111100111101111',
  '111001010010010',
  '111101111101111',
  '111101111001111',
];
const SCALE = 6;
const MARGIN = 12;

/** Returns a captcha as a Base64 bitmap, like the real Aadhaar provider. */
export function captchaOf(text: string): string {
  const width = 2 * MARGIN + text.length * 4 * SCALE;
  const height = 2 * MARGIN + 5 * SCALE;
  const rowSize = Math.ceil((width * 3) / 4) * 4;
  const file = new DataView(new ArrayBuffer(54 + rowSize * height));
  const bytes = new Uint8Array(file.buffer);
  bytes.set([0x42, 0x4d]);
  const header: [at: number, value: number][] = [
    [2, bytes.length],
    [10, 54],
    [14, 40],
    [18, width],
    [22, height],
  ];
  for (const [at, value] of header) file.setUint32(at, value, true);
  file.setUint16(26, 1, true);
  file.setUint16(28, 24, true);
  const isInk = (x: number, y: number) => {
    const column = Math.floor((x - MARGIN) / SCALE);
    const row = Math.floor((y - MARGIN) / SCALE);
    const digit = digits[Number(text[Math.floor(column / 4)])];
    return column >= 0 && column % 4 < 3 && row >= 0 && row < 5 && digit?.[row * 3 + (column % 4)] === '1';
  };
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      // Bitmap files contain the rows of an image from bottom to top.
      bytes.fill(
        isInk(x, y) ? 60 : 235,
        54 + (height - 1 - y) * rowSize + x * 3,
        54 + (height - 1 - y) * rowSize + x * 3 + 3,
      );
  return btoa(String.fromCharCode(...bytes));
}
