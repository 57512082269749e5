/*
 * Checks the way of a UPI payment link through the app: which payment form `UPIPayment` derives
 * from it, which links are refused, and which link `getNewIntentUrl` finally hands to the SDK. The
 * payee and amount that the customer saw must be the ones that are sent.
 */
import { signInAs } from '../../../sandbox/testing';
import { getNewIntentUrl } from './getRequestPayload';
import { type PaymentInfo, UPIPayment } from './UPIPayment';
import { getAmountNumber } from './upiAmounts';

beforeEach(() => signInAs('asha'));

/**
 * Errors from `getPaymentInfoPayload` pass through unchanged, and the cases about refused links
 * rely on that.
 */
async function infoOf(query: string): Promise<PaymentInfo> {
  const request = new UPIPayment({ paymentType: 'INTENT', intentUrl: `upi://pay?${query}` });
  const payload = await request.getPaymentInfoPayload();
  if (payload.infoUiState !== 'CONTENT') throw new Error('nothing to show');
  return payload.paymentInfo;
}

const open = { amount: '', amountEditable: true };
// `mam` is the lower limit and `am` the upper one, so the amount is fixed if both are 500.
// Malformed amounts count as missing. `getAmountNumber` alone wouldn't do here, because it drops
// foreign characters: it reads "-5" as 5 and "1e5" as 15.
test.each([
  ['am=250', { amount: '250', amountEditable: false }],
  ['am=1234.5', { amount: '1,234.5', amountEditable: false }],
  ['am=500&mam=100', { amount: '500', amountEditable: true, min: 100, max: 500 }],
  ['am=500&mam=500', { amount: '500', amountEditable: false }],
  ['mam=100', { ...open, min: 100 }],
  ['am=10&am=20', { amount: '20', amountEditable: false }],
  ['am=0', open],
  ['am=-5', open],
  ['am=1,000', open],
  ['am=1e5', open],
  [`pn=${'x'.repeat(5000)}`, open],
])('the parameters "%s" of a UPI payment link set the amount field to %j', async (query, amount) => {
  expect(await infoOf(`pa=fruits@arbor&${query}`)).toMatchObject(amount);
});

test.each(['250.00', 250])(
  'the customer can’t change the amount %j of a UPI collect request',
  async (amount) => {
    const request = new UPIPayment({ paymentType: 'COLLECT', payeeVpa: 'ravi@arbor', amount });
    const payload = await request.getPaymentInfoPayload();
    if (payload.infoUiState !== 'CONTENT') throw new Error('nothing to show');
    const { paymentInfo } = payload;
    // Compares numbers, because the amount comes in as a text or a number and its formatting
    // doesn't matter here.
    expect([getAmountNumber(paymentInfo.amount), paymentInfo.amountEditable]).toEqual([250, false]);
  },
);

test.each([
  ['pa=nobody@arbor&am=10', 'INVALID_VPA'],
  ['am=10', 'INVALID_VPA'],
  ['pa=ravi@arbor&am=500&mam=600', 'The minimum amount is higher than the maximum amount'],
])('a UPI payment link with the parameters "%s" is refused with the error "%s"', async (query, message) => {
  await expect(infoOf(query)).rejects.toThrow(message);
});

// A signature switches on `verifySign`, and a mode given in the link is kept.
test.each([
  [
    'pa=fruits@arbor',
    { mode: '04', verifySign: false, showVerifiedTag: false, showWarning: true, payType: 'INTENT_PAY' },
  ],
  ['pa=raga@arbor&sign=abc', { mode: '05', verifySign: true, showVerifiedTag: true, allowCreditCard: true }],
  ['pa=raga@arbor&mode=02', { mode: '02' }],
  ['pa=ravi@arbor', { mode: null, showWarning: false, payType: 'P2P_PAY', allowCreditCard: false }],
])(
  'a UPI payment link with the parameters "%s" opens the payment form with the settings %j',
  async (query, info) => {
    expect(await infoOf(query)).toMatchObject(info);
  },
);

test('a payment link can’t show a fake bank account name for the payee on the UPI payment page', async () => {
  // `customerName` and `customerVpa` are not the link's to set. Only `pn` may appear, as the
  // payee's name and never as the banking name.
  const link = 'pa=nameless@arbor&pn=Fresh Fruit Mart&customerName=STATE BANK&customerVpa=thief@arbor';
  expect(await infoOf(link)).toMatchObject({
    payingTo: 'Fresh Fruit Mart',
    logoName: 'FFM',
    upiId: 'nameless@arbor',
    bankingName: '',
    bankingNamePrefix: 'Failed to load banking name',
  });
});

// "%26" and "%3D" decode to "&" and "=". If decoded values were put back into the link without
// encoding, the first row would gain a second `am` and `pa`. In the fourth row, a bare "+" in the
// signature would be read as a space.
test.each([
  // The payee's name contains a hidden amount and payee.
  'pa=fruits@arbor&pn=Fruits%26am%3D9000%26pa%3Dthief@arbor&am=250',
  'pa=fruits@arbor&%26am%3D9000%26pa=thief@arbor&am=250',
  'pa=fruits@arbor&am=250&tn=100%25 fresh %23 1&am=250',
  'am=250&pa=fruits@arbor&sign=a%2Bb%3D%3D&tn=',
  'pa=fruits@arbor&am=250#&am=9000',
])(
  'for the UPI payment link "%s", the payment SDK receives the amount and payee that the customer saw',
  async (query) => {
    const intentUrl = `upi://pay?${query}`;
    const sent = getNewIntentUrl(intentUrl, await infoOf(query));
    const { searchParams } = new URL(sent);
    // `getAll` also reveals duplicates, which `get` would hide by returning just the first value.
    expect(searchParams.getAll('am')).toEqual(['250.00']);
    expect(searchParams.getAll('pa')).toEqual(['fruits@arbor']);
    const came = new URL(intentUrl).searchParams;
    for (const name of ['pn', 'tn', 'sign'])
      if (came.get(name)) expect(searchParams.get(name)).toBe(came.get(name));
  },
);

test('if a UPI payment link contains no name, the app adds the name from the payee’s bank', async () => {
  const sent = getNewIntentUrl('upi://pay?pa=ravi@arbor', {
    ...(await infoOf('pa=ravi@arbor')),
    amount: '1,234.5',
  });
  // Compares the whole text, so the order of the parameters and the unencoded "@" and space count
  // too.
  expect(sent).toBe('upi://pay?pa=ravi@arbor&pn=RAVI KUMAR&am=1234.50&tn=UPI');
});
