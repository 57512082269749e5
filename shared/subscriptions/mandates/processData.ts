import { required } from '../../../core/errors/basicValidators';
import { arrayAt, booleanAt, idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { keyValueStore } from '../../../platform/keyValueStore';
import { type CardMandate, isActive, mandateOf, type WaitingDebit, waitingDebitOf } from './CardMandate';

type Row = CardMandate | WaitingDebit;

export interface MandateSection {
  title: 'Approve Subscriptions' | 'Active Subscriptions' | 'Inactive Subscriptions';
  data: Row[];
}

/** Channels that notify the customer about debits. */
export interface Channels {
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
  /** The customer's answers to debit requests, by notification id. */
  answers: Record<string, string | undefined>;
}

export interface SubscriptionsData extends MandateList<MandateSection[]> {
  isSubFirstTime: boolean;
}

/** Approval status of a debit. "CREATED" means that the customer hasn't answered yet. */
export const afaStatusObj = { CREATED: 'CREATED', SUCCESS: 'SUCCESS', REJECT: 'REJECT' } as const;

/** Storage key. The value is "true" after the customer's first visit to the subscriptions page. */
export const FIRST_VISIT_KEY = 'firstTimeSub';

const channelsOf = (record: object): Channels => ({
  email: booleanAt('email', record) ?? false,
  sms: booleanAt('sms', record) ?? false,
  push: booleanAt('push', record) ?? false,
});

/**
 * Parses the list of mandates. Each element of the response can contain a mandate, a debit request, the notification
 * channels and the total amount.
 */
function formatData(answer: unknown): MandateList<Row[]> {
  const list: MandateList<Row[]> = {
    isOn: false,
    isError: false,
    mandateRequests: [],
    numberOfActiveSubs: 0,
    mandateActiveAmount: 0,
    mandateCustPreferenceNotification: { email: false, sms: false, push: false },
    answers: {},
  };
  const elements = arrayAt('MANDATE_STATUS', answer) ?? [];
  if (elements.length === 0) return list;
  try {
    for (const element of elements) {
      const parts = required(objectAt('', element), 'element');
      const record = objectAt('MANDATE', parts);
      const mandate = record && mandateOf(record);
      if (mandate) list.mandateRequests.push(mandate);
      const request = objectAt('OPT_IN', parts);
      const answer = stringAt('AFA_STATUS', request);
      if (booleanAt('AFA_REQUIRED', request) === true && answer === afaStatusObj.CREATED)
        // A debit request without a mandate is an error, because the customer couldn't see which merchant wants the
        // money.
        list.mandateRequests.push(waitingDebitOf(required(mandate, 'MANDATE'), request));
      else if (request) list.answers[idAt('notification_id', request) ?? ''] = answer;
      const channels = objectAt('NOTIFICATION', parts);
      if (channels) list.mandateCustPreferenceNotification = channelsOf(channels);
      list.mandateActiveAmount = amountAt('ACTIVE_AMOUNT', parts) ?? list.mandateActiveAmount;
    }
    return { ...list, isOn: true };
  } catch (error) {
    sendErrorToFirebase(`Error in formatData for subs, ${error}`);
    return { ...list, isError: true };
  }
}

export function sectionsOf(rows: readonly Row[]) {
  const others = rows.filter(({ isOptIn }) => !isOptIn);
  const active = others.filter(isActive);
  const mandateRequests: MandateSection[] = [
    { title: 'Approve Subscriptions', data: rows.filter(({ isOptIn }) => isOptIn) },
    { title: 'Active Subscriptions', data: active },
    { title: 'Inactive Subscriptions', data: others.filter((each) => !isActive(each)) },
  ];
  return { mandateRequests, numberOfActiveSubs: active.length };
}

async function separateActiveAndInactive(rows: readonly Row[]) {
  try {
    const firstTime = (await keyValueStore.get(FIRST_VISIT_KEY)) !== 'true';
    return { ...sectionsOf(rows), firstTime, isError: false };
  } catch (error) {
    sendErrorToFirebase(`Error in separateActiveAndInactive, ${error}`);
    return { mandateRequests: [], numberOfActiveSubs: 0, firstTime: false, isError: true };
  }
}

/** Converts the backend's response to the data of the subscription pages. */
export async function processData(answer: unknown) {
  const list = formatData(answer);
  const sections = await separateActiveAndInactive(list.mandateRequests);
  return { ...list, ...sections, isError: list.isError || sections.isError };
}
