import { useCallback, useEffect, useState } from 'react';
import { checkInNested } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { Controls } from '../Controls';
import { ControlsApiService } from '../ControlsApiService';
import { limitChangesOf } from '../limits';

/** A limit of payments in which a token stands for the card, as the page that sets it is told of it. */
export interface TokenLimit {
  /** Where it stands among the limits: "domesticTransactionLimits.tapAndPayLimit". */
  id: string;
  /** Where it stands in a change. */
  updateKey: string;
  title: string;
  subTitle: string;
  note: string;
}

const pageName = 'TokenLimits';
const { limitsValidator: validator, velocityFormatter: formatter } = ControlsApiService;

/** A limit for each payment and one for a whole day: the backend keeps them in records of their own. */
const records = {
  daily: { tokenKeyName: 'velocityDailyToken', queryParams: { velocityWindow: 'DAY' } },
  perTransaction: { tokenKeyName: 'velocityToken' },
};

export function useTokenLimits({ id, updateKey }: TokenLimit, onSaved: () => void) {
  /** 0 while it isn't known: the backend then judges the amounts alone. */
  const [creditLimit] = useState(() => GLOBAL_DATA.cardLimit[0] ?? 0);
  const [state, setState] = useState<'LOADING' | 'CONTENT' | 'ERROR'>('LOADING');
  const [daily, setDaily] = useState('');
  const [perTransaction, setPerTransaction] = useState('');

  const load = useCallback(async () => {
    const read = async (record: (typeof records)[keyof typeof records]) => {
      const limits = await Controls.getLimits({ ...record, validator, formatter });
      return String(checkInNested<number>(id, limits, true) ?? creditLimit);
    };
    setState('LOADING');
    try {
      const [day, payment] = await Promise.all([read(records.daily), read(records.perTransaction)]);
      setDaily(day);
      setPerTransaction(payment);
      setState('CONTENT');
    } catch (error) {
      EventLogger.errorEvent({ pageName, methodName: 'fetchDailyLimit', error });
      setState('ERROR');
    }
  }, [id, creditLimit]);

  useEffect(() => {
    load();
  }, [load]);

  const isAllowed = (amount: string) => Number(amount) > 0 && (!creditLimit || Number(amount) <= creditLimit);
  const canSave = isAllowed(daily) && isAllowed(perTransaction);

  const handleSave = async () => {
    if (!canSave) return;
    EventLogger.actionEvent({
      pageName,
      action: 'MobileTapAndPay_Limit_Updated',
      perTransactionLimit: perTransaction,
      dailyLimit: daily,
    });
    const write = (amount: string, { tokenKeyName }: { tokenKeyName: string }) =>
      Controls.setLimits(limitChangesOf([{ updatePath: updateKey, amount }]), tokenKeyName);
    setState('LOADING');
    const outcomes = await Promise.allSettled([
      write(daily, records.daily),
      write(perTransaction, records.perTransaction),
    ]);
    const hasFailed = outcomes.some(({ status }) => status === 'rejected');
    toast.show(hasFailed ? 'Limit update failed!' : 'Limit update successfully!', 'long');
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
