/** Names of the spend categories that can have a limit, by the codes that the backend uses. */
export const categoryCodeEnum: Readonly<Record<string, string>> = {
  BNU01: 'Bills and Utilities',
  ENT01: 'Entertainment',
  FND01: 'Food & Dining',
  GRO01: 'Groceries',
  TVL01: 'Travel',
  HNW01: 'Health & Wellness',
  SHO01: 'Shopping',
  ELE01: 'Electronics',
  MED01: 'Media',
  FUE01: 'Fuel',
  RNT01: 'Rent',
  EDU01: 'Education',
  INS01: 'Insurance',
  JNW01: 'Jewellery & Watches',
};
