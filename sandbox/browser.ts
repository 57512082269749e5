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

/** These only pass the customer on to another screen. */
const passing = ['FirstScreen', 'StatusScreen'];

/** Resolves when the app stands on a screen that stays. */
async function settled(): Promise<void> {
  const end = Date.now() + 15000;
  for (;;) {
    // Alone on the stack, the launch screen has no name.
    const route = new NavigationService().currentRouteName ?? 'FirstScreen';
    if (!passing.includes(route)) return;
    if (Date.now() > end) throw new Error(`The app is still on ${route}`);
    await sleep(50);
  }
}

/** `window.sandbox`, for developers and for the browser journeys. */
const makeSandbox = (routes: RouteTable) => ({
  people: () => ask<PersonInList[]>('people'),
  requests: (key = '') => ask<JournalEntry[]>(`requests?key=${encodeURIComponent(key)}`),
  routes: () => namesIn(routes),
  send: phone.send,
  /** What analytics, crash reports and attribution were told. */
  reports: () => phone.reports,
  /** What the phone answers: `sandbox.phone.storeUpdate = '2.0.0'`. */
  phone,
  /** Where the app stands. Its first screen has no name. */
  route: () => new NavigationService().currentRouteName,

  isSignedIn: () => authSession.sessionId !== null,

  /** Signs in without the PIN and resolves once the app is where that account belongs: home, for a card holder. */
  async signIn(person: string) {
    await settled();
    await signInApp(
      await ask<ReturnType<typeof signInAtOnce>>(`people/${encodeURIComponent(person)}/session`, 'POST'),
    );
    new NavigationService().navigate(GLOBAL_DATA.skipToUpi === 'APPROVED' ? 'OpenDashboard' : 'StatusScreen');
    await settled();
  },

  /** Buys something with this phone's card: `sandbox.buy({ merchantName: 'Sahyadri Books', amount: 1200 })`. */
  async buy(purchase: Partial<Purchase>) {
    await phone.send('push', await ask<PushMessage>('purchases', 'POST', purchase));
  },

  /** A month goes by for that person, and ends with this bill. The phone is told of it where it is theirs. */
  async closeMonth(person: string): Promise<Bill> {
    const { bill, customerNo, message, starts } = await ask<ReturnType<typeof passMonth>>(
      `people/${encodeURIComponent(person)}/month`,
      'POST',
    );
    const owner = await keyValueStore.get('custNo');
    // Else the open app would look for last month's purchases in no month at all.
    if (owner && authSession.sessionId) Object.assign(GLOBAL_DATA, starts[owner]);
    if (owner === customerNo) await phone.send('push', message);
    return bill;
  },

  /** A working day goes by at that person's bank: money arrives or comes back, deposits and cards are made. */
  bankDay: (person: string) => ask<object>(`people/${encodeURIComponent(person)}/bank-day`, 'POST'),

  /** Opens any route by its bare name. The parameters are the caller's own risk. */
  open(route: string, params?: object) {
    new NavigationService().navigate(route as RouteName, params as undefined);
  },
});

declare global {
  var sandbox: ReturnType<typeof makeSandbox> | undefined;
}

/** Comes before the app's first render: it makes this the phone of the person that `?as=` names. */
export async function startSandbox({ routes }: { routes: RouteTable }): Promise<void> {
  globalThis.sandbox = makeSandbox(routes);
  receiveMails();
  if (typeof location === 'undefined') return readPhone();
  const address = new URL(location.href);
  const person = address.searchParams.get('as');
  await (person ? becomePhoneOf(person) : readPhone());
  // What the phone answers from the start on: `?phone={"storeUpdate":"2.0"}`
  Object.assign(phone, JSON.parse(address.searchParams.get('phone') ?? '{}'));
  timeScale.speed = Number(address.searchParams.get('speed') ?? 1);
  if (!person) return;
  // The phone goes on as that person's: a reload starts the app again, not a new phone.
  address.searchParams.delete('as');
  history.replaceState(history.state, '', address);
}

/** What the phone knows from before. */
async function readPhone(): Promise<void> {
  await Promise.all([readPermissions(), readOwner()]);
}

async function becomePhoneOf(person: string): Promise<void> {
  const stored = await ask<StoredOnPhone>(`people/${encodeURIComponent(person)}/phone`, 'POST');
  localStorage.clear();
  await SecuredStore.clear();
  await fillPhone(stored);
}
