import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { idAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { useRechargeStartStore } from '../../../shared/bills/useRechargeStartStore';

interface Operator {
  billerId: string;
  operatorName?: string;
  operatorCode?: string;
  itemIconUrl?: string;
}

/** Telecom circle, which is the region of a mobile number. */
export interface Circle {
  circleRefID: string;
  circleName: string;
}

export interface OperatorData extends Partial<Operator>, Partial<Circle> {
  mobileNumber: string;
  /** Name of the number's owner. */
  rechargeUserName?: string;
}

export interface Plan {
  planName?: string;
  price: number;
  validity?: string;
  talkTime?: string;
  data?: string;
  packageDescription?: string;
  /**
   * Other fields from the backend, such as the plan's id. The app sends these fields back when the customer orders the
   * plan.
   */
  [detail: string]: unknown;
}

interface PlanGroup {
  title: string;
  plans: readonly Plan[];
}

type Fault = keyof typeof ErrorEnums;

interface RechargePlans {
  operatorData: OperatorData | null;
  plans: readonly PlanGroup[];
  isLoading: boolean;
  fault: Fault | null;
  /**
   * True while the customer corrects the mobile operator or the telecom circle. The app then fetches only the plans,
   * not the operator and the circle of the number.
   */
  isEditingFlowActive: boolean;
}

const nothing: RechargePlans = {
  operatorData: null,
  plans: [],
  isLoading: false,
  fault: null,
  isEditingFlowActive: false,
};

/** Stores the mobile number that the customer recharges, and the available recharge plans. */
export const useRechargePlansStore = createSessionStore<RechargePlans>(() => nothing);
const { getState, setState } = useRechargePlansStore;

const log = (action: string, fields?: object) =>
  EventLogger.actionEvent({ action, pageName: 'SelectPlans', ...fields });

const faulty = (message: string, fault: Fault = 'DATA_NOT_AVAILABLE') =>
  createQuorvelError(message, services.MobileRecharge, errorNames.ValidatorFailed, { fault });

const findOperatorAndCircle = (mobileNumber: string): Promise<Operator & Partial<Circle>> =>
  new APIService(API_URLS.getOperatorCircle, {
    queryParams: { service: 'BILL', mobileNumber },
    service: services.MobileRecharge,
    validator(answer) {
      const errorType = stringAt('errorType', answer);
      if (errorType) log('O&C_Fetch_Validator_Error', { errorType });
      if (errorType === 'BSNL_NOT_SERVICEABLE')
        throw faulty('Cannot recharge for BSNL User error', 'BSNL_NOT_SERVICABLE');
      const billerId = idAt('billerId', answer);
      if (!billerId) {
        // Logs only the names of the fields, because their values can contain a phone number.
        log('O&C_Fetch_DATA_Error', { ApiData: Object.keys(objectAt('', answer) ?? {}).join() });
        throw faulty('Operator details not found or biller Id not present');
      }
      return {
        billerId,
        operatorName: stringAt('operatorName', answer),
        operatorCode: idAt('operatorCode', answer),
        itemIconUrl: stringAt('itemIconUrl', answer),
        circleRefID: idAt('circleRefID', answer),
        circleName: stringAt('circleName', answer),
      };
    },
  })
    .sendRequest()
    .catch((error) => {
      const ApiStatus = httpStatusOf(error);
      if (ApiStatus !== undefined) log('O&C_Fetch_Return_Status', { ApiStatus });
      log('O&C_Fetch_API_Error', { error: String(error) });
      throw error;
    });

function planOf(record: unknown): Plan[] {
  const price = amountAt('price', record);
  if (!price) return [];
  return [
    {
      ...objectAt('', record),
      price,
      planName: stringAt('planName', record),
      validity: idAt('validity', record),
      talkTime: idAt('talkTime', record),
      data: idAt('data', record),
      packageDescription: stringAt('packageDescription', record),
    },
  ];
}

const getPlans = ({ mobileNumber, operatorCode, circleRefID, circleName }: OperatorData) =>
  new APIService(API_URLS.getMobilePlans, {
    method: APIService.requestMethods.POST,
    queryParams: { service: 'BILL', subCategory: useRechargeStartStore.getState().subCategory },
    shouldEncode: false,
    body: {
      circleId: circleRefID,
      operatorId: operatorCode,
      mobileNo: mobileNumber,
      circleName,
      customerNo: GLOBAL_DATA.customerNo[0],
    },
    service: services.MobileRecharge,
    validator(answer): PlanGroup[] {
      // If the response contains an error message, its plans belong to another mobile operator.
      if (stringAt('errorMessage', answer)) throw faulty('OPERATOR ERROR', 'OPERATOR_ERROR');
      const groups = (objectsAt('plans[0].plansInfo[0].plans', answer) ?? []).flatMap((group, index) => {
        const plans = (objectsAt('plans', group) ?? []).flatMap(planOf);
        return plans.length > 0 ? [{ title: stringAt('title', group) ?? `Plans ${index + 1}`, plans }] : [];
      });
      if (groups.length === 0) throw faulty('Plans not found');
      return groups;
    },
  }).sendRequest();

let newest = {};

/**
 * Fetches the mobile operator, the telecom circle and the plans of the number. Responses for an earlier number or
 * operator are ignored.
 */
export async function fetchOperatorAndCircle(): Promise<void> {
  const { operatorData, isEditingFlowActive } = getState();
  if (!operatorData) return;
  const own = {};
  newest = own;
  setState({ isLoading: true, fault: null });
  try {
    let found = operatorData;
    if (!isEditingFlowActive) {
      log('O&C_Fetch_API_Called');
      found = { ...operatorData, ...(await findOperatorAndCircle(operatorData.mobileNumber)) };
      if (own !== newest) return;
      log('O&C_Fetch_SUCCESS', { operatorName: found.operatorName });
      // Stores the mobile operator even if the plans can't be loaded, so that the customer only needs to correct the
      // telecom circle.
      setState({ operatorData: found });
    }
    const plans = await getPlans(found);
    if (own === newest) setState({ plans, isLoading: false, isEditingFlowActive: false });
  } catch (error) {
    if (own !== newest) return;
    const fault = (stringAt('data.fault', error) as Fault | undefined) ?? 'DATA_NOT_AVAILABLE';
    setState({
      isLoading: false,
      fault,
      isEditingFlowActive: isEditingFlowActive || fault === 'OPERATOR_ERROR',
    });
  }
}

/** Starts the recharge of a number and opens the page with its plans. */
export function startRecharge(
  navigation: Pick<AppNavigation, 'navigate'>,
  { mobileNumber, rechargeUserName }: OperatorData,
): void {
  setState({ ...nothing, operatorData: { mobileNumber, rechargeUserName } }, true);
  fetchOperatorAndCircle();
  navigation.navigate('SelectPlans');
}

/**
 * Stores the mobile operator or the telecom circle that the customer has corrected. Call `fetchOperatorAndCircle`
 * afterwards to load the new plans.
 */
export function correct(chosen: Operator | Circle): void {
  const { operatorData } = getState();
  if (!operatorData) return;
  setState({
    operatorData: { ...operatorData, ...chosen },
    isEditingFlowActive: true,
    // Removes the old plans, so that a customer who goes back can't buy a plan of the previous operator.
    plans: [],
    fault: 'OPERATOR_ERROR',
  });
}
