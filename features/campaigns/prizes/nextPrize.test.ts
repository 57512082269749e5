/*
 * Checks the choice of the next prize as a pure function of winnings, game and points balance.
 * Each table row holds a description, these three inputs and the expected result. The games are
 * built with `gameOf`, so its defaults and limits are covered as well.
 */
import type { StampWin } from './campaignWinnings';
import { gameOf } from './gameOf';
import { nextChest, nextSpin } from './nextPrize';

const win = (status: string, token: string): StampWin => ({ status, token, terms: [] });
const opened = win('CREDITED', '1');
const [first, second] = [win('HIDDEN', '2'), win('UNDECLARED', '3')];

const won = (...winnings: StampWin[]) => ({ status: '', winnings, wonRewards: 0, totalPurchaseAmount: 0 });
const game = (appAdditionalData: object) => {
  const made = gameOf({ uid: 'G1', additionalData: { appAdditionalData } });
  if (!made) throw new Error('A game needs an id');
  return made;
};
const paid = game({ campaignEntryModes: ['POINT'], perWinCost: 500, maximumWins: 3 });
/**
 * Has no price, which makes it cost 0, and no entry mode "POINT", so `nextSpin` never buys here.
 * The maximum is a string to check that it is read as a number.
 */
const free = game({ maximumWins: '2' });

// The balances 500 and 499 test both sides of the price. `game({})` has a maximum of 0, so even an
// empty list of winnings reaches it.
test.each([
  [
    'first opens the chests that the customer has won',
    won(opened, first, second),
    paid,
    9000,
    { win: first },
  ],
  ['buys a new chest if the customer has no unopened chest', won(opened), paid, 500, { cost: 500 }],
  ['buys no chest if the customer has too few points', won(opened), paid, 499, 'too few points'],
  ['buys no chest if the balance is unknown', won(opened), paid, null, 'too few points'],
  [
    'buys no chest if the customer has reached the maximum number',
    won(opened, opened, opened),
    paid,
    9000,
    'none',
  ],
  ['opens a free chest even if the balance is unknown', won(), free, null, { cost: 0 }],
  ['buys no chest if the campaign has no maximum number', won(), game({}), 9000, 'none'],
  [
    'opens a chest for free if its price is negative',
    won(),
    game({ perWinCost: -5, maximumWins: 1 }),
    0,
    { cost: 0 },
  ],
])(
  '`nextChest` returns what the button for prize chests does: the button %s',
  (_, winnings, of, points, next) => expect(nextChest(winnings, of, points)).toEqual(next),
);

// Unopened spins count towards the maximum too: two opened and one unopened make 3, so nothing can
// be bought and the unopened spin is used.
test.each([
  ['buys a spin before it uses a free spin', won(first), paid, 500, { cost: 500 }],
  ['uses a free spin if the customer has too few points', won(first), paid, 499, { win: first }],
  [
    'uses a free spin if the customer can’t buy more spins',
    won(opened, opened, second),
    paid,
    500,
    { win: second },
  ],
  ['reports too few points if there is no free spin', won(opened), paid, 499, 'too few points'],
  ['buys no spin if the campaign doesn’t accept points', won(opened), free, 9000, 'none'],
])(
  '`nextSpin` returns what the button of the slot machine does: the button %s',
  (_, winnings, of, points, next) => expect(nextSpin(winnings, of, points)).toEqual(next),
);
