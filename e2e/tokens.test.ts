/*
 * Checks that a card token is requested once, for the merchants of the consent that the customer
 * confirmed, even if answers arrive late. The journey makes three attempts: the sheet closes
 * during the first two while the consent is still pending, and the third one runs to the end. Each
 * delay is planned before the request that it slows down. At the end, the recorded push is
 * compared with the recorded consents.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal, planAnswer } from '../sandbox/journal';
import { approvalMessage } from '../sandbox/records/purchase';
import { journey, open, PIN, press, see, send, signIn, waitForRoute } from './phone';

interface Consent {
  additionalDetails: { merchantIds: string[] };
}
interface Push {
  merchants: string[];
  cardNetwork: string;
  consentId: string;
}
/**
 * The cast isn't checked at run time. If the app renames a field, the assertions below see
 * undefined.
 */
const pushes = () => journal('postTokeniseCards').map(({ body }) => body as Push);

async function confirm(page: Page, pin = PIN): Promise<void> {
  await press(page, 'Save Card');
  await see(page, 'Tokenise your card?');
  await page.getByLabel('App PIN').pressSequentially(pin);
}

journey(
  'merchants get a card token only after the customer has confirmed the consent',
  'asha',
  async (page) => {
    await signIn(page);
    await open(page, 'tokenPush');
    await see(page, 'Green Basket');

    // The customer closes the sheet before the response arrives.
    planAnswer({ key: 'inAppLoginUrl', delayMs: 1200 });
    await confirm(page);
    await page.keyboard.press('Escape');
    await page.getByText('Tokenise your card?').waitFor({ state: 'detached' });

    // The customer confirms another selection of merchants while the first response is still pending.
    await press(page, 'Clear all');
    await page.getByRole('checkbox', { name: 'Green Basket' }).click();
    planAnswer({ key: 'inAppLoginUrl', delayMs: 1500 });
    await confirm(page);
    // A purchase to approve opens above the sheet and closes it.
    await send(page, 'push', { ...approvalMessage({}), where: 'front' });
    await see(page, 'Swipe to approve');
    // Outlasts the delay of 1,500 ms. The first consent was requested earlier and with a shorter
    // delay, so both late answers are due before the empty list is checked.
    await page.waitForTimeout(1800);
    await see(page, 'Swipe to approve');
    assert.deepEqual(pushes(), []);
    await press(page, 'Cancel');
    await press(page, 'Done');

    // The customer switches quickly between the merchants of two card networks.
    planAnswer({ key: 'getListedMerchants', delayMs: 1000 });
    for (const name of ['RuPay Card', 'Visa Card']) await page.getByRole('tab', { name }).click();
    await press(page, 'Clear all');
    await page.getByRole('checkbox', { name: 'Yatra Cabs' }).click();
    // Waits longer than the delay of 1,000 ms, so that a late list would have changed the
    // selection before it is confirmed.
    await page.waitForTimeout(1100);
    await confirm(page, '1111');
    await see(page, 'Please enter correct PIN');
    // Typing adds to the field's content and doesn't clear it, so the app has to empty the field
    // after a wrong PIN.
    await page.getByLabel('App PIN').pressSequentially(PIN);
    await press(page, 'See Your Tokens');
    await waitForRoute(page, 'tokenDashboard');

    const [push, ...others] = pushes();
    assert.deepEqual([push.merchants, push.cardNetwork, others], [['VISA-m-6'], 'VISA', []]);
    // The abandoned attempts also asked for consent, so the last entry is the one that belongs to
    // the push.
    const consents = journal('inAppLoginUrl').map(
      ({ body }) => (body as Consent).additionalDetails.merchantIds,
    );
    assert.deepEqual(consents.at(-1), push.merchants);
  },
);
