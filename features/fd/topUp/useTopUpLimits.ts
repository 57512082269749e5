import { useRef, useState } from 'react';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { toast } from '../../../platform/toast';
import { FdApiService } from '../FdApiService';

const readLimit = (amount: number): Promise<number | undefined> =>
  new FdApiService(API_URLS.calculateFD_Modify, {
    method: 'POST',
    queryParams: { isTopUp: true },
    body: { amount, topUp: true },
    // With `hasOwn401`, status 401 is an ordinary error and doesn't open the login dialog. If the session has expired,
    // the next request opens the dialog.
    hasOwn401: true,
    validator: (answer) => amountAt('creditLimit', answer) || undefined,
  }).sendRequest();

/** New credit limit after an FD top-up. Undefined while it is loading, "unread" if it couldn't be loaded. */
type Limit = number | 'unread' | undefined;

/** Fetches the new credit limit for an FD top-up, only once for each amount. */
export function useTopUpLimits() {
  const [limits, setLimits] = useState<Readonly<Record<number, Limit>>>({});
  const asked = useRef(new Set<number>());

  async function ask(amount: number): Promise<void> {
    if (asked.current.has(amount)) return;
    asked.current.add(amount);
    const know = (limit: Limit) => setLimits((others) => ({ ...others, [amount]: limit }));
    know(undefined);
    const limit = await readLimit(amount).catch((error) => {
      if (httpStatusOf(error) !== undefined) toast.show('Something went wrong. Please try again!', 'long');
      return undefined;
    });
    if (!limit) asked.current.delete(amount);
    know(limit ?? 'unread');
  }

  return { limits, ask };
}
