import { required } from '../../../core/errors/basicValidators';
import { arrayAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { sumRupees } from '../../../core/helpers/money';
import type { EmiSource } from '../../../core/records/EMI_SOURCE';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { amountOrNaN } from '../amounts';
import { type Charge, chargesOf, chargeTypes, numbersAt } from '../EmiPlan';
import { unitLabel } from '../tenures';
import type { PlanId } from './PreConversionData';

/** Costs of an EMI with a certain tenure. */
export interface InstalmentDetail {
  tenure: number;
  tenureUnit: string;
  instalmentAmount: number;
  totalInterestAmt: number;
  totalTaxesAmt: number;
  charges: Charge[];
}

/** Available tenures with their costs. `tenureList` and `instlDetails` have the same order. */
export interface CalculatedEmi {
  tenureList: number[];
  tenureUnit: string;
  instlDetails: InstalmentDetail[];
}

/** Response if the amount can't be converted to EMIs. */
interface NoPlans {
  reason: string | undefined;
}

const detailOf = (record: object, unit: string): InstalmentDetail => ({
  tenure: numberAt('tenure', record) ?? 0,
  tenureUnit: stringAt('tenureUnit', record) ?? unit,
  instalmentAmount: amountOrNaN('instalmentAmount', record),
  totalInterestAmt: amountOrNaN('totalInterestAmt', record),
  totalTaxesAmt: amountOrNaN('totalTaxesAmt', record),
  charges: chargesOf(record),
});

/** Validates the calculated instalments and leaves out tenures without a valid price. */
function calculationValidator(answer: unknown): CalculatedEmi | NoPlans {
  const unit = stringAt('tenureUnit', answer) ?? '';
  const details = objectsAt('instlDetails', answer)?.map((record) => detailOf(record, unit));
  if (!details) return { reason: stringAt('reason', answer) };
  // If the response has no list of tenures, all tenures with a price are available.
  const offered = arrayAt('tenureList', answer)
    ? numbersAt('tenureList', answer)
    : new Set(details.map(({ tenure }) => tenure).filter((tenure) => tenure > 0));
  const instlDetails = [...offered].flatMap((tenure) =>
    details.filter((detail) => detail.tenure === tenure && detail.instalmentAmount > 0).slice(0, 1),
  );
  const { tenureUnit } = required(instlDetails[0], 'instalment');
  required(unitLabel(tenureUnit) || undefined, 'tenure unit');
  return { tenureList: instlDetails.map(({ tenure }) => tenure), tenureUnit, instlDetails };
}

interface CalculationRequest {
  /** Number, or a string if the customer has typed the amount. */
  amount: number | string;
  planId?: PlanId;
  src: EmiSource;
  creditProductId?: number;
}

export const calculateInstalments = ({
  creditProductId = TRANSACTION_TYPES.EMI,
  ...asked
}: CalculationRequest): Promise<CalculatedEmi | NoPlans> =>
  new APIService(API_URLS.calculateInstallment, {
    method: 'POST',
    body: { ...asked, creditProductId },
    validator: calculationValidator,
  }).sendRequest();

/** Returns the sum of the one-time charges, without interest and the foreclosure fee. */
export const processingFeeOf = ({ charges }: InstalmentDetail): number =>
  sumRupees(
    charges
      .filter(({ chargeTypeId, amountType }) => {
        const isOther = chargeTypeId === chargeTypes.interest || chargeTypeId === chargeTypes.foreclosure;
        return !isOther && amountType !== '%';
      })
      .map(({ amount }) => amount),
  );
