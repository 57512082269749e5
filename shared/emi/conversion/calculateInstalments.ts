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

/** What paying off over one tenure costs. */
export interface InstalmentDetail {
  tenure: number;
  tenureUnit: string;
  instalmentAmount: number;
  totalInterestAmt: number;
  totalTaxesAmt: number;
  charges: Charge[];
}

/** Both lists have the same order. */
export interface CalculatedEmi {
  tenureList: number[];
  tenureUnit: string;
  instlDetails: InstalmentDetail[];
}

/** In place of plans. */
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

/** Nobody is to choose a tenure whose price or length isn't known. */
function calculationValidator(answer: unknown): CalculatedEmi | NoPlans {
  const unit = stringAt('tenureUnit', answer) ?? '';
  const details = objectsAt('instlDetails', answer)?.map((record) => detailOf(record, unit));
  if (!details) return { reason: stringAt('reason', answer) };
  // Without a list of its own what has a price is on offer.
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
  /** As typed, or as a number. */
  amount: number | string;
  planId?: PlanId;
  src: EmiSource;
  creditProductId?: number;
}

/** What paying an amount by the month would cost, for each tenure on offer. */
export const calculateInstalments = ({
  creditProductId = TRANSACTION_TYPES.EMI,
  ...asked
}: CalculationRequest): Promise<CalculatedEmi | NoPlans> =>
  new APIService(API_URLS.calculateInstallment, {
    method: 'POST',
    body: { ...asked, creditProductId },
    validator: calculationValidator,
  }).sendRequest();

/** What is paid once, beside the instalments: no interest, and nothing for ending early. */
export const processingFeeOf = ({ charges }: InstalmentDetail): number =>
  sumRupees(
    charges
      .filter(({ chargeTypeId, amountType }) => {
        const isOther = chargeTypeId === chargeTypes.interest || chargeTypeId === chargeTypes.foreclosure;
        return !isOther && amountType !== '%';
      })
      .map(({ amount }) => amount),
  );
