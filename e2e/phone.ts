import { mkdirSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { type Browser, chromium, type Page } from 'playwright-core';
import { reset } from '../sandbox/console';
import type { PhoneEvents } from '../sandbox/phone/phoneEvents';
import { serve } from './serve';

// Each file of journeys runs in a process of its own, with its own company and browser: they share nothing.

/**
 * Parts of the browser's own address bar: web pages that it loads with every window, at the price of the app's own
 * start. Only one such list counts, so what playwright-core switches off for its own sake stands here again.
 */
const unused = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'PaintHolding',
  'ThirdPartyStoragePartitioning',
  'AvoidCorsURLLoaderRestartOnRedirect',
];

let browser: Browser;
let server: Awaited<ReturnType<typeof serve>>;

before(async () => {
  [server, browser] = await Promise.all([
    serve(),
    chromium.launch({
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      args: [
        '--disable-gpu',
        `--disable-features=${unused}`,
        '--disable-quic',
        '--no-first-run',
        '--disable-component-update',
        '--disable-sync',
      ],
    }),
  ]);
});
after(async () => {
  await browser?.close();
  server?.stop();
});

const owners = new WeakMap<Page, string>();

/** The app on the phone of one of the sandbox's people, as after its start. */
export async function openPhone(
  person: string,
  os: 'android' | 'ios' = 'android',
  viewport = { width: 375, height: 812 },
  speed = 20,
): Promise<Page> {
  const context = await browser.newContext({ viewport, hasTouch: true, timezoneId: 'Asia/Kolkata' });
  // The compiler wraps named functions in this helper, also those that are sent into the page.
  await context.addInitScript('globalThis.__name = (named) => named');
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  owners.set(page, person);
  // Nobody waits minutes for a payment of which the backend says nothing.
  await page.goto(`${server.address}/?as=${person}&os=${os}&speed=${speed}`);
  return page;
}

/** One road through the app. The backend is as on its first day; a failure leaves a picture in dist/failures. */
export function journey(
  name: string,
  person: string,
  walk: (page: Page) => Promise<void>,
  os?: 'android' | 'ios',
  speed?: number,
): void {
  test(name, async () => {
    reset();
    const page = await openPhone(person, os, undefined, speed);
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    try {
      await walk(page);
      if (errors.length > 0) throw errors[0];
    } catch (error) {
      mkdirSync('dist/failures', { recursive: true });
      await page.screenshot({ path: `dist/failures/${name.replace(/\W+/g, '-')}.png` });
      throw error;
    } finally {
      await page.context().close();
    }
  });
}

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** On the open sheet, whose page has a button of that name too. */
export const pressInSheet = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

/** Presses the field and types, as a person does: a field that can't keep the focus takes nothing. */
export async function type(page: Page, field: string | RegExp, text: string): Promise<void> {
  await page.getByLabel(field).click();
  await page.keyboard.type(text);
}

/** Opens a page as a link inside the app would. */
export const open = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, given]) => window.sandbox?.open(name, given), [route, params] as const);

/** Something happens to the phone: a message arrives, a link is tapped. */
export const send = <Kind extends keyof PhoneEvents>(page: Page, kind: Kind, payload: PhoneEvents[Kind]) =>
  page.evaluate(
    // On the way into the page the types forget that the two belong together.
    ([what, sent]) => window.sandbox?.send(what as Kind, sent as PhoneEvents[Kind]),
    [kind, payload] as const,
  );

/** Holds a QR code before the camera, once that is on. */
export async function showCode(page: Page, code: string): Promise<void> {
  await page.getByLabel('Code before the camera').waitFor();
  await send(page, 'code', code);
}

/** Waits until the text can be seen. */
export const see = (page: Page, text: string) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** Waits until that page is the one in front. */
export const standsOn = (page: Page, route: string) =>
  page.waitForFunction((name) => window.sandbox?.route() === name, route);

/** Waits for the home tab, where a card holder stands after the sign-in. */
export const atHome = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

/** Everybody's PIN. */
export const PIN = '2580';

/** On the app's own keys; the last one sends it. */
export async function enterPin(page: Page, pin = PIN): Promise<void> {
  for (const digit of pin) await press(page, digit);
}

/** The phone's owner is signed in and at home. What is about the sign-in itself enters the PIN. */
export async function signIn(page: Page): Promise<void> {
  await page.evaluate((person) => window.sandbox?.signIn(person), owners.get(page) ?? '');
  await atHome(page);
}
