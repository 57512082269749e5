import { stringAt } from '../../../core/helpers/lookups';
import { getMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';
import { getAmountNumber } from '../payment/upiAmounts';
import type { OpenMove, Wallet } from './UpiLite';

/** As much as the wallet may hold. */
export const LITE_CAP = 5000;
const LOW_BALANCE = 200;

/** Into the wallet, or back to the bank account. */
export type LiteMode = 'ADD' | 'WITHDRAW';

const paise = (rupees: number) => Math.round(rupees * 100);

/** Why that amount can't move; nothing for one that can, or that is still to be typed. */
export function limitErrorOf(amount: string, mode: LiteMode, currentBalance: string): string {
  const rupees = getAmountNumber(amount);
  const balance = Number(currentBalance);
  if (mode === 'WITHDRAW')
    return rupees > balance ? `Maximum withdrawal amount is ${getMoney(balance, true)}` : '';
  const room = (paise(LITE_CAP) - paise(balance)) / 100;
  if (rupees > room)
    return `Maximum payment allowed is ${getMoney(LITE_CAP, true)}. Try adding ${getMoney(room, true)} or less`;
  return rupees > LITE_CAP ? `Maximum payment allowed is ${getMoney(LITE_CAP, true)}` : '';
}

/** Whether the wallet is as that movement leaves it. Nothing else tells. */
export function hasMoved(
  { way, rupees, balance }: Pick<OpenMove, 'way' | 'rupees' | 'balance'>,
  { upiLiteState, liteAccount, currentBalance }: Wallet,
): boolean {
  if (way === 'OFF') return !liteAccount;
  const left = way === 'ADD' ? balance + rupees : balance - rupees;
  return upiLiteState === 'ACTIVE' && paise(Number(currentBalance)) === paise(left);
}

/** How the balance shows. */
export const balanceLook = (balance: string): { balanceColor: string; balanceSubText: string } =>
  Number(balance) < LOW_BALANCE
    ? { balanceColor: THEME.text_error, balanceSubText: 'Low Balance' }
    : { balanceColor: THEME.waitlist_blue, balanceSubText: '' };

/** What the SDK or the bank says of a movement that it refused. */
export const refusalOf = (error: unknown, otherwise = 'Something went wrong. Please try again.'): string =>
  stringAt('data.errorMessage', error) ?? stringAt('data.gatewayResponseMessage', error) ?? otherwise;
