/*
 * Checks that the texts and logos of the sheet depend on which controls block a purchase, and that
 * the request body built from the same keys leaves the lock out.
 */
import { createAuthReq, getDataForDouble, getDataForSingle } from './activationTexts';

test('if one card control blocks a purchase, the approval sheet names this control', () => {
  expect(getDataForSingle('locked', 'VISA')).toEqual({
    title: 'Unlock your Visa card?',
    subTitle: 'If you aren’t making this purchase, tap Cancel. Your card will stay locked.',
    confirm: 'Unlock',
    activating: 'Activating your Quorvel ',
    activated: 'Congrats\nYour Quorvel is activated for purchases now.',
    logos: ['locked'],
  });
  // A key without texts of its own falls back to those of `allowEcom`, so the sheet still has a
  // title.
  expect(getDataForSingle('other').title).toBe('Activate Online Transactions');
});

test.each([
  [
    ['locked', 'allowEcom'],
    'online transactions closed and your Quorvel is locked.',
    ['locked', 'allowEcom'],
  ],
  [
    ['allowInternational', 'locked'],
    'international usage closed and your Quorvel is locked.',
    ['locked', 'allowInternational'],
  ],
  [
    ['allowInternational', 'allowEcom'],
    'online transactions and international usage closed.',
    ['allowEcom', 'allowInternational'],
  ],
])('if two card controls block a purchase, the approval sheet names both: %s', (keys, closed, logos) => {
  // The keys may come in either order, but the logos keep a fixed one: in the second row
  // `allowInternational` is passed first, yet `locked` leads.
  const texts = getDataForDouble(keys);
  const notYours = ' If you aren’t making this purchase, tap Cancel. Your card will stay locked.';
  expect(texts.subTitle).toBe(
    `You've kept ${closed} Activate the controls to make this purchase.${keys.includes('locked') ? notYours : ''}`,
  );
  expect(texts.logos).toEqual(logos);
});

test('the request body from `createAuthReq` can switch on online payments, but never unlocks the card', () => {
  expect(createAuthReq({ deactivateControls: ['locked'] })).toEqual({ controls: {} });
  // `allowInternational` doesn't become a field of that name: it sets `allowEcom` under
  // `international`.
  expect(createAuthReq({ deactivateControls: ['locked', 'allowEcom', 'allowInternational'] })).toEqual({
    controls: { domestic: { allowEcom: true }, international: { allowEcom: true } },
  });
});
