/** UPI payee with the data that the payee's bank returns. */
interface Payee {
  vpa: string;
  customerName?: string;
  isMerchant: boolean;
  /** True if the bank has verified the merchant. Undefined if the payee isn't a merchant. */
  isMerchantVerified?: boolean;
}

/** Name with 60 characters, to test if long names fit on the page. */
export const LONG_PAYEE = 'Sahyadri District Agricultural Produce Marketing Cooperative';

const payees: readonly Payee[] = [
  { vpa: 'ravi@arbor', customerName: 'RAVI KUMAR', isMerchant: false },
  { vpa: 'fruits@arbor', customerName: 'FRESH FRUIT MART', isMerchant: true, isMerchantVerified: false },
  { vpa: 'raga@arbor', customerName: 'RAGA MUSIC PVT LTD', isMerchant: true, isMerchantVerified: true },
  { vpa: 'sahyadri@harbour', customerName: 'SAHYADRI HOUSING SOCIETY', isMerchant: false },
  {
    vpa: 'produce.marketing.cooperative.sahyadri@harbour',
    customerName: LONG_PAYEE.toUpperCase(),
    isMerchant: true,
    isMerchantVerified: true,
  },
  { vpa: 'nameless@arbor', isMerchant: false },
];

export const payeeAt = (vpa: string | undefined): Payee | undefined =>
  payees.find((each) => each.vpa === vpa);
