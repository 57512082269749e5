import { type Context, Hono } from 'hono';
import { PRODUCT_CONSTANTS } from '../core/records/PRODUCT_CONSTANTS';
import { shortMoney } from '../ui/money/getMoney';
import { changeCall, completeKyc, sharedDocuments } from './answers/kyc';
import { approveVisit, changeVisit } from './answers/visit';
import type { Choice } from './partnerPage';
import { settleDeposit } from './records/depositOrder';
import type { Person } from './records/person';
import { personWithMobile } from './state';
import { links, page, plainPage } from './webPage';

// Simulated web pages for KYC: of the Aadhaar provider, DigiLocker, the banks' agents and the bank SBM. Each page has a
// button for every possible result.

export const kycPages = new Hono();

const bankNames: Readonly<Record<string, string>> = PRODUCT_CONSTANTS.bankName;
const site = (query = '') => `/sandbox/site/${query}`;
const queryOf = (c: Context, name: string) => encodeURIComponent(c.req.query(name) ?? '');

/** Last page of each simulated KYC process. The app recognises the page's URL and closes the web view. */
kycPages.all('/site/*', (c) => c.html(plainPage('Back to the app …')));

const aadhaarEnds: [text: string, status: number][] = [
  ['Verify', 200],
  ['Is already verified', 226],
  ['Is still being checked', 409],
  ['No mobile number is linked', 412],
  ['Wrong number', 406],
  ['Too many OTPs', 400],
  ['Is suspended', 403],
  ['Is blocked', 417],
];
kycPages.all('/kyc/aadhaar', (c) => {
  const isCsb = c.req.query('bank') === 'CSB';
  const idib = c.req.query('bank') === 'IDIB' ? '&app_id=a-1&sess_id=s-1' : '';
  const endOf = (status: number) =>
    isCsb
      ? site(`?reqData=tx-1.${status}`)
      : site(`?transid=tx-1.${status}&errorMessage=null&errorCode=null${idib}`);
  const failed = site(`?transid=0&errorMessage=Wrong+code&errorCode=K-100+%7C+400${idib}`);
  return c.html(
    page({
      partner: 'Aadhaar',
      title: 'Verify your identity',
      text: 'Quorvel asks for your name and address.',
      choices: [
        ...aadhaarEnds.map(([text, status]): Choice<string> => [text, endOf(status)]),
        ['Wrong OTP', failed],
      ],
    }),
  );
});

kycPages.get('/kyc/digilocker', (c) => {
  const { share } = c.req.query();
  if (share !== undefined) {
    sharedDocuments.set(c.req.query('customer') ?? '', share ? share.split(',') : null);
    return c.redirect(site('?digilocker=done'));
  }
  const to = (documents: string) => `?customer=${queryOf(c, 'customer')}&share=${documents}`;
  return c.html(
    page({
      partner: 'DigiLocker',
      title: 'Share your documents?',
      text: 'Quorvel asks for your Aadhaar.',
      choices: [
        ['Share Aadhaar', to('AADHAAR')],
        ['Share only the PAN', to('PAN')],
        ['Share nothing', to('')],
      ],
    }),
  );
});

interface CallEnd {
  text: string;
  status?: string;
  /** Event that the bank's page sends to the app. The default is "CALL_ENDED". */
  event?: string;
  /** Last part of the URL that the page redirects to. The default is "close". */
  place?: string;
}
const callEnds: Record<string, CallEnd> = {
  approved: { text: 'Finish the call', status: 'APPROVED' },
  pending: { text: 'The bank will look at it', status: 'VKYC_DONE_APPROVAL_PENDING' },
  dropped: { text: 'The call drops', status: 'VKYC_INCOMPLETE' },
  broken: { text: 'The connection breaks', status: 'NETWORK_DEVICE_ERROR' },
  rejected: { text: 'Rejected', status: 'REJECTED' },
  noAgent: { text: 'No one answers', event: 'AGENT_NOT_FOUND', place: 'timeout' },
  noCamera: { text: 'No camera', event: 'PERMISSION_ISSUE', place: 'nowhere' },
};
kycPages.get('/kyc/call', (c) => {
  const end = callEnds[c.req.query('end') ?? ''];
  const person = personWithMobile(c.req.query('customer') ?? '');
  if (!end)
    return c.html(
      page({
        partner: bankNames[person.product.bankCode],
        title: 'Your video call',
        text: 'An agent of the bank checks your identity.',
        choices: Object.entries(callEnds).map(([name, { text }]) => [
          text,
          `?customer=${person.mobile}&end=${name}`,
        ]),
      }),
    );
  if (end.status) changeCall(person, { call: end.status });
  if (end.status === 'APPROVED') completeKyc(person, 'VIDEO_KYC');
  const bank = person.product.bankCode;
  const { event = 'CALL_ENDED', place = 'close' } = end;
  const says = `(window.ReactNativeWebView || parent).postMessage('{"eventType":"${event}"}', '*');`;
  const goes = `location.href = '${site(`${bank.toLowerCase()}/vkyc/${place}?_id=7`)}';`;
  // When the video call is over, most banks' pages redirect to another URL. Federal Bank's page sends a message to the
  // app instead, and Bank of Baroda's page does both.
  const script = (bank === 'FED' || bank === 'BOB' ? says : '') + (bank === 'FED' ? '' : goes);
  return c.html(plainPage('The call is over', `<script>${script}</script>`));
});

const doorEnds: Record<string, { text: string; happen: (person: Person) => void }> = {
  assigned: { text: 'An agent is found', happen: (who) => changeVisit(who, { progress: 'AGENT_ASSIGNED' }) },
  taken: {
    text: 'The documents are accepted',
    happen: (who) => changeVisit(who, { progress: 'PAPERS_TAKEN' }),
  },
  rejected: { text: 'The bank rejects them', happen: (who) => changeVisit(who, { progress: 'REJECTED' }) },
  approved: { text: 'The bank is content', happen: approveVisit },
};
kycPages.get('/kyc/visit', (c) => {
  const end = doorEnds[c.req.query('end') ?? ''];
  end?.happen(personWithMobile(c.req.query('customer') ?? ''));
  const customer = queryOf(c, 'customer');
  const choices = Object.entries(doorEnds).map(([name, { text }]): [string, string] => [
    text,
    `?customer=${customer}&end=${name}`,
  ]);
  return c.html(plainPage(end ? end.text : 'At the door', links(choices)));
});

const sbmEnds = {
  'Open the deposit': 'ONBOARDING_COMPLETED',
  Cancel: 'USER_CLOSED',
  'The session expires': 'SESSION_TIMEOUT',
  'The bank refuses': 'INVALID_PROGRAM',
};
kycPages.post('/sbm/api/user/token', async (c) => {
  const { token } = await c.req.parseBody();
  if (typeof token !== 'string' || !token.startsWith('hand-')) return c.html(plainPage('Who are you?'), 401);
  const { mobile, application } = personWithMobile(token.replace('hand-', ''));
  const { deposit } = application;
  return c.html(
    page({
      partner: bankNames.SBM,
      title: 'Open your fixed deposit',
      text: deposit ? `${shortMoney(deposit.amount)} at ${deposit.interestRate}% interest` : undefined,
      choices: Object.entries(sbmEnds).map(([text, status]) => [
        text,
        `/sandbox/sbm/end?customer=${mobile}&status=${status}`,
      ]),
    }),
  );
});
kycPages.get('/sbm/end', (c) => {
  const { customer = '', status = '' } = c.req.query();
  if (status === 'ONBOARDING_COMPLETED') settleDeposit(personWithMobile(customer));
  return c.redirect(site(`?status=${encodeURIComponent(status)}`));
});

/**
 * Page on which card holders renew their KYC or change their address. The app sends the customer's data to the page,
 * and the button "Done" closes the page.
 */
kycPages.get('/account-pages/details/', (c) =>
  c.html(
    page(
      {
        partner: 'Quorvel',
        title: 'Your details',
        text: 'Are your name, address and KYC documents up to date?',
        // The link changes only the URL's hash, and the script reacts to it. The app ignores `javascript:` links.
        choices: [['Done', '#done']],
      },
      `let known = {};
addEventListener('message', ({ data }) => { known = JSON.parse(data); });
addEventListener('hashchange', async () => {
  await fetch('done', { method: 'POST', body: JSON.stringify(known) });
  parent.postMessage(JSON.stringify({ redirectionType: 'CLOSE_EXTERNAL_LINK', redirectionValue: '' }), '*');
});`,
    ),
  ),
);
kycPages.post('/account-pages/details/done', async (c) => {
  const { authentication_info, redirectionType } = await c.req.json();
  const person = personWithMobile(String(authentication_info).replace('ws-', ''));
  if (redirectionType === 'REKYC' && person.rekyc) person.rekyc.kycStatus = 'INPROGRESS';
  return c.body(null, 204);
});

/**
 * Page on which card holders upload KYC documents, if the bank has restricted their card because documents are missing.
 */
kycPages.get('/account-pages/curing', (c) => c.html(plainPage('Your KYC', 'Please upload your documents.')));
