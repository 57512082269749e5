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
const free = game({ maximumWins: '2' });

test.each([
  ['a chest that was won opens first', won(opened, first, second), paid, 9000, { win: first }],
  ['without such a chest, a new chest is bought', won(opened), paid, 500, { cost: 500 }],
  ['too few points buy no chest', won(opened), paid, 499, 'too few points'],
  ['an unknown balance buys no chest', won(opened), paid, null, 'too few points'],
  ['no chest is bought after the limit', won(opened, opened, opened), paid, 9000, 'none'],
  ['a free chest needs no points', won(), free, null, { cost: 0 }],
  ['a campaign without a limit offers no chest', won(), game({}), 9000, 'none'],
  ['a negative price counts as free', won(), game({ perWinCost: -5, maximumWins: 1 }), 0, { cost: 0 }],
])('the button of a campaign with prize chests: %s', (_, winnings, of, points, next) =>
  expect(nextChest(winnings, of, points)).toEqual(next),
);

test.each([
  ['a spin for points comes before a free spin', won(first), paid, 500, { cost: 500 }],
  ['with too few points, the free spin is used', won(first), paid, 499, { win: first }],
  ['a free spin is also used after the limit', won(opened, opened, second), paid, 500, { win: second }],
  ['without a free spin, too few points are reported', won(opened), paid, 499, 'too few points'],
  ['a campaign without points sells no spins', won(opened), free, 9000, 'none'],
])('the button of the slot machine: %s', (_, winnings, of, points, next) =>
  expect(nextSpin(winnings, of, points)).toEqual(next),
);
