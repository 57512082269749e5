/*
 * Tests the simulated backend by passing requests straight to `company.request`. `ask` sends one
 * request, and two helpers build on it: `phoneOf` gives a phone that still has to log in,
 * `sessionOf` the header of a session that is already open. Some tests also take the `Person`
 * object behind the session and change it with `book`, `bankDay` or `payInShop`, then check that
 * the responses and the object agree. Many expected amounts come from the records of the test
 * customers, so a change to those records can require a change here.
 */
import { endpoints } from '../core/requests/endpoints';
import { categoryLook } from '../ui/categories/categoryLook';
import { NO_ANSWER } from './answering';
import { kitCodeOf } from './answers/activation';
import { payInShop } from './answers/shopOffers';
import { bankDay } from './bankDay';
import { company } from './company';
import { createPeople } from './people';
import { fiveXOf } from './records/fiveX';
import { billPayment, book } from './records/ledger';
import { allShops } from './records/shops';
import { allPeople, personNamed } from './state';

const app = '/quorvel/bff/app/v1';
const open = '/quorvel/bff/open/v1';

/**
 * Resolves with the response whatever its status, so tests check refusals in the same way as
 * successes.
 */
function ask(method: string, path: string, body?: unknown, headers: Record<string, string> = {}) {
  return company.request(path, {
    method,
    headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  });
}

/**
 * Returns the data of a phone on which the customer has already signed up, and functions that send the phone's login
 * requests.
 */
async function phoneOf(name: string) {
  // The response has two parts, `plain` and `secure`. The login token is in the secure part.
  const stored = await (await ask('POST', `/sandbox/people/${name}/phone`)).json();
  const customerNo = stored.plain.custNo;
  return {
    token: stored.secure.TOKEN_OBJECT.authToken as string,
    // 2580 is the app PIN with which the test customers log in here. Tests pass another `secret`
    // to try a wrong one.
    logIn: (authToken: string, secret = '2580') =>
      ask('POST', `${open}/logIn`, { identity: { identifierType: 'PIN', authToken, customerNo }, secret }),
    // The second step of a login: it presents the token used for `logIn` together with the one
    // that `logIn` returned.
    authorize: (oldAuthToken: string, newAuthToken: string) =>
      ask('PUT', `${open}/authorize`, { oldAuthToken, newAuthToken }),
  };
}

/**
 * Skips the PIN and both login steps. The result can be passed to `ask` as its headers.
 */
async function sessionOf(name: string): Promise<Record<string, string>> {
  const { session } = await (await ask('POST', `/sandbox/people/${name}/session`)).json();
  return { 'authorization-info': session };
}

describe('login to the simulated backend', () => {
  test('the simulated backend opens a session only if the phone sends both its previous and its new login token', async () => {
    const { token, logIn, authorize } = await phoneOf('asha');
    expect((await logIn(token, '0000')).status).toBe(401);
    expect((await logIn('')).status).toBe(401);
    // A correct PIN returns a new token, but no session yet. `authorize` opens that.
    const { authToken } = await (await logIn(token)).json();

    // One correct token isn't enough: first the new one is wrong, then the old one.
    expect((await authorize(token, 'another')).status).toBe(401);
    expect((await authorize(authToken, authToken)).status).toBe(401);
    const opened = await authorize(token, authToken);
    expect(opened.status).toBe(201);
    expect(await opened.json()).toMatchObject({ customerNo: 'c-100', eligible: true, skipToUpi: 'DECLINED' });

    const session = opened.headers.get('authorization-info') ?? '';
    expect(
      (await ask('GET', `${app}/customerProducts`, undefined, { 'authorization-info': session })).status,
    ).toBe(200);
    // Opening the session uses up the old token, for `authorize` and for `logIn`. From now on the
    // phone logs in with the new one.
    expect((await authorize(token, authToken)).status).toBe(401);
    expect((await logIn(token)).status).toBe(401);
    expect((await logIn(authToken)).status).toBe(200);
  });

  test('a phone can log in again with its old token if the response with the new token was lost', async () => {
    const { token, logIn, authorize } = await phoneOf('asha');
    // This token is never authorized, but it still works for the next logins.
    const second = (await (await logIn(token)).json()).authToken;
    const third = (await (await logIn(second)).json()).authToken;
    // Logs in again with `second`, as a phone would that never received `third`. This makes
    // `fourth` the valid successor, so `third` is refused below.
    const fourth = (await (await logIn(second)).json()).authToken;
    expect((await authorize(second, third)).status).toBe(401);
    expect((await authorize(second, fourth)).status).toBe(201);
  });

  // Each row has a customer, the expected status and the expected body. With `undefined`, the body
  // isn't checked.
  test.each([
    ['nisha', 428, { authenticationFailure: 'PASSWORD_EXPIRED' }],
    ['lakshmi', 428, { authenticationFailure: 'SIM_BINDING_REQUIRED' }],
    ['farhan', 423, undefined],
  ])('the login of the test customer %s is refused with status %i', async (name, status, body) => {
    const { token, logIn } = await phoneOf(name);
    const answer = await logIn(token);
    expect(answer.status).toBe(status);
    if (body) expect(await answer.json()).toEqual(body);
  });

  test('after the customer has set up the app on a new phone, their old phone can no longer log in', async () => {
    const { token, logIn } = await phoneOf('vikram');
    // Asha's session serves as a comparison: it must survive what happens to Vikram's.
    const other = await sessionOf('asha');
    // Opened before the PIN is set on the new phone, so it must end at that moment.
    const lost = await sessionOf('vikram');
    const { pan: identity, mobile } = personNamed('vikram');
    // PAN and mobile number together identify the customer. The token returned here is what allows
    // a new app PIN to be set.
    const { authToken } = await (await ask('PUT', endpoints.validate_identity, { identity, mobile })).json();
    const appPin = { pin: '1357', authToken, mobile };
    const set = await ask('POST', endpoints.set_app_pin, { appPin });
    const own = { 'authorization-info': set.headers.get('authorization-info') ?? '' };
    const isAlive = async (session: Record<string, string>) =>
      (await ask('GET', endpoints.customerProducts, undefined, session)).status;
    expect([await isAlive(own), await isAlive(lost), await isAlive(other)]).toEqual([200, 401, 200]);
    // The old phone gets 428 rather than the 401 of a wrong PIN or token.
    expect((await logIn(token)).status).toBe(428);
  });

  test('after five wrong app PINs, the phone can’t log in any more, even with the correct app PIN', async () => {
    const { token, logIn } = await phoneOf('asha');
    // The fifth wrong PIN still gets 401. The lock shows only at the sixth attempt, which gets 423
    // although its PIN is correct.
    for (let attempt = 0; attempt < 5; attempt++) expect((await logIn(token, '1111')).status).toBe(401);
    expect((await logIn(token)).status).toBe(423);
  });
});

test('a new customer signs up with a mobile number, an email ID and an app PIN', async () => {
  // This number must not belong to a test customer, otherwise `existing` would be true.
  const mobile = '9123456780';
  const binding = await (await ask('POST', `${open}/simBindingDetails`, { mobileNo: mobile })).json();
  expect(binding).toMatchObject({ existing: false, eligible: false, scoreUser: false, family: false });
  // Stands in for the SMS that the phone sends to prove its number.
  await ask('POST', '/sandbox/sms', { message: binding.message });
  const poll = async () =>
    (
      await ask('POST', `${open}/simBindingValidationStatus`, { mobile, requestId: binding.requestId })
    ).json();
  // The first poll after the SMS still says PENDING, so the app's waiting state can be seen. The
  // second one succeeds.
  expect((await poll()).status).toBe('PENDING');
  expect((await poll()).status).toBe('SUCCESS');

  const customerDetails = { email: 'new@example.com', mobile };
  const { authToken } = await (await ask('POST', `${app}/add_verified_email`, { customerDetails })).json();
  const appPin = { pin: '1357', authToken, mobile };
  // A wrong token is refused without using up the correct one, which still works in the next
  // request.
  expect(
    (await ask('POST', `${app}/set_app_pin`, { appPin: { ...appPin, authToken: 'stolen' } })).status,
  ).toBe(401);
  const set = await ask('POST', `${app}/set_app_pin`, { appPin });
  expect(set.status).toBe(201);
  // Setting the PIN also opens a session, so a new customer doesn't have to log in afterwards.
  const headers = { 'authorization-info': set.headers.get('authorization-info') ?? '' };
  expect((await ask('GET', `${app}/keepSessionAlive`, undefined, headers)).status).toBe(200);
});

test.each(['mobile', 'email', 'pan', 'customerNo', 'cardHolderToken'] as const)(
  'no two test customers have the same %s',
  (field) => {
    // The sandbox creates a new applicant for each unknown mobile number.
    for (const mobile of ['9000000000', '8000000000']) personNamed(mobile);
    // Must come after the calls of `personNamed` above, so that the list includes the two
    // applicants they create.
    const people = allPeople();
    // Compares people by identity, so nobody matches themselves. Both people of a pair end up in
    // the list.
    const shared = people.filter((one) =>
      people.some((other) => other !== one && other[field] === one[field]),
    );
    // Comparing names instead of a count makes a failure show who shares the value.
    expect(shared.map(({ name }) => name)).toEqual([]);
  },
);

test('every purchase in the sandbox has a category that the app knows', () => {
  const bought = [...createPeople().values()].flatMap(({ transactions }) => transactions);
  // A purchase without a category is fine. A category counts as unknown if its look has the glyph
  // 'other'.
  const known = (category: string | undefined) => !category || categoryLook(category).glyph !== 'other';
  expect(bought.filter(({ category }) => !known(category)).map(({ category }) => category)).toEqual([]);
});

test('the simulated backend has an image for everything that it sells, offers and advertises', async () => {
  const headers = await sessionOf('asha');
  const lists = [
    `${endpoints.getProductList}?service=PHYSICAL_GOODS&size=100`,
    `${endpoints.getProductList}?service=SUBSCRIPTION&size=100`,
    `${endpoints.storeAllVouchers}?size=100`,
    `${endpoints.storeVouchersByCategory}?service=FACILITIES`,
    endpoints.offers,
    `${endpoints.offers}?channelList=QUORVEL_EMI_BANK`,
    `${endpoints.getNearbyBrands}?lat=18.5204&lon=73.8567`,
    endpoints.getTickingDealsOffers,
    endpoints.festCampaign,
    `${endpoints.festCampaign}?type=CHEST`,
    `${endpoints.getVisibleCampaign}/visible`,
    endpoints.getVorEdovDashboardDetails,
  ];
  // Collects all missing images before the check, so one failure lists them all.
  const missing: string[] = [];
  for (const path of lists) {
    // Reads the response as text, so that image paths are found at any depth and in any field.
    const list = await (await ask('GET', path, undefined, headers)).text();
    const images = new Set(list.match(/\/sandbox\/pictures\/[^"]+/g));
    // Without this check, a list that names no images at all would pass.
    expect(images.size).toBeGreaterThan(0);
    for (const image of images) if ((await ask('GET', image)).status !== 200) missing.push(image);
  }
  expect(missing).toEqual([]);
  // Shows that an unknown picture really gets 404. If every path were answered with 200, the loop
  // above would prove nothing.
  expect((await ask('GET', '/sandbox/pictures/banners/gone.svg')).status).toBe(404);
});

test('the simulated backend keeps all changes until the sandbox is reset', async () => {
  const headers = await sessionOf('asha');
  const statusOf = async (session: Record<string, string>) =>
    (await (await ask('GET', `${app}/cardStatus`, undefined, session)).json()).cardDetailsList[0];
  expect(await statusOf(headers)).toMatchObject({ cardStatus: 'ACTIVE', cardNumber: '************4321' });

  // The lock is checked through a second request, because the point is that the change stays after
  // its own response.
  const lock = { cardParams: { cardActions: 'LOCK' } };
  expect((await ask('PUT', `${app}/update_card_details/ct-v`, lock, headers)).status).toBe(202);
  expect(await statusOf(headers)).toMatchObject({ cardStatus: 'SUSPENDED' });

  await ask('POST', '/sandbox/reset');
  // The reset also ends open sessions, so the last check needs a new one.
  expect((await ask('GET', `${app}/cardStatus`, undefined, headers)).status).toBe(401);
  expect(await statusOf(await sessionOf('asha'))).toMatchObject({ cardStatus: 'ACTIVE' });
});

test('with the simulated backend, an applicant can go through a whole card application until the card is active', async () => {
  const headers = await sessionOf('kavya');
  const send = async (method: string, path: string, body?: unknown) => {
    const answer = await ask(method, `${app}/${path}`, body, headers);
    return { status: answer.status, body: await answer.json() };
  };
  const accountStatus = async () => (await send('GET', 'cardStatus')).body.status;

  // Asking can itself move the application forward: below, two requests in a row get 306 and then
  // 201.
  const decision = () => send('GET', 'underwritingStatus');
  expect(await decision()).toMatchObject({ status: 417 });
  await send('POST', 'apply_quorvel', {
    customerDetails: { firstName: 'Kavya', lastName: 'Iyer', pan: 'ABCPI3456G' },
    ckycSearchDownloadConsent: true,
  });
  // 206 means that data is still missing, here the credit report, which the next two requests
  // supply.
  expect(await decision()).toMatchObject({ status: 206, body: { missingData: ['CCM'] } });
  // The credit bureau repeats its question until the OTP is correct.
  expect((await send('POST', 'creditReport', { reportType: 'CIBIL' })).body.questionKey).toBe('q1');
  await send('POST', 'cibilOtpSubmit', { otp: '123456', isResend: false });
  expect(await decision()).toMatchObject({ status: 306 });
  const choice = await decision();
  expect(choice).toMatchObject({ status: 201, body: { offers: [{}, { bankCode: 'FED' }, {}] } });
  // Confirms the middle of the three offers, the one from the bank with the code FED, which the
  // next decision must return.
  await send('POST', 'offerConfirm', { decisions: [choice.body.offers[1]], customerNumber: ['c-102'] });
  const offer = { bankCode: 'FED', limit: 150000, addressChangeAllowed: true };
  expect(await decision()).toMatchObject({ status: 200, body: offer });
  expect(await accountStatus()).toBe('OFFER');
  // The app only lets customers log in on another phone if both flags are true.
  const binding = await ask('POST', `${open}/simBindingDetails`, { mobileNo: '9876500003' });
  expect(await binding.json()).toMatchObject({ eligible: true, scoreUser: true });

  const addressDetails = { line1: 'Flat 5B', line2: 'Lake View', line3: 'Near Metro', pinCode: '560038' };
  await send('POST', 'changeAddress', { addressDetails });
  // Applicants can only change their address once.
  expect((await decision()).body).toMatchObject({ addressChangeAllowed: false });
  // Changing the address moves the account from OFFER to NO_CARD_HOLDER.
  expect(await accountStatus()).toBe('NO_CARD_HOLDER');

  // Sent three times. The first two responses name the identity check that comes next, Aadhaar and
  // then the video call, and the third creates the card holder.
  const holder = () => send('POST', 'createCardHolderExisting');
  expect(await holder()).toMatchObject({ status: 412, body: { kycMode: 'AADHAAR_EKYC_WEB' } });
  await send('POST', 'aadharWebStatus', { transactionId: 'tx-1.200' });
  expect(await holder()).toMatchObject({ status: 412, body: { kycMode: 'VIDEO_KYC' } });
  // Ends the video call with an approval. The customer is given by mobile number, not by session.
  await ask('GET', '/sandbox/kyc/call?customer=9876500003&end=approved');
  expect(await holder()).toMatchObject({ status: 201 });
  await send('POST', 'accept_credit_offer/ch-3/offer/accept');
  const { body: ready } = await send('GET', 'cardStatus');
  // The card exists now but is inactive. The account becomes CARD_HOLDER only once the card is
  // activated.
  expect(ready).toMatchObject({ status: 'CARD_READY', cardDetailsList: [{ cardStatus: 'INACTIVE' }] });
  const activation = { cardParams: { cardActions: 'ACTIVATE' } };
  await send('PUT', `update_card_details/${ready.cardDetailsList[0].cardToken}`, activation);
  expect((await send('GET', 'cardStatus')).body).toMatchObject({
    status: 'CARD_HOLDER',
    cardDetailsList: [{ cardStatus: 'ACTIVE', virtual: true }],
  });
});

test('a UPI payment with the RuPay credit card reduces the card’s available credit', async () => {
  const headers = await sessionOf('ketaki');
  const accountReferenceId = 'ref-ketaki@qv-card';
  // Plays both sides of a payment page: the app's request prepares a payload, which goes back to
  // the simulated provider with the button that the customer pressed.
  const pressOnPage = async (address: string, body: object, choice: string) => {
    const { RESPONSE: prepared } = await (await ask('POST', `${app}/${address}`, body, headers)).json();
    const payload = { ...prepared.payload, choices: [choice] };
    return (await ask('POST', '/sandbox/provider/process', { ...prepared, payload })).json();
  };
  const upiIntentUrl = 'upi://pay?pa=raga@arbor&pn=Raga%20Music&am=400';
  await pressOnPage('upiSendMoney', { upiIntentUrl, accountReferenceId }, 'Pay');
  const { payload } = await pressOnPage('upiCheckBalance', { accountReferenceId }, 'Enter the PIN');
  // The balance of a credit card is the amount owed. It equals `totalBalance` below, and with the
  // available 137099.50 it adds up to 150000.
  expect(payload).toEqual({ balance: '12900.50' });
  const balances = await (await ask('GET', `${app}/balanceDetails`, undefined, headers)).json();
  expect(balances).toMatchObject({
    totalBalance: 12900.5,
    availableBalance: 137099.5,
    rewardPointsBalance: 4208,
  });
  const { transactions } = await (await ask('GET', `${app}/miniStatement`, undefined, headers)).json();
  // The statement starts with the newest transaction.
  expect(transactions[0]).toMatchObject({ merchant: 'Raga Music', amount: 400, network: 'RUPAY' });
});

test('goods earn points worth 10% of their price, which a refund takes back and the 5X bonus doesn’t multiply', async () => {
  const headers = await sessionOf('vikram');
  const vikram = personNamed('vikram');
  const shoes = { service: 'PHYSICAL_GOODS', itemNo: '202', amount: 6499 };
  // Calculates the points anew at each call, and returns 0 if the category is absent.
  const shoppingPoints = () =>
    fiveXOf(vikram, new Date()).categoryPointDetails.find(({ category }) => category === 'Shopping')
      ?.actualPoints ?? 0;
  // Copies the numbers, because the requests below change `vikram` itself.
  const before = [vikram.rewardPoints, shoppingPoints()];
  const promised = await (await ask('POST', endpoints.calculateStoreRewards, shoes, headers)).json();
  // A point is worth a quarter of a rupee: 10% of 6499 is 649.90, which makes 2599.6 points,
  // rounded down to 2599.
  expect(promised).toEqual({ rewardType: 'POINTS', rewardValueInAmount: 2599 });
  const { orderNo } = await (await ask('POST', endpoints.createOrder, shoes, headers)).json();
  await ask('GET', `/sandbox/gateway/${orderNo}?end=refund`);
  // The refund has been requested but hasn't arrived, so the customer still has the points. The
  // category grows by 129 rather than 2599, because the points for goods stay out of the 5X total.
  expect([vikram.rewardPoints, shoppingPoints()]).toEqual([before[0] + 2599, before[1] + 129]);
  // The refund arrives on this working day and takes back both amounts.
  bankDay(vikram);
  expect([vikram.rewardPoints, shoppingPoints()]).toEqual(before);
});

test('a plastic card can pay in stores only after its activation', async () => {
  const headers = await sessionOf('imran');
  const imran = personNamed('imran');
  const [card] = imran.cards;
  const [{ shop }] = allShops();
  // Reading the controls creates them, so the activation below is tested on a card whose controls
  // already exist.
  await ask('GET', `${endpoints.cardAuthControlsList}/${card.cardToken}`, undefined, headers);
  // `payInShop` returns the reason for a refusal, or undefined if the payment succeeds.
  expect(payInShop(imran, shop.id, 1200)).toContain('plastic');
  const { cardHolderToken } = imran;
  const activation = { activationMode: 'QR', activationData: kitCodeOf(card) };
  const body = { cardToken: card.cardToken, cardHolderToken, ...activation };
  expect((await ask('PUT', endpoints.activate_card, body, headers)).status).toBe(202);
  expect(payInShop(imran, shop.id, 1200)).toBeUndefined();
});

test('to convert a purchase to EMIs, the customer must first pay the rest of the bill’s minimum amount due', async () => {
  const headers = await sessionOf('ritu');
  const ritu = personNamed('ritu');
  // Looks up the last purchase in the list at each call, so it must still be the last one after
  // the payment is booked.
  const asked = async () => {
    const path = `${endpoints.getTransactionDetails}/${ritu.transactions.at(-1)?.transactionId}`;
    return (await (await ask('GET', path, undefined, headers)).json()).transaction.transactionDetails.item;
  };
  expect(await asked()).toMatchObject({ downPaymentAmt: 1420 });
  book(ritu, billPayment(1000));
  // The payment of 1000 counts towards the minimum amount due: 1420 - 1000 = 420.
  expect(await asked()).toMatchObject({ downPaymentAmt: 420 });
});

test('if less of a bill is left than the customer wants to convert to EMIs, the simulated bank converts what is left', async () => {
  const headers = await sessionOf('sohail');
  const sohail = personNamed('sohail');
  // The payment must come before the intent is read, because it reduces the bill to less than the
  // requested amount.
  book(sohail, billPayment(3600));
  const intent = await (await ask('GET', endpoints.getIntent, undefined, headers)).json();
  expect(intent).toMatchObject({ status: 8, requestData: { amount: 19000 } });
  // The conversion is carried out on the next working day, for the same 19000 that the intent
  // showed.
  bankDay(sohail);
  expect(sohail.emis[0]).toMatchObject({ totalPrincipalAmt: 19000 });
});

test('the request `POST /sandbox/expire` ends the login sessions of all customers in the simulated backend', async () => {
  const headers = await sessionOf('asha');
  await ask('POST', '/sandbox/expire');
  expect((await ask('GET', `${app}/keepSessionAlive`, undefined, headers)).status).toBe(401);
});

test('a request to a backend endpoint that the sandbox doesn’t simulate returns 501, and its body isn’t logged', async () => {
  // Keeps the warning out of the test output and records it for the checks below.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The path exists, but only for another method: the tests below send POST to it and get 200.
  const answer = await ask('DELETE', `${app}/getUpdateType`, { pin: '2580' });
  expect(answer.status).toBe(501);
  expect(warn.mock.calls.flat().join()).toContain('getUpdateType');
  expect(warn.mock.calls.flat().join()).not.toContain('2580');
  warn.mockRestore();
});

describe('mocked responses of the sandbox', () => {
  const update = () => ask('POST', `${app}/getUpdateType`, {});
  // Plans responses for one endpoint. Fields left out of `answer` keep their defaults, such as
  // being used once.
  const plan = (answer: object) => ask('POST', '/sandbox/answers', { key: 'getUpdateType', ...answer });

  test('after a test’s mocked responses are used up, the sandbox returns its normal response again', async () => {
    await plan({ status: 503, body: { message: 'soon' }, headers: { 'retry-after': '5' }, times: 2 });
    // Planned responses are used in order: two with 503, then this one. Status 0 stands for a
    // request that gets no answer, which the sandbox marks with the header `NO_ANSWER`. The fourth
    // request gets the normal response.
    await plan({ status: 0 });
    const first = await update();
    expect([first.status, first.headers.get('retry-after'), await first.json()]).toEqual([
      503,
      '5',
      { message: 'soon' },
    ]);
    expect((await update()).status).toBe(503);
    expect((await update()).headers.has(NO_ANSWER)).toBe(true);
    expect((await update()).status).toBe(200);
  });

  test('if a test sets only a delay for a mocked response, the sandbox returns the normal response after this delay', async () => {
    await plan({ delayMs: 30 });
    const start = Date.now();
    expect((await update()).status).toBe(200);
    // Allows 5 ms less than the delay, because timers and `Date.now()` round to milliseconds.
    expect(Date.now() - start).toBeGreaterThanOrEqual(25);
  });
});

test('the sandbox logs a request even if its URL has a slash directly before the question mark', async () => {
  const headers = await sessionOf('asha');
  await ask('GET', `${app}/getPersonalizedFeatures/?device=ANDROID`, undefined, headers);
  await ask('GET', `${app}/getPersonalizedFeatures?device=IOS`, undefined, headers);
  const entries = await (await ask('GET', '/sandbox/requests?key=getPersonalizedFeatures')).json();
  // Both requests are found under the same key, in the order in which they were sent.
  expect(entries.map((entry: { query: object }) => entry.query)).toEqual([
    { device: 'ANDROID' },
    { device: 'IOS' },
  ]);
  await ask('DELETE', '/sandbox/requests');
  // The list stays empty although two requests to `/sandbox/requests` were just made, so the
  // journal leaves these out.
  expect(await (await ask('GET', '/sandbox/requests')).json()).toEqual([]);
});
