/** Under what one can choose on UPI's pages and sheets. */
export const CHOICE_GROUND = '#f0f8ff';
