/*
 * Defines the store categories, with the icons that the filter shows and that `StoreLogo` draws in
 * place of a missing logo. The list is built once, when the module loads, but an icon element is
 * created only when its function is called.
 */
import type { ReactElement } from 'react';
import { CategoryDrawing } from '../../ui/categories/CategoryDrawing';
import type { CategoryGlyph } from '../../ui/categories/categoryGlyphs';
import { palette } from '../../ui/theme/palette';

interface StoreCategory {
  /**
   * Must equal a store's `categoryCode` exactly, because `StoreLogo` compares the two with `===`.
   */
  code: string;
  title: string;
  logoIcon: () => ReactElement;
  /**
   * Colour and icons of the category in the filter. The names are misleading: the selected category shows `filterLogo`,
   * all others show `selectedFilterLogo`.
   */
  borderBg: string;
  filterLogo: () => ReactElement;
  selectedFilterLogo: () => ReactElement;
}

/**
 * The first call fixes glyph, colour and size, and the function it returns does the drawing.
 */
const draw = (glyph: CategoryGlyph, colour: string, size: number) => () => (
  <CategoryDrawing glyph={glyph} colour={colour} size={size} />
);

/**
 * Derives all three icons from one glyph: size 28 for logos and 24 for the filter.
 */
const category = (code: string, title: string, glyph: CategoryGlyph, colour: string): StoreCategory => ({
  code,
  title,
  logoIcon: draw(glyph, colour, 28),
  borderBg: colour,
  filterLogo: draw(glyph, colour, 24),
  selectedFilterLogo: draw(glyph, palette.muted, 24),
});

/** Store categories, in the sequence of the filter. */
export const emiStore: readonly StoreCategory[] = [
  category('FOOD_AND_DINING', 'Food & Dining', 'food', palette.amber),
  category('SHOPPING', 'Shopping', 'shopping', palette.blue),
  category('ELECTRONICS', 'Electronics', 'electronics', palette.deepBlue),
  category('GROCERIES', 'Groceries', 'groceries', palette.green),
  category('HEALTH_AND_WELLNESS', 'Health & Wellness', 'health', palette.red),
  category('TRAVEL', 'Travel', 'travel', palette.blue),
  category('ENTERTAINMENT', 'Entertainment', 'entertainment', palette.red),
  category('JEWELLERY', 'Jewellery', 'jewellery', palette.deepBlue),
];
