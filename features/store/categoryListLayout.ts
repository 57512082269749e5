/*
 * Gives the list settings for a layout type: the horizontal types build on `strip` and override
 * what differs, while `VERTICAL` is a grid of four columns that doesn't scroll by itself.
 */
import { DIMENSIONS, SCREEN_WIDTH } from '../../ui/theme/THEME';

const strip = {
  numColumns: 0,
  horizontal: true,
  scrollEnabled: true,
  width: SCREEN_WIDTH,
  paddingLeft: SCREEN_WIDTH * 0.075,
  /** Categories in one cell. */
  chunkFactor: 1,
};

/**
 * `HORIZONTAL_3` also puts two categories in a cell and differs from `HORIZONTAL_2` only in its
 * width.
 */
const layouts = {
  HORIZONTAL: strip,
  HORIZONTAL_2: { ...strip, chunkFactor: 2 },
  HORIZONTAL_3: { ...strip, chunkFactor: 2, width: DIMENSIONS.CONTAINER_WIDTH },
  VERTICAL: {
    numColumns: 4,
    horizontal: false,
    scrollEnabled: false,
    width: DIMENSIONS.CONTAINER_WIDTH,
    paddingLeft: 0,
    chunkFactor: 1,
  },
};

/** How a list of gift-card categories is laid out. */
export const categoryListLayout = (type: keyof typeof layouts) => layouts[type];
