/*
 * Lets tests and developers steer the simulated backend over HTTP and stands in for the outside
 * parties that the app meets, such as shops, a UPI app and an account aggregator. Most routes are
 * thin: they read parameters, look up a customer by name where needed, and call a module that
 * holds the state. The simulated pages work in two steps, first showing links and then acting on
 * the query that a link adds. Paths here are relative to the prefix under which company.ts mounts
 * the router.
 */
import { Hono } from 'hono';
import { shortMoney } from '../ui/money/getMoney';
import { askForApproval } from './answers/approvals';
import { buyAtDeal } from './answers/deals';
import { disputeDesk } from './answers/disputes';
import { outcomes, payRupee } from './answers/reversePenny';
import { payInShop } from './answers/shopOffers';
import { receiveSms } from './answers/simBinding';
import { findOrder, settleOrder } from './answers/storeOrders';
import { bankDay } from './bankDay';
import { codesToType } from './codes';
import { documentStore } from './documentStore';
import { clearJournal, forgetPlans, journal, type PlannedAnswer, planAnswer } from './journal';
import { kycPages } from './kycPages';
import { liveness } from './liveness';
import { passMonth } from './month';
import { paymentPages } from './paymentPages';
import { ownerOf, setUpPhone, signInAtOnce } from './phones';
import { partnerMark, pictureNamed, thumbnailOf } from './pictures';
import { slotPicture } from './prizePictures';
import { provider } from './provider';
import { allShops } from './records/shops';
import { remoteConfig } from './remoteConfig';
import { endSessions, resetSignIns } from './sessions';
import { allPeople, personNamed, resetPeople } from './state';
import { statementPage } from './statementPage';
import { flagOf, placeOf } from './travelPictures';
import { page, plainPage } from './webPage';

/** Resets the simulated backend: test customers, sessions, the request log and planned responses. */
export function reset(): void {
  // The request log and the planned responses are cleared along with the people and sign-ins, so
  // that one test's leftovers don't affect the next.
  resetPeople();
  resetSignIns();
  clearJournal();
  forgetPlans();
}

/** Endpoints under `/sandbox`, with which tests and developers control the simulated backend. */
export const consoleRoutes = new Hono();
// Errors thrown in these routes, such as a SyntaxError from a malformed JSON body, become a 400
// with the message as plain text. They don't reach the 500 handler of the main app.
consoleRoutes.onError((error, c) => c.text(error.message, 400));

consoleRoutes.get('/requests', (c) => c.json(journal(c.req.query('key'))));
consoleRoutes.delete('/requests', (c) => {
  clearJournal();
  return c.body(null, 204);
});
consoleRoutes.post('/answers', async (c) => {
  const answer = await c.req.json<PlannedAnswer>();
  // The type argument of json() exists only at compile time, so the key is checked here. The other
  // fields are passed on unchecked.
  if (typeof answer.key !== 'string') return c.json({ message: 'An answer needs the key it is for' }, 400);
  planAnswer(answer);
  return c.body(null, 204);
});
consoleRoutes.post('/reset', (c) => {
  reset();
  return c.body(null, 204);
});
consoleRoutes.post('/expire', (c) => {
  endSessions();
  return c.body(null, 204);
});

consoleRoutes.post('/purchases', async (c) => c.json(askForApproval(await c.req.json())));
// Replies with the owner of the phone that sent the message, or with JSON null if receiveSms names
// no sender.
consoleRoutes.post('/sms', async (c) => {
  const sender = receiveSms(await c.req.json());
  return c.json(sender ? ownerOf(sender) : null);
});

// The fields are picked by hand, so a new field of a person stays out of this list until it is
// added in both places.
consoleRoutes.get('/people', (c) =>
  c.json(
    allPeople().map(({ name, about, heading, firstName, lastName, mobile, pin, pan }) => ({
      name,
      about,
      heading,
      firstName,
      lastName,
      mobile,
      pin,
      pan,
    })),
  ),
);
consoleRoutes.get('/codes', (c) => c.json(codesToType));
consoleRoutes.post('/people/:name/phone', (c) => c.json(setUpPhone(personNamed(c.req.param('name')))));
consoleRoutes.post('/people/:name/month', (c) => c.json(passMonth(personNamed(c.req.param('name')))));
consoleRoutes.post('/people/:name/bank-day', (c) => {
  bankDay(personNamed(c.req.param('name')));
  return c.json({});
});
consoleRoutes.post('/people/:name/session', (c) => c.json(signInAtOnce(personNamed(c.req.param('name')))));

consoleRoutes.route('/provider', provider);
// Routers mounted at the root share their paths with the routes of this file. Hono tries handlers
// in the order of registration, so a path defined in kycPages wins over the same path further
// down.
consoleRoutes.route('/', kycPages);
consoleRoutes.route('/', paymentPages);
consoleRoutes.route('/documents', documentStore);
consoleRoutes.route('/disputes', disputeDesk);
consoleRoutes.route('/liveness', liveness);
consoleRoutes.get('/remote-config', (c) => c.json(remoteConfig(c.req.header('host'))));
const svg = (picture: string | undefined) =>
  picture
    ? new Response(picture, { headers: { 'Content-Type': 'image/svg+xml' } })
    : new Response(null, { status: 404 });
consoleRoutes.get('/pictures/:folder/:name', (c) =>
  svg(pictureNamed(`${c.req.param('folder')}/${c.req.param('name')}`)),
);
// Without a picture the body stays undefined and the status is 404. No Content-Type is set for the
// bytes.
consoleRoutes.get('/slots/:file', (c) => {
  const picture = slotPicture(c.req.param('file'));
  return new Response(picture && new Uint8Array(picture), { status: picture ? 200 : 404 });
});
// The extension is cut off before the lookup: in.svg asks flagOf for in.
consoleRoutes.get('/assets/icons/Flags/4x3/:file', (c) =>
  svg(flagOf(c.req.param('file').replace('.svg', ''))),
);
consoleRoutes.get('/assets/icons/partners/oneassist.svg', () => svg(partnerMark('OneAssist')));
// parseInt stops at the first character that isn't a digit, so 3.svg gives 3; a name that doesn't
// start with a number gives NaN.
consoleRoutes.get('/assets/icons/images/:file', (c) =>
  svg(placeOf(Number.parseInt(c.req.param('file'), 10))),
);
/** Logo that the app shows for banks without their own logo. */
consoleRoutes.get('/cdn/finvu_bank_icon.png', () => svg(pictureNamed('icons/account-balance-blue')));
consoleRoutes.get('/videos/vi/:video/:size', (c) => svg(thumbnailOf(c.req.param('video'))));
consoleRoutes.get('/videos/embed/:video', (c) => {
  // The id is written into the HTML unescaped, so everything except letters, digits, underscores
  // and hyphens is removed first: a<b>1 becomes ab1.
  const video = c.req.param('video').replace(/[^\w-]/g, '');
  return c.html(`<body style="background:#0F1B33;color:#fff;font:18px sans-serif">Video ${video}</body>`);
});
consoleRoutes.get('/statements/:person/:file', (c) => {
  const statement = statementPage(personNamed(c.req.param('person')), c.req.param('file'));
  return statement ? c.html(statement) : c.notFound();
});
// Opening this page makes the purchase, so a reload calls buyAtDeal again. Its result is the
// reason for a refusal; null or undefined means that the purchase went through.
consoleRoutes.get('/shop/:deal', (c) => {
  const refusal = buyAtDeal(c.req.param('deal'), c.req.query('c') ?? '');
  return c.html(`<h1>${refusal ?? 'Thank you for your purchase'}</h1>`);
});
/** Page that simulates the cash counter of nearby stores. Developers can pay there with a customer's card. */
consoleRoutes.get('/till/:person', (c) => {
  const paidAt = c.req.query('pay');
  if (paidAt) {
    // The amount must match the ₹ 1,200.00 in the heading of the list below. The links there add
    // only the shop's id as pay, which leads back to this branch.
    const refusal = payInShop(personNamed(c.req.param('person')), paidAt, 1200);
    return c.html(`<h1>${refusal ?? 'Thank you for your purchase'}</h1>`);
  }
  const counters = allShops()
    .slice(0, 8)
    .map(({ brand, shop }) => `<p><a href="?pay=${shop.id}">${shop.name ?? brand.name}</a></p>`);
  return c.html(`<h1>Pay ₹ 1,200.00</h1>${counters.join('')}`);
});
/**
 * Page that simulates a UPI app. `name` is the number of an order to pay, or the name of a customer who pays ₹ 1 to
 * verify a bank account.
 */
consoleRoutes.get('/upi/:name', (c) => {
  const outcome = c.req.query('pay');
  const name = c.req.param('name');
  // The name is tried as an order number first; if no order is found, order is undefined and the
  // name is taken as a customer's.
  const { order } = findOrder(name) ?? {};
  // payRupee receives every outcome, including pending and fail, whereas an order is settled only
  // on success and otherwise stays as it was.
  if (outcome && !order) payRupee(name, outcome);
  if (outcome === 'success' && order) settleOrder(name, 'paid', 'bank');
  if (outcome) return c.html(plainPage(outcomes[outcome] ?? '–'));
  // Without an outcome, the page offers the choices. The amount is the order's net amount, or ₹ 1
  // when there is no order.
  return c.html(
    page({
      partner: 'UPI',
      title: shortMoney(order?.netAmount ?? 1),
      text: order ? 'To Quorvel Store' : 'To verify your bank account',
      choices: [
        ['Pay', '?pay=success'],
        ['Leave it pending', '?pay=pending'],
        ['The bank refuses', '?pay=fail'],
      ],
    }),
  );
});
consoleRoutes.get('/income/start', (c) => {
  // The path is absolute, so it must change together with the /sandbox prefix in company.ts. The
  // end route reads neither txnId nor status; they are only part of the address.
  const end = (status: string) => `/sandbox/income/end?txnId=inc-1&status=${status}`;
  return c.html(
    page({
      partner: 'Account Aggregator',
      title: 'Share your income?',
      text: 'Quorvel asks for your bank statements.',
      choices: [
        ['Share', end('true')],
        ['Cancel', end('false')],
      ],
    }),
  );
});
consoleRoutes.get('/income/end', (c) => c.html(plainPage('Back to the app …')));
// A fixed address from a block reserved for documentation, so it belongs to no real host.
consoleRoutes.get('/ip', (c) => c.text('203.0.113.7'));
