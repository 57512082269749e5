import { createReels, STOP_ROW, stopOn, symbolsOf } from './reels';

const pictures = (count: number) => symbolsOf(Array.from({ length: count }, (_, place) => `p${place}`));

test.each([
  [9, '805', ['p8', 'p0', 'p5']],
  [30, '999', ['p9', 'p9', 'p9']],
  [5, '480', ['p4', 'p0', 'p0']],
  [1, '12', ['p0', 'p0', 'p0']],
  [9, 'x', ['p0', 'p0', 'p0']],
])(
  'a slot machine with %i pictures stops at the pictures for the digits "%s"',
  (count, sequence, stopped) => {
    const elements = pictures(count);
    const reels = stopOn(createReels(elements), elements, sequence);
    expect(reels.map((reel) => reel[STOP_ROW].url)).toEqual(stopped);
    // `STOP_ROW` is the index of the row at which a reel stops. One more row is visible below.
    for (const reel of reels) expect(reel).toHaveLength(STOP_ROW + 2);
  },
);
