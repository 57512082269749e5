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
  /** Of an operator of prepaid numbers. */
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

/** Who can be paid in a category. A category without anybody is a failure of the service. */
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

/** Those whose name holds every word, in any order. */
export function findBillers<Found extends Biller>(billers: readonly Found[], text: string): readonly Found[] {
  const words = text.toLowerCase().split(/\s+/).filter(Boolean);
  if (words.length === 0) return billers;
  return billers.filter(({ billerName }) => {
    const name = billerName.toLowerCase();
    return words.every((word) => name.includes(word));
  });
}

/** What a biller wants to know of the customer. */
export interface BillerInput {
  paramName: string;
  /** "ALPHANUMERIC" or "NUMERIC" */
  dataType?: string;
  regex?: string;
  minLength: number;
  maxLength?: number;
  placeholder?: string;
  validationFailureErrorMessage?: string;
  /** With them it is a choice. */
  values?: readonly string[];
}

interface BillerInfo {
  isGrouped: boolean;
  /** The ways in which a biller finds a customer; without any, the one named "". */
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
        // The biller compares them as it has written them, blanks included.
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

/** How a biller is paid, and what it has to be told. */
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

/** For what a prepaid biller can be paid. */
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
