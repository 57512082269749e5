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
import { receiveMails } from './phone/mailbox';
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

/** Routes that immediately redirect the customer to another page. */
const passing = ['FirstScreen', 'StatusScreen'];

/** Resolves when the app has reached a page that doesn't redirect. */
async function settled(): Promise<void> {
  const end = Date.now() + 15000;
  for (;;) {
    // The launch page has no route name while it is the only page.
    const route = new NavigationService().currentRouteName ?? 'FirstScreen';
    if (!passing.includes(route)) return;
    if (Date.now() > end) throw new Error(`The app is still on ${route}`);
    await sleep(50);
  }
}

/** Creates `window.sandbox`, for developers and browser tests. */
const makeSandbox = (routes: RouteTable) => ({
  people: () => ask<PersonInList[]>('people'),
  requests: (key = '') => ask<JournalEntry[]>(`requests?key=${encodeURIComponent(key)}`),
  routes: () => namesIn(routes),
  send: phone.send,
  /** Returns everything that was sent to analytics, crash reporting and attribution. */
  reports: () => phone.reports,
  /** State of the simulated phone, which can be changed: `sandbox.phone.storeUpdate = '2.0.0'`. */
  phone,
  /** Returns the current route name. Undefined on the launch page. */
  route: () => new NavigationService().currentRouteName,

  isSignedIn: () => authSession.sessionId !== null,

  /** Signs in without the PIN. Resolves when the app has opened the person's first page, such as the home tab. */
  async signIn(person: string) {
    await settled();
    await signInApp(
      await ask<ReturnType<typeof signInAtOnce>>(`people/${encodeURIComponent(person)}/session`, 'POST'),
    );
    new NavigationService().navigate(GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen');
    await settled();
  },

  /**
   * Simulates a purchase with the card of the phone's owner: `sandbox.buy({ merchantName: 'Sahyadri Books', amount:
   * 1200 })`.
   */
  async buy(purchase: Partial<Purchase>) {
    await phone.send('push', await ask<PushMessage>('purchases', 'POST', purchase));
  },

  /**
   * Simulates that a month has passed for a person, and returns the new bill. If this is the person's phone, it
   * receives a push notification about the bill.
   */
  async closeMonth(person: string): Promise<Bill> {
    const { bill, customerNo, message, starts } = await ask<ReturnType<typeof passMonth>>(
      `people/${encodeURIComponent(person)}/month`,
      'POST',
    );
    const owner = await keyValueStore.get('custNo');
    // The card's start month has moved back. Without this update, the open app wouldn't offer last month's
    // transactions.
    if (owner && authSession.sessionId) Object.assign(GLOBAL_DATA, starts[owner]);
    if (owner === customerNo) await phone.send('push', message);
    return bill;
  },

  /**
   * Simulates a working day for a person: payments and refunds arrive, deposits are created, and cards are delivered.
   */
  bankDay: (person: string) => ask<object>(`people/${encodeURIComponent(person)}/bank-day`, 'POST'),

  /** Opens a route by name. The type of the parameters isn't checked. */
  open(route: string, params?: object) {
    new NavigationService().navigate(route as RouteName, params as undefined);
  },
});

declare global {
  var sandbox: ReturnType<typeof makeSandbox> | undefined;
}

/**
 * Prepares the simulated phone before the app renders. With `?as=asha` in the URL, it becomes the phone of this person.
 */
export async function startSandbox({ routes }: { routes: RouteTable }): Promise<void> {
  globalThis.sandbox = makeSandbox(routes);
  receiveMails();
  if (typeof location === 'undefined') return readPhone();
  const address = new URL(location.href);
  const person = address.searchParams.get('as');
  await (person ? becomePhoneOf(person) : readPhone());
  // Initial state of the phone: `?phone={"storeUpdate":"2.0"}`.
  Object.assign(phone, JSON.parse(address.searchParams.get('phone') ?? '{}'));
  timeScale.speed = Number(address.searchParams.get('speed') ?? 1);
  if (!person) return;
  // Removes `?as=` from the URL, so that a reload restarts the app on the same phone instead of creating a new one.
  address.searchParams.delete('as');
  history.replaceState(history.state, '', address);
}

/** Restores the phone's stored permissions and owner. */
async function readPhone(): Promise<void> {
  await Promise.all([readPermissions(), readOwner()]);
}

async function becomePhoneOf(person: string): Promise<void> {
  const stored = await ask<StoredOnPhone>(`people/${encodeURIComponent(person)}/phone`, 'POST');
  localStorage.clear();
  await SecuredStore.clear();
  await fillPhone(stored);
}
