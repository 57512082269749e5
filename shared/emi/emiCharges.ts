import { recordValidator } from '../../core/errors/basicValidators';
import { numberAt, objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { askForCardProduct } from './askForCardProduct';
import { type EmiPlan, emiPlanOf } from './EmiPlan';

export interface EmiCharges {
  /** The first is the one that holds for new EMIs. */
  installment: EmiPlan[];
  /** What unpaid purchases cost. */
  purchase: EmiPlan[];
  /** The day of the month on which the bill is made, and the days to pay it. */
  billDay?: number;
  dueDays?: number;
}

const plansAt = (key: keyof EmiCharges, answer: unknown) => (objectsAt(key, answer) ?? []).map(emiPlanOf);

/** What EMIs and unpaid dues cost with the customer's card. */
export const emiCharges = createQuery({
  request: () =>
    askForCardProduct(API_URLS.getEmiEntityPlanDetails, (answer): EmiCharges => {
      const charges = recordValidator(answer);
      return {
        installment: plansAt('installment', charges),
        purchase: plansAt('purchase', charges),
        billDay: numberAt('billDay', charges),
        dueDays: numberAt('dueDays', charges),
      };
    }),
});
