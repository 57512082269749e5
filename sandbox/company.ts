/*
 * Takes the app's HTTP requests and answers them with simulated backend data. Requests under
 * /sandbox go to the control routes. Those under /quorvel/ are matched to an endpoint by path and
 * method, then handed to answerRequest with a callback that checks the session and runs the
 * handler. The handlers come from the side-effect imports, so a subject whose module is not
 * imported here has to be registered elsewhere to get an answer. Errors thrown by backend handlers
 * end in the 500 handler at the bottom.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { answerRequest } from './answering';
import { consoleRoutes } from './console';
import { endpointAt, reply } from './handlers';
import { personOfSession } from './sessions';

// Each of these imports registers the backend endpoints for one subject.
import './answers/aadhaar';
import './answers/account';
import './answers/accountAggregator';
import './answers/advertising';
import './answers/application';
import './answers/applicationForm';
import './answers/approvals';
import './answers/autoPay';
import './answers/bankAccounts';
import './answers/billPage';
import './answers/bills';
import './answers/budget';
import './answers/card';
import './answers/bureau';
import './answers/cardBanners';
import './answers/cardControls';
import './answers/cardMandates';
import './answers/cardPin';
import './answers/delivery';
import './answers/disputes';
import './answers/deposit';
import './answers/depositOrders';
import './answers/emailChange';
import './answers/city';
import './answers/currencies';
import './answers/fixedDeposits';
import './answers/emiStores';
import './answers/emis';
import './answers/engagement';
import './answers/addressReport';
import './answers/help';
import './answers/deals';
import './answers/family';
import './answers/home';
import './answers/papers';
import './answers/inbox';
import './answers/personalDetails';
import './answers/kyc';
import './answers/landlords';
import './answers/limit';
import './answers/loans';
import './answers/moves';
import './answers/membership';
import './answers/offers';
import './answers/orderHistory';
import './answers/points';
import './answers/prizes';
import './answers/rentPayments';
import './answers/rentTerms';
import './answers/recharges';
import './answers/repayment';
import './answers/profile';
import './answers/reversePenny';
import './answers/repaymentPlans';
import './answers/signIn';
import './answers/signUp';
import './answers/shopOffers';
import './answers/shops';
import './answers/simBinding';
import './answers/support';
import './answers/statements';
import './answers/storeAddresses';
import './answers/storeCatalogue';
import './answers/storeOrders';
import './answers/storePayment';
import './answers/surveys';
import './answers/tickets';
import './answers/transactions';
import './answers/tokens';
import './answers/trips';
import './answers/upi';
import './answers/upiLite';
import './answers/olderUpi';
import './answers/upiHistory';
import './answers/upiPayees';
import './answers/upiPayments';
import './answers/upiSetup';
import './answers/visit';

/** Simulated backend. The development server, the browser tests and the unit tests use it. */
export const company = new Hono();

// Browser scripts on another origin can't read a response header that isn't exposed, so
// authorization-info has to be listed. Without allowHeaders, the middleware permits whatever
// request headers the preflight asks for.
company.use(
  cors({
    origin: '*',
    allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposeHeaders: ['authorization-info'],
  }),
);
company.use(async (c, next) => {
  // The header is set after next(), so it lands on the finished response and replaces any
  // Cache-Control that a handler chose.
  await next();
  c.header('Cache-Control', 'no-store');
});
company.route('/sandbox', consoleRoutes);

company.all('/quorvel/*', async ({ req }) => {
  // For /quorvel/x/?page=2 the pathname is /quorvel/x/, the lookup path becomes /quorvel/x, and
  // page stays available in searchParams.
  const url = new URL(req.url);
  // Removes the slash that some of the app's requests have before the query: "/?".
  const path = url.pathname.replace(/\/+$/, '');
  const endpoint = endpointAt(path, req.method);
  if (!endpoint) return reply(404);
  const { key, tail, registered } = endpoint;
  const headers = req.raw.headers;
  // Reading the text uses up the body of req.raw, which is why the parsed body is passed to
  // answerRequest separately.
  const body = readBody(await req.text());
  return answerRequest(req.raw, { key, path, body }, async () => {
    // This check precedes the session check, so a known endpoint without a handler gives 501 even
    // to a caller who isn't signed in.
    if (!registered) {
      console.warn(`The sandbox has no answer to ${req.method} ${key} yet`);
      return reply(501, { message: `${req.method} ${key} is not written yet` });
    }
    const session = headers.get('authorization-info') ?? '';
    const person = personOfSession(session);
    if (!registered.open && !person) return reply(401);
    // `person` is undefined if the request has no valid session. The cast is safe, because only handlers that require a
    // session read `person`.
    const call = {
      tail,
      query: url.searchParams,
      headers,
      body,
      session,
      person: person as NonNullable<typeof person>,
    };
    // A handler returns a Response to choose its own status or headers; any other value is sent
    // with status 200.
    const answer = await registered.handle(call);
    return answer instanceof Response ? answer : reply(200, answer);
  });
});

company.onError((error, c) => {
  console.error(`The sandbox failed at ${c.req.method} ${c.req.path}: ${error.stack}`);
  return reply(500, { message: error.message });
});

/**
 * Gives null for an empty body, the parsed value for JSON, and the raw text otherwise: a=1 isn't
 * JSON, so it stays the string a=1. Handlers must therefore check what they got.
 */
function readBody(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
