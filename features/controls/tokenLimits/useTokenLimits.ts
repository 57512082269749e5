/*
 * Loads, validates and saves the daily and the per transaction limit of one type of token payment.
 * Both amounts are kept as the typed text and turned into whole rupees for checking, reporting and
 * saving. `state` goes from LOADING to CONTENT or ERROR on loading, and through LOADING back to
 * CONTENT on saving.
 */
import { useCallback, useEffect, useState } from 'react';
import { numberAt } from '../../../core/helpers/lookups';
import { wholeRupeesOf } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA, useSession } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { dailyLimits, limits } from '../../../shared/controls/cardQueries';
import { changeLimits } from '../../../shared/controls/changeCard';
import { checkLimit, limitChangesOf } from '../../../shared/controls/limits';
import { convertToMoneyFormat } from '../../../ui/money/convertToMoneyFormat';

/** Limit for a type of token payments, and the texts of the page that changes the limit. */
export interface TokenLimit {
  /** Path of the limit in the backend's data, such as "domesticTransactionLimits.tapAndPayLimit". */
  id: string;
  /** Path of the limit in the request that saves a new limit. */
  updateKey: string;
  title: string;
  subTitle: string;
  note: string;
}

const pageName = 'TokenLimits';

/** Returns the validation error of a limit, or "" if the limit is valid. */
export const limitErrorOf = (amount: string): string =>
  checkLimit(wholeRupeesOf(amount), {
    tooLow: 'Please enter a valid amount',
    tooHigh: (most) => `Limit cannot be more than ${convertToMoneyFormat({ amount: most })}`,
  });

/**
 * Callers may pass a new `onSaved` on every render: loading depends on `id` alone, so this doesn't
 * read the limits again and overwrite what the customer has typed.
 */
export function useTokenLimits({ id, updateKey }: TokenLimit, onSaved: () => void) {
  const creditLimit = useSession((data) => data.cardLimit[0]) ?? 0;
  const [state, setState] = useState<'LOADING' | 'CONTENT' | 'ERROR'>('LOADING');
  const [daily, setDaily] = useState('');
  const [perTransaction, setPerTransaction] = useState('');

  const load = useCallback(async () => {
    // Falls back from the stored limit to the card limit and then to 0. Because of `??`, a stored
    // limit of 0 is kept and shown as "0".
    const read = async (query: typeof limits) =>
      String(numberAt(id, await query.refetch()) ?? GLOBAL_DATA.cardLimit[0] ?? 0);
    setState('LOADING');
    try {
      // Both reads must succeed before either field is filled; if one fails, the page shows the
      // error state.
      const [day, payment] = await Promise.all([read(dailyLimits), read(limits)]);
      setDaily(day);
      setPerTransaction(payment);
      setState('CONTENT');
    } catch (error) {
      EventLogger.errorEvent({ pageName, methodName: 'fetchDailyLimit', error });
      setState('ERROR');
    }
  }, [id]);

  useEffect(() => {
    load();
  }, [load]);

  const canSave = !limitErrorOf(daily) && !limitErrorOf(perTransaction);

  const handleSave = async () => {
    if (!canSave) return;
    EventLogger.actionEvent({
      pageName,
      action: 'MobileTapAndPay_Limit_Updated',
      perTransactionLimit: wholeRupeesOf(perTransaction),
      dailyLimit: wholeRupeesOf(daily),
    });
    const changesOf = (amount: string) =>
      limitChangesOf([{ updatePath: updateKey, amount: wholeRupeesOf(amount) }]);
    setState('LOADING');
    // The two limits are saved by separate calls, so one can be changed even though the other
    // fails.
    const outcomes = await Promise.all([
      changeLimits(changesOf(daily), 'day'),
      changeLimits(changesOf(perTransaction)),
    ]);
    // Each outcome is true, false or undefined for unknown. [true, false] reports a failure,
    // [true, true] a success, and [true, undefined] shows no toast because neither message would
    // be certain.
    const stands = outcomes.map(({ isInForce }) => isInForce);
    if (stands.includes(false)) toast.show('Limit update failed!', 'long');
    else if (!stands.includes(undefined)) toast.show('Limit updated successfully!', 'long');
    setState('CONTENT');
    onSaved();
  };

  return {
    state,
    creditLimit,
    daily,
    setDaily,
    perTransaction,
    setPerTransaction,
    canSave,
    handleSave,
  };
}
