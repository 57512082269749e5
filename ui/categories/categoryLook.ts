import { palette } from '../theme/palette';
import type { CategoryGlyph } from './categoryGlyphs';

interface CategoryLook {
  glyph: CategoryGlyph;
  colour: string;
  tint: string;
}

const look = (glyph: CategoryGlyph, colour: string, tint: string): CategoryLook => ({ glyph, colour, tint });
const blue = (glyph: CategoryGlyph) => look(glyph, palette.blue, palette.blueTint);
const green = (glyph: CategoryGlyph) => look(glyph, palette.green, palette.greenTint);
const amber = (glyph: CategoryGlyph) => look(glyph, palette.amber, palette.amberTint);
const red = (glyph: CategoryGlyph) => look(glyph, palette.red, palette.redTint);

const other = look('other', palette.body, palette.line);

/**
 * Icons and colours by category name. The names are in lower case, without spaces and punctuation. A category can have
 * several names: transactions use "Food & Dining", budget plans and older data use "food".
 */
const looks: Record<string, CategoryLook> = {
  fooddining: amber('food'),
  food: amber('food'),
  shopping: blue('shopping'),
  eretail: blue('online'),
  travel: blue('travel'),
  entertainment: red('entertainment'),
  groceries: green('groceries'),
  billsandutilities: amber('bills'),
  bill: amber('bills'),
  media: red('media'),
  healthwellness: red('health'),
  med: red('health'),
  fuel: amber('fuel'),
  taxirickmetro: amber('taxi'),
  taxi: amber('taxi'),
  electronics: blue('electronics'),
  transfers: blue('transfers'),
  wallet: blue('wallet'),
  atm: green('atm'),
  feescharges: red('fees'),
  feecharges: red('fees'),
  education: blue('education'),
  insurance: green('insurance'),
  rent: amber('rent'),
  jewellerywatches: blue('jewellery'),
  jewellery: blue('jewellery'),
  emi: blue('emi'),
  refund: green('refund'),
  refunds: green('refund'),
  creditreversal: green('refund'),
  repayment: green('repayment'),
  repayments: green('repayment'),
  redemption: amber('gift'),
  redumption: amber('gift'),
};

/** Returns the icon and the colours of a spend category. Unknown categories look like "Other". */
export function categoryLook(category: unknown): CategoryLook {
  const letters = String(category ?? '')
    .toLowerCase()
    .replace(/[^a-z]/g, '');
  return Object.hasOwn(looks, letters) ? looks[letters] : other;
}
