/*
 * Checks the card tab: showing the card details, switching cards, changing online payments and
 * copying the number through a shortcut. The expected values come from the sandbox's record of the
 * person or are written out in the journey. `openCardTab` signs in and waits for the details
 * button, and `tracesOf` then gathers what the page, the browser context and the sandbox's journal
 * hold, so that one loop can search all of it for the card details.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { personNamed } from '../sandbox/state';
import { journey, open, press, see, signIn, waitForRoute } from './phone';

async function openCardTab(page: Page): Promise<void> {
  await signIn(page);
  await open(page, 'PrimaryControls');
  await see(page, 'Show details');
}

/** Returns everything that the app has stored, logged or sent, as text. The keys say where each text was found. */
async function tracesOf(page: Page, printed: string[]): Promise<Record<string, string>> {
  // This function runs inside the page, because storage, history and IndexedDB can be reached only
  // there. Each place becomes JSON text, so the same patterns can search all of them.
  const kept = await page.evaluate(async () => ({
    reports: JSON.stringify(window.sandbox?.reports()),
    localStorage: JSON.stringify({ ...localStorage }),
    sessionStorage: JSON.stringify({ ...sessionStorage }),
    history: JSON.stringify(history.state) + location.href,
    databases: JSON.stringify(
      await Promise.all(
        (await indexedDB.databases()).map(
          ({ name = '' }) =>
            new Promise((resolve, reject) => {
              const opening = indexedDB.open(name);
              opening.onerror = reject;
              opening.onsuccess = () => {
                const stores = [...opening.result.objectStoreNames];
                // IndexedDB throws an error if a transaction is opened for an empty list of
                // stores, so a database without stores gives an empty list instead.
                if (stores.length === 0) return resolve([]);
                const transaction = opening.result.transaction(stores);
                const reads = stores.map((store) => transaction.objectStore(store).getAll());
                // The result of a read can't be used until its request is done. When the
                // transaction completes, this holds for all the reads at once.
                transaction.oncomplete = () => resolve(reads.map((read) => read.result));
              };
            }),
        ),
      ),
    ),
  }));
  const cookies = JSON.stringify(await page.context().cookies());
  return { ...kept, cookies, console: printed.join('\n'), requests: JSON.stringify(journal()) };
}

journey('the card number and CVV are shown, but never stored, logged or reported', 'tara', async (page) => {
  const printed: string[] = [];
  // The listener must be added before the sign-in, or messages printed during the login and while
  // the details are shown would be missing from the search.
  page.on('console', (message) => printed.push(message.text()));
  const [{ number, cvv, expirationMonth, expirationYear }] = personNamed('tara').cards;
  await openCardTab(page);
  await press(page, 'Show details');
  await page.getByLabel(`Card number ${number.split('').join(' ')}`, { exact: true }).waitFor();
  await page.getByLabel(`CVV ${cvv}`, { exact: true }).waitFor();
  await page.getByLabel(`Valid till ${expirationMonth}/${expirationYear}`, { exact: true }).waitFor();

  // The card details are hidden after the customer leaves the tab.
  await page.getByRole('tab', { name: 'Home' }).click();
  // Waiting for `detached` means that the element has to leave the document. A CVV that is merely
  // invisible would not pass.
  await page.getByLabel(`CVV ${cvv}`, { exact: true }).waitFor({ state: 'detached' });

  // Finds the card number even if there are spaces or other characters between its digits. The CVV must be a separate
  // number, because its three digits can also be part of a time or an id.
  const secrets = [
    new RegExp(number.split('').join('\\W{0,4}')),
    new RegExp(`(?<![\\w.:-])${cvv}(?![\\w.:-])`),
  ];
  // Empty storage still gives text such as `{}` or `[]`, so a length of zero means that the place
  // wasn't read at all. The console is the exception, because the app may print nothing.
  for (const [place, text] of Object.entries(await tracesOf(page, printed))) {
    assert.ok(text.length > 0 || place === 'console', `nothing was read from ${place}`);
    for (const secret of secrets) assert.doesNotMatch(text, secret, `found in ${place}`);
  }
});

journey(
  'after the customer selects the RuPay card on the card tab, "Show details" shows this card’s number and CVV',
  'asha',
  async (page) => {
    await openCardTab(page);
    await press(page, 'Show details');
    // This proves that the first card's details were open before the switch. Afterwards "Show
    // details" must be pressed again, and the full number and the other CVV show that the details
    // belong to the newly selected card.
    await page.getByLabel('CVV 123', { exact: true }).waitFor();
    await page.getByRole('radio', { name: 'RuPay card' }).click();
    await press(page, 'Show details');
    await page.getByLabel('Card number 6 5 2 1 1 1 1 1 1 1 1 1 9 8 7 6', { exact: true }).waitFor();
    await page.getByLabel('CVV 456', { exact: true }).waitFor();
  },
);

journey(
  'deactivating and reactivating online payments on the card tab changes the setting in the backend',
  'asha',
  async (page) => {
    await openCardTab(page);
    const online = page.getByRole('switch', { name: 'Online' });
    for (const [button, isOn] of [
      ['Deactivate', false],
      ['Reactivate', true],
    ] as const) {
      await online.click();
      await press(page, button);
      // Each round waits for the switch to reach its new state before the next click. The journal
      // must then hold exactly two requests, one for each round.
      await page.getByRole('switch', { name: 'Online', checked: isOn }).waitFor();
    }
    assert.equal(journal('updateAuthControlsV2').length, 2);
  },
);

journey('the app icon’s shortcut copies the card number each time it is used', 'asha', async (page) => {
  await openCardTab(page);
  for (let times = 1; times <= 2; times++) {
    await page.getByRole('tab', { name: 'Home' }).click();
    // Waits until the home tab is open. Otherwise, the home tab could replace the page that opens next.
    await waitForRoute(page, 'DashBoardHome');
    await open(page, 'PrimaryControls', { autoCopyCardDetails: true });
    await see(page, 'Card Number Copied');
    // The message from the first round has to be gone before the second starts. Otherwise, the old
    // message would satisfy the check even if the second use copied nothing.
    await page.getByText('Card Number Copied').filter({ visible: true }).waitFor({ state: 'detached' });
  }
});
