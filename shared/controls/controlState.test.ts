/*
 * Checks how the flags of a card become one state for each payment channel, and how that state
 * becomes a text for the customer. `getState` picks the state for one card, `obstacleOf` weighs
 * the states of several cards, and both text tests depend on the name in `familyList`. The tests
 * also write to the shared `GLOBAL_DATA` and `os`, so the order of steps within a test matters.
 */
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { os } from '../../platform/os';
import { familyList } from '../family/familyList';
import { channels, channelsOf } from './channels';
import { getState, getTextProps, obstacleOf } from './controlState';
import { questionTexts } from './questionTexts';

const [online, inStores] = channels;
/**
 * Sets competing locks together, so each result shows which reason wins. With
 * `debitLockedByParent` off, for example, `ecomLocked` still beats `ecomLockedByParent`.
 */
const all = {
  allowEcom: true,
  ecomLocked: true,
  ecomLockedByParent: true,
  debitLockedByParent: true,
  allowPOS: true,
  posLocked: true,
};

test.each([
  [{ cardStatus: 'SUSPENDED' as const }, all, 'CARD_LOCKED'],
  [{ cardStatus: 'LOST' as const }, { allowEcom: true }, 'CARD_UNUSABLE'],
  [{}, all, 'CARD_LOCKED_PARENT'],
  [{}, { ...all, debitLockedByParent: false }, 'LOCKED'],
  [{}, { allowEcom: true, ecomLockedByParent: true }, 'LOCKED_BY_PARENT'],
  [{}, { allowEcom: true }, 'ACTIVE'],
  [{}, { allowEcom: false }, 'INACTIVE'],
])(
  'for the card %j with the card controls %j, `getState` returns %s for online payments',
  (card, flags, state) => expect(getState(flags, online, card)).toBe(state),
);

test('`getState` returns `LOCKED_DUE_TO_VIRTUAL` if in-store payments are locked because the card is still virtual', () => {
  const card = { virtual: true };
  expect(getState({ posLocked: true }, inStores, card)).toBe('LOCKED_DUE_TO_VIRTUAL');
  // Online payments need no physical card, so a virtual card doesn't change the reason here.
  expect(getState({ ecomLocked: true }, online, card)).toBe('LOCKED');
  expect(getState({ allowPOS: true }, inStores, card)).toBe('ACTIVE');
});

test('on iPhones, the card controls don’t include merchant QR payments', () => {
  const hasQr = () => channelsOf('domestic').some(({ id }) => id === 'BharatQR');
  expect(hasQr()).toBe(true);
  expect(channelsOf('international')).toHaveLength(4);
  GLOBAL_DATA.bankCode = 'ZARA';
  expect(hasQr()).toBe(false);
  // Rules out the bank as the reason, so that the last check depends on `os.name` alone.
  GLOBAL_DATA.bankCode = 'SIB';
  os.name = 'ios';
  expect(hasQr()).toBe(false);
});

// The card that is easiest to fix decides the note: INACTIVE beats LOCKED, and one ACTIVE card is
// enough for no note.
test.each([
  [[{ allowEcom: false }, { allowEcom: true }], undefined],
  [
    [{ allowEcom: false }, { ecomLocked: true }],
    'You have locked online payments on your card. Activate from Controls Screen',
  ],
  [[{ ecomLockedByParent: true }], 'Savita Rao has locked online payments on your card'],
  [[{ debitLockedByParent: true }], 'Savita Rao has locked your card'],
  [[{ ecomLocked: true }], 'Currently, we are not allowing online payments'],
])('for cards with the flags %j, the limit for online payments shows the note: %s', (cards, text) => {
  familyList.setData({ primaryCardholderName: 'Savita Rao' });
  const own = cards.map((flags) => ({ flags: flags as Record<string, boolean> }));
  expect(obstacleOf(own, online)).toBe(text);
});

test('if the main card holder has locked a payment type, the family member sees who locked it', () => {
  // Builds the text anew on each call, because the name is stored between the two checks.
  const ask = () => questionTexts({ about: 'PARENTAL_LOCK', domain: 'international' }).subTitle;
  expect(ask()).toBe(
    'Ask your family member to unlock your Quorvel International transactions to use this feature',
  );
  expect(getTextProps('LOCKED_BY_PARENT').text).toBe('Parental Lock');
  familyList.setData({ primaryCardholderName: 'Savita Rao' });
  expect(ask()).toContain('Ask Savita Rao to unlock');
  expect(getTextProps('LOCKED_BY_PARENT').text).toBe('Locked By\nSavita Rao');
});
