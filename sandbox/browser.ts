import { sleep } from '../core/helpers/sleep';
import { NavigationService } from '../core/navigation/NavigationService';
import { type RouteEntry, type RouteName, screensIn } from '../core/navigation/Routes';
import { timeScale } from '../core/requests/timing';
import { authSession } from '../core/session/authSession';
import { GLOBAL_DATA } from '../core/session/GLOBAL_DATA';
import { settings } from '../core/settings';
import { SecuredStore } from '../core/storage/SecuredStore';
import { keyValueStore } from '../platform/keyValueStore';
import type { PushMessage } from '../platform/push';
import type { JournalEntry } from './journal';
import type { passMonth } from './month';
import { deliverLoginEmails } from './phone/mailbox';
import { readOwner } from './phone/owner';
import { phone } from './phone/phone';
import { readPermissions } from './phone/simulatedPermissions';
import type { StoredOnPhone, signInAtOnce } from './phones';
import type { Bill } from './records/bill';
import type { Purchase } from './records/purchase';
import { fillPhone, signInApp } from './signInApp';

type RouteTable = readonly (readonly [name: string, entry: RouteEntry])[];

interface PersonInList {
  name: string;
  about: string;
  firstName: string;
  lastName: string;
  mobile: string;
  pin: string;
}

async function ask<Answer>(path: string, method = 'GET', body?: object): Promise<Answer> {
  const response = await fetch(`${settings.baseUrl}/sandbox/${path}`, { method, body: JSON.stringify(body) });
  if (!response.ok)
    throw new Error(`${await response.text()}\n\nThe sandbox answered ${response.status} to ${path}.`);
  return response.json();
}

const namesIn = (routes: RouteTable): string[] =>
  routes.flatMap(([name, entry]) => [name, ...namesIn(screensIn(entry))]);

/** Routes that redirect to another page without any action by the customer. */
const passing = ['FirstScreen', 'StatusScreen'];

/** Waits until the app has opened a page that doesn't redirect. */
async function settled(): Promise<void> {
  const end = Date.now() + 15000;
  for (;;) {
    // `currentRouteName` is undefined while the launch page is the only page.
    const route = new NavigationService().currentRouteName ?? 'FirstScreen';
    if (!passing.includes(route)) return;
    if (Date.now() > end) throw new Error(`The app is still on ${route}`);
    await sleep(50);
  }
}

/** Creates `window.sandbox`, which developers use in the browser's console, and which browser tests use too. */
const makeSandbox = (routes: RouteTable) => ({
  people: () => ask<PersonInList[]>('people'),
  requests: (key = '') => ask<JournalEntry[]>(`requests?key=${encodeURIComponent(key)}`),
  routes: () => namesIn(routes),
  send: phone.send,
  /** Returns everything that the app has sent to analytics, crash reporting and attribution. */
  reports: () => phone.reports,
  /** State of the simulated phone. To change it, assign a field: `sandbox.phone.storeUpdate = '2.0.0'`. */
  phone,
  /** Returns the name of the current route. Undefined on the launch page. */
  route: () => new NavigationService().currentRouteName,

  isSignedIn: () => authSession.sessionId !== null,

  /**
   * Logs a customer in without the PIN. Resolves when the app has opened the customer's first page, such as the home
   * tab.
   */
  async signIn(person: string) {
    await settled();
    await signInApp(
      await ask<ReturnType<typeof signInAtOnce>>(`people/${encodeURIComponent(person)}/session`, 'POST'),
    );
    new NavigationService().navigate(GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen');
    await settled();
  },

  /**
   * Simulates a purchase with the card of the customer who is logged in: `sandbox.buy({ merchantName: 'Sahyadri Books',
   * amount: 1200 })`.
   */
  async buy(purchase: Partial<Purchase>) {
    await phone.send('push', await ask<PushMessage>('purchases', 'POST', purchase));
  },

  /**
   * Simulates that a month passes for a customer, and returns the new bill. If the simulated phone belongs to this
   * customer, the phone receives a push notification about the bill.
   */
  async closeMonth(person: string): Promise<Bill> {
    const { bill, customerNo, message, starts } = await ask<ReturnType<typeof passMonth>>(
      `people/${encodeURIComponent(person)}/month`,
      'POST',
    );
    const owner = await keyValueStore.get('custNo');
    // The sandbox simulates a month by moving all its dates back by one month. Copies the card's new start month into
    // the open app, so that the app also shows last month's transactions.
    if (owner && authSession.sessionId) Object.assign(GLOBAL_DATA, starts[owner]);
    if (owner === customerNo) await phone.send('push', message);
    return bill;
  },

  /**
   * Simulates a working day for a customer: payments and refunds arrive, deposits are created, and cards are delivered.
   */
  bankDay: (person: string) => ask<object>(`people/${encodeURIComponent(person)}/bank-day`, 'POST'),

  /** Opens a page by its route name. TypeScript doesn't check the type of `params`. */
  open(route: string, params?: object) {
    new NavigationService().navigate(route as RouteName, params as undefined);
  },
});

declare global {
  var sandbox: ReturnType<typeof makeSandbox> | undefined;
}

/**
 * Sets up the simulated phone before the app renders. With `?as=asha` in the URL, the phone belongs to the test
 * customer Asha.
 */
export async function startSandbox({ routes }: { routes: RouteTable }): Promise<void> {
  globalThis.sandbox = makeSandbox(routes);
  deliverLoginEmails();
  if (typeof location === 'undefined') return readPhone();
  const address = new URL(location.href);
  const person = address.searchParams.get('as');
  await (person ? becomePhoneOf(person) : readPhone());
  // Changes the initial state of the simulated phone: `?phone={"storeUpdate":"2.0"}`.
  Object.assign(phone, JSON.parse(address.searchParams.get('phone') ?? '{}'));
  timeScale.speed = Number(address.searchParams.get('speed') ?? 1);
  if (!person) return;
  // Removes `?as=` from the URL. Otherwise each reload of the browser would set up a new phone.
  address.searchParams.delete('as');
  history.replaceState(history.state, '', address);
}

/** Restores the simulated phone's permissions and its owner from storage. */
async function readPhone(): Promise<void> {
  await Promise.all([readPermissions(), readOwner()]);
}

async function becomePhoneOf(person: string): Promise<void> {
  const stored = await ask<StoredOnPhone>(`people/${encodeURIComponent(person)}/phone`, 'POST');
  localStorage.clear();
  await SecuredStore.clear();
  await fillPhone(stored);
}
