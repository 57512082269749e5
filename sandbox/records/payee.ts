/** Whom one can pay by UPI, as their bank knows them. */
interface Payee {
  vpa: string;
  customerName?: string;
  isMerchant: boolean;
  /** Of merchants. */
  isMerchantVerified?: boolean;
}

/** Sixty letters, with all its blanks. */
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

/** Anybody else's address pays nobody. */
export const payeeAt = (vpa: string | undefined): Payee | undefined =>
  payees.find((each) => each.vpa === vpa);
