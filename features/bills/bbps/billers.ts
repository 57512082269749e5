import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { booleanAt, idAt, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { Biller } from '../../../shared/bills/Bill';

export interface ListedBiller extends Biller {
  /** Code of a mobile operator. Only prepaid operators have a code. */
  operatorCode?: string;
}

function billerOf(record: unknown): ListedBiller[] {
  const billerId = idAt('billerId', record);
  if (!billerId) return [];
  const operatorCode = idAt('operatorCode', record);
  return [
    {
      billerId,
      billerName: stringAt('billerName', record) ?? '',
      itemIconUrl: stringAt('itemIconUrl', record),
      ...(operatorCode && { operatorCode }),
    },
  ];
}

/** Fetches the billers of a category. An empty list is an error, because every category has billers. */
export const billersOf = memoize((subCategory: string) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getAllBillerByCategory, {
        queryParams: { service: 'BILL', subCategory },
        service: services.Bill,
        validator(answer) {
          const billers = objectsAt('billers', answer)?.flatMap(billerOf) ?? [];
          return required(billers.length > 0 ? billers : undefined, 'billers');
        },
      }).sendRequest(),
  }),
);

/** Returns the billers whose name contains every word of the search text, in any order. */
export function findBillers<Found extends Biller>(billers: readonly Found[], text: string): readonly Found[] {
  const words = text.toLowerCase().split(/\s+/).filter(Boolean);
  if (words.length === 0) return billers;
  return billers.filter(({ billerName }) => {
    const name = billerName.toLowerCase();
    return words.every((word) => name.includes(word));
  });
}

/** Detail that the biller needs to find the customer's account, such as an account number. */
export interface BillerInput {
  paramName: string;
  /** Characters that the field accepts: "ALPHANUMERIC" or "NUMERIC". */
  dataType?: string;
  regex?: string;
  minLength: number;
  maxLength?: number;
  placeholder?: string;
  validationFailureErrorMessage?: string;
  /** Options of a dropdown. Undefined for a text field. */
  values?: readonly string[];
}

interface BillerInfo {
  isGrouped: boolean;
  /**
   * Fields of the form by group. The customer chooses one group, for example "consumer number" or "mobile number".
   * Billers without groups have one group named "".
   */
  groupData: Readonly<Record<string, readonly BillerInput[]>>;
  bbpsFlowType?: string;
  minAmount?: number;
  maxAmount?: number;
}

const inputsIn = (records: readonly unknown[]) =>
  records.flatMap((record): BillerInput[] => {
    const paramName = stringAt('paramName', record);
    if (!paramName) return [];
    return [
      {
        paramName,
        dataType: stringAt('dataType', record),
        regex: stringAt('regex', record),
        minLength: numberAt('minLength', record) ?? 0,
        maxLength: numberAt('maxLength', record) || undefined,
        placeholder: stringAt('placeholder', record),
        validationFailureErrorMessage: stringAt('validationFailureErrorMessage', record),
        // The options aren't trimmed, because the biller compares them exactly, including spaces.
        values: stringAt('values', record)?.split(','),
      },
    ];
  });

function infoOf(answer: unknown): BillerInfo {
  const isGrouped = booleanAt('isGrouped', answer) ?? false;
  const groups = isGrouped
    ? required(objectAt('customerParamInputGroups', answer), 'customerParamInputGroups')
    : { '': required(objectsAt('billerCustomerParamInputs', answer), 'billerCustomerParamInputs') };
  return {
    isGrouped,
    groupData: Object.fromEntries(
      Object.entries(groups).map(([name, inputs]) => [name, inputsIn(objectsAt('', inputs) ?? [])]),
    ),
    bbpsFlowType: stringAt('bbpsFlowType', answer),
    minAmount: amountAt('minAmount', answer),
    maxAmount: amountAt('maxAmount', answer),
  };
}

/** Fetches the payment type of a biller, the limits of the amount and the fields of its form. */
export const billerInfo = memoize(({ billerId, subCategory }: { billerId: string; subCategory: string }) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getBillerInfo, {
        queryParams: { billerId, subCategory },
        service: services.Bill,
        validator: infoOf,
      }).sendRequest(),
  }),
);

export interface BillerPlan {
  planId: string;
  billerId: string;
  amountInRupees: string;
  name: string;
}

export const billerPlans = memoize(({ billerId, subCategory }: { billerId: string; subCategory: string }) =>
  createQuery({
    request: () =>
      new APIService(API_URLS.getBillerPlans, {
        queryParams: { subCategory, billerId },
        service: services.Bill,
        validator: (answer) =>
          required(objectsAt('billerPlans', answer), 'billerPlans').flatMap((record): BillerPlan[] => {
            const [planId, amount] = [idAt('planId', record), idAt('amountInRupees', record)];
            if (!planId || !amount) return [];
            return [
              {
                planId,
                billerId: idAt('billerId', record) ?? billerId,
                amountInRupees: amount,
                name: stringAt('additionalInfo.Package Name', record) ?? '',
              },
            ];
          }),
      }).sendRequest(),
  }),
);
