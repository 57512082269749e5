/** Background colour of options on UPI pages and sheets, such as banks and accounts. */
export const CHOICE_GROUND = '#f0f8ff';
