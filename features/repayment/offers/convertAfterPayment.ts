import { sleep } from '../../../core/helpers/sleep';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { dropAfterSignOut } from '../../../core/session/dropAfterSignOut';
import { toast } from '../../../platform/toast';
import {
  type ConversionEnd,
  convertToInstalments,
} from '../../../shared/emi/conversion/convertToInstalments';
import type { AwaitedPlan } from './awaitedPlan';

/** The customer reads first that the payment came in. */
const PAUSE_MS = 2000;

/**
 * Turns the bill into the plan whose first payment has just come in. It runs to its end wherever the customer goes
 * meanwhile, but not into the next session.
 */
export async function convertAfterPayment(plan: AwaitedPlan): Promise<ConversionEnd> {
  await dropAfterSignOut(sleep(PAUSE_MS));
  toast.show('Converting to EMI', 'long');
  const { planId, tenure, tenureUnit, amount } = plan;
  const src = EMI_SOURCE.statementBalance;
  return convertToInstalments({ planId, tenure, tenureUnit, src, amount });
}
