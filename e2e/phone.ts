import { mkdirSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { type Browser, chromium, type Page } from 'playwright-core';
import { reset } from '../sandbox/console';
import type { PhoneEvents } from '../sandbox/phone/phoneEvents';
import { serve } from './serve';

// Each test file runs in its own process, with its own simulated backend and browser.

/**
 * Browser features that are switched off, because they load web pages with every window and slow down the start of the
 * app. Only one such list is valid, so it also contains the features that playwright-core switches off by default.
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

/** Opens the app on the phone of a person from the sandbox. */
export async function openPhone(
  person: string,
  os: 'android' | 'ios' = 'android',
  viewport = { width: 375, height: 812 },
  speed = 20,
): Promise<Page> {
  const context = await browser.newContext({ viewport, hasTouch: true, timezoneId: 'Asia/Kolkata' });
  // The compiler adds this helper to named functions, including functions that run inside the page.
  await context.addInitScript('globalThis.__name = (named) => named');
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  owners.set(page, person);
  // `speed` shortens the app's waiting times, such as the minutes that it waits for a pending payment.
  await page.goto(`${server.address}/?as=${person}&os=${os}&speed=${speed}`);
  return page;
}

/**
 * Defines a browser test that walks through the app as `person`. The backend is reset before the test, and a failure
 * saves a screenshot in dist/failures.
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

/** Presses a button of the open sheet, because the page below may have a button with the same name. */
export const pressInSheet = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

/** Presses a field and types like a person. This finds fields that lose the focus. */
export async function type(page: Page, field: string | RegExp, text: string): Promise<void> {
  await page.getByLabel(field).click();
  await page.keyboard.type(text);
}

/** Opens a page, like a link inside the app. */
export const open = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, given]) => window.sandbox?.open(name, given), [route, params] as const);

/** Sends an event to the simulated phone, such as a push message or a link. */
export const send = <Kind extends keyof PhoneEvents>(page: Page, kind: Kind, payload: PhoneEvents[Kind]) =>
  page.evaluate(
    // This cast is needed because the type of `evaluate` loses the connection between kind and payload.
    ([what, sent]) => window.sandbox?.send(what as Kind, sent as PhoneEvents[Kind]),
    [kind, payload] as const,
  );

/** Holds a QR code in front of the camera, after the camera is open. */
export async function showCode(page: Page, code: string): Promise<void> {
  await page.getByLabel('Or type the code here').waitFor();
  await send(page, 'code', code);
}

/** Waits until a text is visible. */
export const see = (page: Page, text: string) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

/** Waits until the page with this route name is open. */
export const waitForRoute = (page: Page, route: string) =>
  page.waitForFunction((name) => window.sandbox?.route() === name, route);

/** Waits for the home tab, which card holders see after the sign-in. */
export const atHome = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

/** App PIN of all people in the sandbox. */
export const PIN = '2580';

/** Enters the PIN on the app's keypad. The last digit submits the PIN. */
export async function enterPin(page: Page, pin = PIN): Promise<void> {
  for (const digit of pin) await press(page, digit);
}

/** Signs in the phone's owner without the PIN page. Tests of the sign-in itself use `enterPin`. */
export async function signIn(page: Page): Promise<void> {
  await page.evaluate((person) => window.sandbox?.signIn(person), owners.get(page) ?? '');
  await atHome(page);
}
