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
  ['what was won comes first', won(opened, first, second), paid, 9000, { win: first }],
  ['then one is bought', won(opened), paid, 500, { cost: 500 }],
  ['not for too few points', won(opened), paid, 499, 'too few points'],
  ['nor for unknown ones', won(opened), paid, null, 'too few points'],
  ['nor beyond the limit', won(opened, opened, opened), paid, 9000, 'none'],
  ['a free one needs no points', won(), free, null, { cost: 0 }],
  ['a campaign that says nothing gives nothing', won(), game({}), 9000, 'none'],
  ['a cost below 0 is none', won(), game({ perWinCost: -5, maximumWins: 1 }), 0, { cost: 0 }],
])('chests: %s', (_, winnings, of, points, next) => expect(nextChest(winnings, of, points)).toEqual(next));

test.each([
  ['points come before free spins', won(first), paid, 500, { cost: 500 }],
  ['who has too few plays with a free one', won(first), paid, 499, { win: first }],
  ['a free one also after the limit', won(opened, opened, second), paid, 500, { win: second }],
  ['without either there are too few points', won(opened), paid, 499, 'too few points'],
  ['only a campaign for points sells spins', won(opened), free, 9000, 'none'],
])('spins: %s', (_, winnings, of, points, next) => expect(nextSpin(winnings, of, points)).toEqual(next));
