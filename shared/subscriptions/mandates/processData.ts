import { checkForKey } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { keyValueStore } from '../../../platform/keyValueStore';

/** A standing instruction by which a merchant debits the card. */
interface CardMandate {
  mandate_id?: string;
  merchant?: string;
  amount?: number;
  /** Only "activated" is active. */
  status?: string;
  /** A debit that waits for the customer's yes, and what it says of that debit. */
  isOptIn?: boolean;
  afaTime?: string;
  notification_id?: string;
  mandateAmount?: number;
  [detail: string]: unknown;
}

interface MandateSection {
  title: 'Approve Subscriptions' | 'Active Subscriptions' | 'Inactive Subscriptions';
  data: CardMandate[];
}

interface Channels {
  email: boolean;
  sms: boolean;
  push: boolean;
}

interface MandateList<Requests> {
  isOn: boolean;
  isError: boolean;
  mandateRequests: Requests;
  numberOfActiveSubs: number;
  mandateActiveAmount: number;
  mandateCustPreferenceNotification: Channels;
}

export interface SubscriptionsData extends MandateList<MandateSection[]> {
  isSubFirstTime: boolean;
}

const afaStatusObj = { CREATED: 'CREATED', SUCCESS: 'SUCCESS', REJECT: 'REJECT' } as const;

/** Holds "true" once the customer has seen the dashboard. */
const FIRST_VISIT_KEY = 'firstTimeSub';

/** The list as the backend answers it: each element carries some of four parts. */
function formatData(answer: unknown): MandateList<CardMandate[]> {
  const list: MandateList<CardMandate[]> = {
    isOn: false,
    isError: false,
    mandateRequests: [],
    numberOfActiveSubs: 0,
    mandateActiveAmount: 0,
    mandateCustPreferenceNotification: { email: false, sms: false, push: false },
  };
  const elements = checkForKey('MANDATE_STATUS', answer, true);
  if (!Array.isArray(elements) || elements.length === 0) return list;
  try {
    for (const { MANDATE, ...rest } of elements) {
      if (MANDATE) list.mandateRequests.push({ ...rest, ...MANDATE });
      const request = rest.OPT_IN;
      if (request?.AFA_REQUIRED === true && request.AFA_STATUS === afaStatusObj.CREATED)
        list.mandateRequests.push(approvalOf(MANDATE, request));
      if (rest.NOTIFICATION) list.mandateCustPreferenceNotification = rest.NOTIFICATION;
      if (rest.ACTIVE_AMOUNT !== undefined) list.mandateActiveAmount = rest.ACTIVE_AMOUNT;
    }
    return { ...list, isOn: true };
  } catch (error) {
    sendErrorToFirebase(`Error in formatData for subs, ${error}`);
    return { ...list, isError: true };
  }
}

function approvalOf(mandate: CardMandate, request: unknown): CardMandate {
  const [day, month] = ['debit_day', 'debit_month'].map((key) => checkForKey<number>(key, request, true));
  return {
    ...mandate,
    isOptIn: true,
    afaTime: `${day}/${month}`,
    notification_id: checkForKey('notification_id', request, true),
    mandateAmount: checkForKey('amount', request, true),
  };
}

async function separateActiveAndInactive(mandates: readonly CardMandate[]) {
  const open = mandates.filter(({ isOptIn }) => isOptIn);
  const others = mandates.filter(({ isOptIn }) => !isOptIn);
  const active = others.filter(({ status }) => status === 'activated');
  const mandateRequests: MandateSection[] = [
    { title: 'Approve Subscriptions', data: open },
    { title: 'Active Subscriptions', data: active },
    { title: 'Inactive Subscriptions', data: others.filter(({ status }) => status !== 'activated') },
  ];
  try {
    const firstTime = (await keyValueStore.get(FIRST_VISIT_KEY)) !== 'true';
    return { mandateRequests, numberOfActiveSubs: active.length, firstTime, isError: false };
  } catch (error) {
    sendErrorToFirebase(`Error in separateActiveAndInactive, ${error}`);
    return { mandateRequests: [], numberOfActiveSubs: 0, firstTime: false, isError: true };
  }
}

/** What the subscription screens show of the backend's answer. */
export async function processData(answer: unknown) {
  const list = formatData(answer);
  const sections = await separateActiveAndInactive(list.mandateRequests);
  return { ...list, ...sections, isError: list.isError || sections.isError };
}
