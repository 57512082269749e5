import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt, sumRupees } from '../../../core/helpers/money';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { isAddOnHolder } from '../../../core/session/cardHolder';
import { type PlanId, planIdAt } from '../../emi/conversion/PreConversionData';
import { chargeTypes } from '../../emi/EmiPlan';

interface EmiQuestion {
  itemNo: string;
  amount: number;
  /** Service name in the backend: "STORE" or "PHYSICAL_GOODS". */
  service: string;
}

export interface InstalmentOption {
  planId: PlanId;
  instalmentAmount: number;
  tenure: number;
  tenureUnit: string;
  /** Interest rate as text: "1.5 % p.m.". */
  rate?: string;
  interest?: number;
  processingFee?: number;
  taxes: number;
}

export type StoreEmi =
  | { messageState: 'SUCCESS'; options: readonly InstalmentOption[] }
  /** `maxEligibleAmt` is the minimum purchase amount for EMIs, despite its name. */
  | { messageState: 'LOCKED'; maxEligibleAmt: number }
  /** Add-on members can't pay in EMIs, because the main card holder would have to pay the EMIs. */
  | { messageState: 'HIDDEN' };

const ask = <Valid>(
  url: string,
  service: string,
  body: object,
  validator: (answer: unknown) => Valid,
): Promise<Valid> =>
  new APIService(url, {
    method: APIService.requestMethods.POST,
    queryParams: { service },
    body,
    validator,
    service: services.VynStoreEMI,
  }).sendRequest();

const getEmiPlans = ({ itemNo, amount, service }: EmiQuestion) =>
  ask(API_URLS.storeEmiPlans, service, { itemNo, amount }, (answer) => ({
    eligible: required(booleanAt('eligible', answer), 'eligible'),
    planId: required(planIdAt('planDetails[0].planId', answer), 'planId'),
    minTxnAmount: required(amountAt('planDetails[0].minTxnAmount', answer), 'minTxnAmount'),
  }));

/** Reads an EMI plan from a response. Returns an empty list if the EMI amount or the tenure is missing. */
function optionOf(planId: PlanId, record: object): InstalmentOption[] {
  const instalmentAmount = amountAt('instalmentAmount', record);
  const tenure = numberAt('tenure', record);
  const tenureUnit = stringAt('tenureUnit', record);
  if (!instalmentAmount || !tenure || !tenureUnit) return [];
  const chargeOf = (type: number) =>
    objectsAt('charges', record)?.find((charge) => numberAt('chargeTypeId', charge) === type);
  const [interest, fee] = [chargeOf(chargeTypes.interest), chargeOf(chargeTypes.processing)];
  const percent = amountAt('amount', interest);
  const isMonthly = stringAt('percentageRate', interest) === 'MPR';
  return [
    {
      planId,
      instalmentAmount,
      tenure,
      tenureUnit,
      rate: percent === undefined ? undefined : `${percent} %${isMonthly ? ' p.m.' : ''}`,
      interest: amountAt('totalInterestAmt', record),
      processingFee: amountAt('amount', fee),
      taxes: sumRupees([amountAt('totalTaxesAmt', record) ?? 0, amountAt('taxes', fee) ?? 0]),
    },
  ];
}

const getEmiDetails = (planId: PlanId, amount: number) =>
  // Physical goods have the same EMI plans as gift cards, so the service is always "STORE".
  ask(
    API_URLS.storeEmiDetails,
    'STORE',
    { amount, planId, creditProductId: TRANSACTION_TYPES.EMI },
    (answer) => {
      const options = required(objectsAt('instlDetails', answer), 'instlDetails').flatMap((record) =>
        optionOf(planId, record),
      );
      required(options[0], 'instalment');
      return options;
    },
  );

async function calculateEmi(question: EmiQuestion): Promise<StoreEmi> {
  if (isAddOnHolder()) return { messageState: 'HIDDEN' };
  const { eligible, planId, minTxnAmount } = await getEmiPlans(question);
  if (!eligible) return { messageState: 'LOCKED', maxEligibleAmt: minTxnAmount };
  return { messageState: 'SUCCESS', options: await getEmiDetails(planId, question.amount) };
}

/** Query for the EMI plans of a purchase. Each amount has its own query, because the plans depend on the amount. */
export const storeEmi = memoize((question: EmiQuestion) =>
  createQuery({ request: () => calculateEmi(question) }),
);
