import { recordValidator } from '../../core/errors/basicValidators';
import { numberAt, objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { createQuery } from '../../core/requests/createQuery';
import { askForCardProduct } from './askForCardProduct';
import { type EmiPlan, emiPlanOf } from './EmiPlan';

export interface EmiCharges {
  /** EMI plans of the card. The first plan applies to new EMIs. */
  installment: EmiPlan[];
  /** Charges for purchases that aren't paid in time. */
  purchase: EmiPlan[];
  /** Day of the month on which the bill is created. `dueDays` is the number of days to pay it. */
  billDay?: number;
  dueDays?: number;
}

const plansAt = (key: keyof EmiCharges, answer: unknown) => (objectsAt(key, answer) ?? []).map(emiPlanOf);

/** Charges of the customer's card for EMIs and for unpaid bills. */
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
