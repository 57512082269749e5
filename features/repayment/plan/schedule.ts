import { required } from '../../../core/errors/basicValidators';
import { dayInIndia } from '../../../core/helpers/dates';
import { arrayAt, booleanAt, checkForKey, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { sendRepaymentIntent } from '../../../shared/repayment/sendRepaymentIntent';
import { billedOutstanding, repaidSince } from '../lateBill';

/**
 * Costs of a repayment plan for one tenure. In a repayment plan, the customer pays an overdue bill in monthly parts.
 */
export interface Schedule {
  principal: number;
  totalFee: number;
  totalInterest: number;
  totalWaiver: number;
  /** Amount that is left of the down payment. Undefined if the backend doesn't return it. */
  pendingDownpayment?: number;
  monthlyAmount?: number;
  /** Data from the backend that the app sends back unchanged with the customer's consent. */
  consentParameter: Record<string, unknown>;
}

/** Schedules of a repayment plan. The key is the tenure in months. */
export type Schedules = ReadonlyMap<number, Schedule>;

const partsOffer = () => repaymentOffers.getData()?.offers.MULTISHOT_REPAYMENT_PLAN;
const optionOf = (offer: unknown) => objectAt('option', offer) ?? {};

export const hasPartsOffer = (): boolean => partsOffer() !== undefined;

/** Returns true if the repayment plan is reported to the credit bureaus. */
export const hasImpact = (): boolean => booleanAt('impact', optionOf(partsOffer())) === true;

function scheduleOf(entry: unknown): Schedule {
  const amount = (name: string) => amountAt(name, entry) ?? 0;
  return {
    principal: amount('principal'),
    totalFee: amount('totalFee'),
    totalInterest: amount('totalInterest'),
    totalWaiver: amount('totalWaiver'),
    pendingDownpayment: amountAt('pendingDownpayment', entry),
    monthlyAmount: amountAt('consentParameter.monthlyAmount', entry),
    consentParameter: objectAt('consentParameter', entry) ?? {},
  };
}

function schedulesValidator(answer: unknown): Schedules {
  const schedule = objectAt('data.schedule', answer);
  const tenures = (arrayAt('data.tenureList', answer) ?? []).map(Number).filter((term) => term > 0);
  const entries = tenures.flatMap((term): [number, Schedule][] => {
    const entry = objectAt('', checkForKey(String(term), schedule, true));
    return entry ? [[term, scheduleOf(entry)]] : [];
  });
  required(entries[0], 'schedule');
  return new Map(entries);
}

/** Fetches the schedules of all tenures at once, so that changing the tenure needs no request. */
export function getSchedulecalculatorVm(): Promise<Schedules> {
  const option = optionOf(partsOffer());
  const paymentInfo = objectAt('paymentInfo', option);
  const given = (...names: string[]) => Object.fromEntries(names.map((name) => [name, option[name]]));
  return new APIService(API_URLS.repaymentScheduleCalculator, {
    method: 'POST',
    body: {
      paymentDay: dayInIndia().getDate(),
      tenure: paymentInfo?.tenures,
      frequency: paymentInfo?.frequency,
      principal: billedOutstanding(),
      currentRepayment: repaidSince(),
      minProcessingFee: 0,
      ...given('minPaymentAmount', 'downPaymentAmountType', 'downPaymentAmount', 'endAction', 'tags'),
    },
    validator: schedulesValidator,
  }).sendRequest();
}

/** Reports to the backend that the customer views the repayment plan or, if `agreed` is given, accepts the plan. */
export async function postIntentForMultiShotVM(agreed?: Schedule): Promise<void> {
  const offer = partsOffer();
  const option = optionOf(offer);
  const settlementType = stringAt('settlementType', option) ?? '';
  const offerType = option.endAction === 'ZEROISE' ? `SETTLEMENT_${settlementType}` : settlementType;
  const { billDetails, offersCount: offerCount } = repaymentOffers.getData() ?? {};
  await sendRepaymentIntent({
    offerType,
    offerDetails: { offers: { billDetails, [offerType]: offer }, offerCount },
    repaymentIntent: agreed ? 'consent' : 'intent',
    ...(agreed && { impact: hasImpact() ? 1 : 0, ...agreed.consentParameter }),
  });
}
