/*
 * Runs the sheet in which the customer types a new limit. Opening it fills in the amount the store
 * holds, typing replaces the text and clears the last error, and saving checks the text before
 * sending it through `Controls`. All of it works on `limitSheet` in the store, which is null while
 * no sheet is open. A failed save keeps the sheet and its text, so the customer can try again.
 */
import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { getMoney } from '../../../ui/money/getMoney';
import { Controls } from '../Controls';
import { type CardLimits, limitChangesOf, NO_AMOUNT, readTypedAmount } from '../limits';
import type { EditableLimit, LimitSheet, Store } from './CardControlsStore';

export function amountOf(limits: CardLimits | null, limit: EditableLimit): number | undefined {
  if (!limit.channel) return limits?.amountLimit;
  return limits?.[`${limit.domain}TransactionLimits`]?.[`${limit.channel.stem}Limit`];
}

/**
 * Spells as a dotted path the same field that `amountOf` reads, so the two must change together.
 */
const updatePathOf = (limit: EditableLimit) =>
  limit.channel
    ? `transactionLimits.${limit.domain}TransactionLimits.${limit.channel.stem}Limit`
    : 'amountLimit';

/** What is wrong with the amount; empty when it can be saved. */
export function checkLimit(typed: string): string {
  const amount = readTypedAmount(typed);
  // The negated comparison refuses NaN as well as zero and negatives; `amount <= 0` would let NaN
  // through.
  if (!(amount > 0)) return NO_AMOUNT;
  const cardLimit = GLOBAL_DATA.cardLimit[0];
  // Decimals are dropped first: with a card limit of 50000, an amount of 50000.75 counts as 50000
  // and passes, while 50001 is refused. If the card limit is missing or 0, there is no upper bound
  // here.
  if (cardLimit && Math.trunc(amount) > cardLimit)
    return `Limit amount cannot be more than ${getMoney(cardLimit, true)}`;
  return '';
}

export const openLimit =
  ({ get, set }: Store) =>
  (limit: EditableLimit) => {
    // An unknown limit opens as an empty field, but a limit of 0 as "0", because `??` replaces
    // only null and undefined.
    const amount = String(amountOf(get().accountControls.limits, limit) ?? '');
    set(() => ({ limitSheet: { limit, amount, error: '', canRetry: false, isLoading: false } }));
  };

export const closeLimit =
  ({ set }: Store) =>
  () =>
    set(({ limitSheet }) => (limitSheet?.isLoading ? {} : { limitSheet: null }));

export const changeSetLimitAmount =
  ({ set }: Store) =>
  (amount: string) =>
    set(({ limitSheet }) =>
      limitSheet ? { limitSheet: { ...limitSheet, amount, error: '', canRetry: false } } : {},
    );

export const onLimitModalSavePress =
  ({ get, set }: Store) =>
  async () => {
    const { limitSheet } = get();
    if (!limitSheet || limitSheet.isLoading) return;
    const { limit, amount } = limitSheet;
    // Compares the limit object by identity, so an outcome that arrives after the sheet was opened
    // for another limit changes nothing. Null closes the sheet; other changes end the loading
    // state unless they set it themselves.
    const show = (changes: Partial<LimitSheet> | null) =>
      set((now) =>
        now.limitSheet?.limit === limit
          ? { limitSheet: changes && { ...now.limitSheet, isLoading: false, ...changes } }
          : {},
      );
    const error = checkLimit(amount);
    if (error) return show({ error });
    show({ isLoading: true, error: '' });
    try {
      await Controls.setLimits(limitChangesOf([{ updatePath: updatePathOf(limit), amount }]));
      show(null);
    } catch (failure) {
      catchSessionExpiredOrError(failure, {
        sessionExpiredCallback: () => {
          show(null);
          showSessionExpired();
        },
        errorCallback: () => show({ error: 'Something went wrong. Please try again.', canRetry: true }),
      });
    }
  };
