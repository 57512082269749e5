import { createSwipeToPayError } from '../../../../core/errors/errorFactory';
import { errorNames } from '../../../../core/errors/QuorvelError';
import { httpStatusOf } from '../../../../core/errors/showErrorToast';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import { onSessionEnd } from '../../../../core/session/endSession';
import type { StoreAccess } from '../../../../core/stores/storeHelpers';
import { toast } from '../../../../platform/toast';
import { type ModalType, modalTypes } from '../service/swipeToPayEnums';
import type { StepData, SwipeToPayStore } from './SwipeToPayState';

export type Store = StoreAccess<SwipeToPayStore>;

let newest = 0;

/**
 * Starts a step of the approval sheet. The returned function returns true until the next step starts. After that,
 * ignore the responses of this step, because the sheet may have closed or may show another purchase.
 */
export function beginStep(): () => boolean {
  const own = ++newest;
  return () => own === newest;
}

onSessionEnd(beginStep);

/**
 * Returns true if the approval sheet still shows the purchase with the id `seen`, on one of the `asking` steps.
 * Otherwise, a button press came too late and must be ignored.
 */
export function isAsked({ get }: Pick<Store, 'get'>, seen: string, ...asking: readonly ModalType[]): boolean {
  const { isVisible, modalType, transactionData } = get();
  return isVisible && asking.includes(modalType) && transactionData.acsTransactionId === seen;
}

/**
 * Starts the approval of the current purchase again, for example after a login, because the card or its controls may
 * have changed.
 */
export function restart({ get }: Pick<Store, 'get'>): void {
  const { transactionData, stateChangeTransaction, startFlow } = get();
  // Clears the purchase id in the store first, because `startFlow` ignores a purchase that the approval sheet already
  // shows.
  stateChangeTransaction({ acsTransactionId: '' });
  startFlow(transactionData);
}

/** Shows a step of the approval sheet. `record` is the data that the step needs. */
export function show<Step extends ModalType>(
  { set }: Pick<Store, 'set'>,
  modalType: Step,
  record?: Step extends keyof StepData ? StepData[Step] : never,
): void {
  set(({ data }) => ({ modalType, ...(record && { data: { ...data, [modalType]: record } }) }));
}

export const reportFailure = (funcName: string, error: unknown): void =>
  EventLogger.errorLog({ showMessage: false, type: 'CATCH', funcName, fileName: 'useControlStore', error });

/**
 * Throws an error with the name `SessionExpired` if the response has status 401. The approval sheet then asks for the
 * PIN instead of saying that the backend has refused the change.
 */
export async function withOwnExpiry<Answer>(answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    if (httpStatusOf(error) !== 401) throw error;
    throw createSwipeToPayError('The session of the approval sheet has expired', errorNames.SessionExpired, {
      status: 401,
    });
  }
}

/**
 * Opens the next step of the approval sheet after a failed request: the PIN if the session has expired, otherwise the
 * step in which the customer approves or cancels the purchase.
 */
function failStep(store: Store, funcName: string, error: unknown): void {
  const isExpired = httpStatusOf(error) === 401;
  if (!isExpired) reportFailure(funcName, error);
  show(store, isExpired ? modalTypes.AUTH : modalTypes.SWIPER);
}

/**
 * Runs the request of a step and calls `goOn` with the result. The result is ignored if the next step has started
 * meanwhile.
 */
export async function runStep<Answer>(
  store: Store,
  funcName: string,
  request: () => Promise<Answer>,
  goOn: (answer: Answer) => void,
): Promise<void> {
  const isNewest = beginStep();
  try {
    const answer = await request();
    if (isNewest()) goOn(answer);
  } catch (error) {
    if (isNewest()) failStep(store, funcName, error);
  }
}

interface StepChange {
  funcName: string;
  change: () => Promise<SettingOutcome>;
  /** Called if it is unknown whether the backend has made the change. */
  checkAgain: () => Promise<void>;
  goOn: () => void;
  /** Toast if the backend refuses the change. */
  refusal: string;
}

/** Like `runStep`, for a request that changes a setting. */
export async function changeInStep(
  store: Store,
  { funcName, change, checkAgain, goOn, refusal }: StepChange,
): Promise<void> {
  const isNewest = beginStep();
  const { isInForce, error } = await change().catch(
    (failure): SettingOutcome => ({ isInForce: false, error: failure }),
  );
  if (!isNewest()) return;
  if (isInForce) return goOn();
  if (!error) return checkAgain();
  failStep(store, funcName, error);
  if (isInForce === false) toast.show(refusal, 'long');
}
