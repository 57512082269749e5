import { mkdirSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { type Browser, chromium, type Page } from 'playwright-core';
import { reset } from '../sandbox/console';
import type { PhoneEvents } from '../sandbox/phone/phoneEvents';
import { serve } from './serve';

// Each test file runs in its own process, so each has its own simulated backend and its own browser.

/**
 * Browser features to switch off. They load web pages for every window, which slows down the start of the app. The
 * browser accepts only one list of features, so this list also contains those that playwright-core switches off by
 * default.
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

/** Opens the app in a new browser window, on the simulated phone of a test customer. */
export async function openPhone(
  person: string,
  os: 'android' | 'ios' = 'android',
  viewport = { width: 375, height: 812 },
  speed = 20,
): Promise<Page> {
  const context = await browser.newContext({ viewport, hasTouch: true, timezoneId: 'Asia/Kolkata' });
  // The compiler of the tests inserts calls of `__name` into named functions. Functions that run inside the page need
  // this helper too.
  await context.addInitScript('globalThis.__name = (named) => named');
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  owners.set(page, person);
  // `speed` shortens the app's waiting times. With `speed=20`, a minute lasts three seconds.
  await page.goto(`${server.address}/?as=${person}&os=${os}&speed=${speed}`);
  return page;
}

/**
 * Defines an end-to-end test that uses the app as the test customer `person`. Resets the backend before the test. If
 * the test fails, saves a screenshot in dist/failures.
 */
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

/**
 * Presses a button of the open sheet. Use this function if the page below the sheet may have a button with the same
 * name.
 */
export const pressInSheet = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

/**
 * Presses a field and types on the keyboard, like a customer. Unlike `fill`, this finds fields that lose the focus
 * while typing.
 */
export async function type(page: Page, field: string | RegExp, text: string): Promise<void> {
  await page.getByLabel(field).click();
  await page.keyboard.type(text);
}

/** Opens a page of the app by its route name. */
export const open = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, given]) => window.sandbox?.open(name, given), [route, params] as const);

/** Sends an event to the simulated phone, such as a push message or a link. */
export const send = <Kind extends keyof PhoneEvents>(page: Page, kind: Kind, payload: PhoneEvents[Kind]) =>
  page.evaluate(
    // This cast is needed because `evaluate` loses the connection between the types of `kind` and `payload`.
    ([what, sent]) => window.sandbox?.send(what as Kind, sent as PhoneEvents[Kind]),
    [kind, payload] as const,
  );

/** Waits until the camera is open, and then shows it a QR code. */
export async function showCode(page: Page, code: string): Promise<void> {
  await page.getByLabel('Or type the code here').waitFor();
  await send(page, 'code', code);
}

/** Waits until a text is visible. */
export const see = (page: Page, text: string) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

export const waitForRoute = (page: Page, route: string) =>
  page.waitForFunction((name) => window.sandbox?.route() === name, route);

/** Waits for the home tab, the first page that card holders see after the login. */
export const atHome = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

/** App PIN of all test customers. */
export const PIN = '2580';

/** Enters the PIN on the app's keypad. The last digit submits the PIN. */
export async function enterPin(page: Page, pin = PIN): Promise<void> {
  for (const digit of pin) await press(page, digit);
}

/** Logs in the phone's owner without showing the PIN page. Tests of the login itself use `enterPin` instead. */
export async function signIn(page: Page): Promise<void> {
  await page.evaluate((person) => window.sandbox?.signIn(person), owners.get(page) ?? '');
  await atHome(page);
}
