import { createArray } from './lists';

/** A picture of the reels, by its place in the campaign's list. */
export interface SlotSymbol {
  url: string;
  place: number;
}

/** The row on which a reel stops; one more shows below it. */
export const STOP = 34;
const LENGTH = STOP + 2;

export const symbolsOf = (urls: readonly string[]): SlotSymbol[] =>
  urls.map((url, place) => ({ url, place }));

/** Three strips of pictures, long enough to stop on. */
export const createReels = (elements: readonly SlotSymbol[]): SlotSymbol[][] =>
  [1, 2, 3].map(() =>
    createArray({ n: Math.max(4, Math.ceil(LENGTH / elements.length)), elements }).slice(0, LENGTH),
  );

/** The strips with what was drawn in its place. A digit that stands for no picture takes the first one. */
export const stopOn = (
  reels: readonly SlotSymbol[][],
  elements: readonly SlotSymbol[],
  sequence: string,
): SlotSymbol[][] =>
  reels.map((reel, index) => {
    const drawn = elements[Number(sequence[index])] ?? elements[0];
    return reel.map((symbol, row) => (row === STOP ? drawn : symbol));
  });
