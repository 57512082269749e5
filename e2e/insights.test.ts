import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journal } from '../sandbox/journal';
import { book } from '../sandbox/records/ledger';
import { approvalMessage } from '../sandbox/records/purchase';
import { personNamed } from '../sandbox/state';
import { atHome, journey, open, press, pressInSheet, see, send, signIn, waitForRoute } from './phone';
import { swipe } from './swipe';

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

journey(
  'the "Budget Used" tile includes a purchase that the customer makes after setting the budget',
  'tara',
  async (page) => {
    await signIn(page);
    await openTab(page, 'Insights');
    await see(page, 'VynPlanner is here!');
    await pressInSheet(page, 'Set Budget');
    await press(page, 'Get Started');
    await page.getByRole('radio', { name: 'Save more each month' }).click();
    await press(page, 'Next');
    await see(page, 'Question 2 of 2');

    // The customer leaves in between. Afterwards the app asks only the questions that the customer hasn't answered.
    await press(page, 'Back');
    await press(page, 'Get Started');
    await page.getByRole('checkbox', { name: 'Eating out' }).click();
    await press(page, 'Done');
    await page.getByLabel('How much do you want to spend in a month?').fill('20000');
    await press(page, 'Set Budget');
    await waitForRoute(page, 'BudgetSpendsPlanner');
    await press(page, 'Add Category Budget');
    await pressInSheet(page, 'Groceries');
    await see(page, 'Enter Budget Amount for Groceries');
    // Types without pressing the field first, because the field has the focus when the sheet opens.
    await page.keyboard.type('3000');
    await pressInSheet(page, 'Save');
    await see(page, 'of budget of ₹ 3,000');
    await press(page, 'Back');
    await waitForRoute(page, 'Analysis');
    const tile = page.getByRole('button', { name: /Budget Used/ });
    const before = await tile.textContent();

    await send(page, 'push', { ...approvalMessage({ cardNetwork: 'MASTER_CARD' }), where: 'front' });
    await swipe(page);
    await see(page, 'Transaction Verified!');
    await press(page, 'Done');
    await openTab(page, 'Home');
    await atHome(page);
    await openTab(page, 'Insights');
    await page.getByRole('button', { name: before ?? '' }).waitFor({ state: 'detached' });
    await tile.waitFor();
    await page.getByRole('button', { name: /Blue Lantern Books/ }).waitFor();
  },
);

journey(
  'in the spending analysis, the customer can swipe between card and UPI transactions',
  'asha',
  async (page) => {
    // On the first day of a month, the customer has no other purchase in this month.
    book(personNamed('asha'), { merchant: 'Cafe Monsoon', amount: 120, category: 'Food & Dining' });
    await signIn(page);
    await open(page, 'Analysis');
    await page.getByRole('button', { name: /Cafe Monsoon/ }).waitFor();
    await page.getByRole('tab', { name: 'UPI', exact: true }).waitFor();
    // Swipes between the search field and the chart. Elsewhere, the mouse would press a row or select text.
    const search = await page.getByLabel('Find Transactions').boundingBox();
    assert.ok(search);
    const y = search.y + search.height + 15;
    await page.mouse.move(330, y);
    await page.mouse.down();
    await page.mouse.move(60, y, { steps: 12 });
    await page.mouse.up();
    await see(page, 'Transaction History');
    await openTab(page, 'Quorvel Credit Card');

    const asked = journal('transactions_v2').length;
    await openTab(page, 'Merchants');
    // The list of merchants has its own filter button, so a tap during the change would be lost.
    await page.getByText('1 Transaction', { exact: true }).first().waitFor();
    await press(page, 'Filter');
    await pressInSheet(page, 'Apply');
    await openTab(page, 'Categories');
    await page.getByRole('button', { name: /^Food & Dining/ }).click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /Cafe Monsoon/ })
      .click();
    await waitForRoute(page, 'TransactionsDetails');
    assert.equal(journal('transactions_v2').length, asked);
  },
);

journey(
  'the filter for a family member’s transactions stays on until the main card holder opens another tab',
  'sudha',
  async (page) => {
    await signIn(page);
    await press(page, 'Family');
    await page.getByRole('button', { name: /^Tanvi/ }).click();
    await press(page, 'See all Transactions');
    await see(page, 'Card holder: Tanvi');
    // The filter for the card holder remains when another page opens above the tab.
    await page.getByRole('button', { name: /^Raga Music/ }).click();
    await press(page, 'Back');
    await see(page, 'Card holder: Tanvi');
    await openTab(page, 'Home');
    await atHome(page);
    await press(page, 'See all');
    await page.getByRole('button', { name: /^Malabar Furniture House/ }).waitFor();
    assert.equal(await page.getByText('Card holder: Tanvi').count(), 0);
  },
);
