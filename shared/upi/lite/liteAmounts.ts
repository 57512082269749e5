import { stringAt } from '../../../core/helpers/lookups';
import { getMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';
import { getAmountNumber } from '../payment/upiAmounts';
import type { OpenMove, Wallet } from './UpiLite';

/** Maximum balance of a UPI Lite wallet, in rupees. */
export const LITE_CAP = 5000;
const LOW_BALANCE = 200;

export type LiteMode = 'ADD' | 'WITHDRAW';

const paise = (rupees: number) => Math.round(rupees * 100);

/** Returns the error text for an amount above the limit, or "" if the amount is allowed. */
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

/** Returns true if the wallet's balance shows that the transfer was completed. Nothing else confirms a transfer. */
export function hasMoved(
  { way, rupees, balance }: Pick<OpenMove, 'way' | 'rupees' | 'balance'>,
  { upiLiteState, liteAccount, currentBalance }: Wallet,
): boolean {
  if (way === 'OFF') return !liteAccount;
  const left = way === 'ADD' ? balance + rupees : balance - rupees;
  return upiLiteState === 'ACTIVE' && paise(Number(currentBalance)) === paise(left);
}

/** Returns the text colour for the balance, and a hint if the balance is low. */
export const balanceLook = (balance: string): { balanceColor: string; balanceSubText: string } =>
  Number(balance) < LOW_BALANCE
    ? { balanceColor: THEME.text_error, balanceSubText: 'Low Balance' }
    : { balanceColor: THEME.waitlist_blue, balanceSubText: '' };

/** Returns the error message of the SDK or the bank for a refused transfer. */
export const refusalOf = (error: unknown, otherwise = 'Something went wrong. Please try again.'): string =>
  stringAt('data.errorMessage', error) ?? stringAt('data.gatewayResponseMessage', error) ?? otherwise;
