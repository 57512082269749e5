import { createArray } from './lists';

/** Picture on a reel of the slot machine. `place` is the picture's index in the campaign's list of pictures. */
export interface SlotSymbol {
  url: string;
  place: number;
}

/** Index of the picture in the middle of a reel when the reel has stopped. One more picture is visible below it. */
export const STOP_ROW = 34;
const LENGTH = STOP_ROW + 2;

export const symbolsOf = (urls: readonly string[]): SlotSymbol[] =>
  urls.map((url, place) => ({ url, place }));

/** Returns the three reels of the slot machine, each with the campaign's pictures in random order. */
export const createReels = (elements: readonly SlotSymbol[]): SlotSymbol[][] =>
  [1, 2, 3].map(() =>
    createArray({ n: Math.max(4, Math.ceil(LENGTH / elements.length)), elements }).slice(0, LENGTH),
  );

/**
 * Puts the pictures of the result into the row at which the reels stop. Each digit of `sequence` is the index of a
 * picture in `elements`. Invalid digits count as 0.
 */
export const stopOn = (
  reels: readonly SlotSymbol[][],
  elements: readonly SlotSymbol[],
  sequence: string,
): SlotSymbol[][] =>
  reels.map((reel, index) => {
    const drawn = elements[Number(sequence[index])] ?? elements[0];
    return reel.map((symbol, row) => (row === STOP_ROW ? drawn : symbol));
  });
