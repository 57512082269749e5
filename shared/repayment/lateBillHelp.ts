import { createReading } from '../../core/requests/createReading';
import { getLattestSttleSummry } from './getLattestSttleSummry';
import { isOverdue, lastBill } from './lastBill';
import { repaymentOffers } from './repaymentOffers';

type LateBillHelp = 'none' | 'offers' | 'settlement';

async function findHelp(): Promise<LateBillHelp> {
  const bill = await lastBill.get();
  if (!isOverdue(bill)) return 'none';
  const { everB2, everNPA } = bill.billedSummary ?? {};
  if (everB2 || everNPA) {
    // Long overdue: a settlement may run, and then nothing else is offered.
    const { showSttlBanner, callRepaymentApi, isError } = await getLattestSttleSummry();
    if (isError) throw new Error('The settlement could not be read');
    if (!callRepaymentApi) return showSttlBanner ? 'settlement' : 'none';
  }
  const { offers, offersCount } = await repaymentOffers.read();
  return Object.keys(offers ?? {}).length > 0 && offersCount >= 1 ? 'offers' : 'none';
}

/** What a customer with a late bill can do besides paying it at once. */
export const lateBillHelp = createReading({ request: findHelp });
