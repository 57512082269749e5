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
 * Begins a step of an approval. The function it answers tells whether nothing newer has begun since: an answer that
 * comes after another purchase took over, or after the sheet was closed, must not move the sheet.
 */
export function beginStep(): () => boolean {
  const own = ++newest;
  return () => own === newest;
}

onSessionEnd(beginStep);

/** Whether a press counts: on an open sheet, on a step that asks, for the purchase that the customer saw. */
export function isAsked({ get }: Pick<Store, 'get'>, seen: string, ...asking: readonly ModalType[]): boolean {
  const { isVisible, modalType, transactionData } = get();
  return isVisible && asking.includes(modalType) && transactionData.acsTransactionId === seen;
}

/** Starts the approval of the purchase in hand again, because its card may have changed. */
export function restart({ get }: Pick<Store, 'get'>): void {
  const { transactionData, stateChangeTransaction, startFlow } = get();
  // `startFlow` ignores the purchase that is in hand already.
  stateChangeTransaction({ acsTransactionId: '' });
  startFlow(transactionData);
}

/** Shows a step with what it says. */
export function show<Step extends ModalType>(
  { set }: Pick<Store, 'set'>,
  modalType: Step,
  record?: Step extends keyof StepData ? StepData[Step] : never,
): void {
  set(({ data }) => ({ modalType, ...(record && { data: { ...data, [modalType]: record } }) }));
}

export const reportFailure = (funcName: string, error: unknown): void =>
  EventLogger.errorLog({ showMessage: false, type: 'CATCH', funcName, fileName: 'useControlStore', error });

/** To the sheet's own requests 401 is no refusal: nothing was asked for, and the sheet asks who it is. */
export async function withOwnExpiry<Answer>(answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    if (httpStatusOf(error) !== 401) throw error;
    throw createSwipeToPayError('The sheet asks who it is', errorNames.SessionExpired, { status: 401 });
  }
}

/** The customer can still approve the purchase or cancel it; an expired session asks who it is first. */
function failStep(store: Store, funcName: string, error: unknown): void {
  const isExpired = httpStatusOf(error) === 401;
  if (!isExpired) reportFailure(funcName, error);
  show(store, isExpired ? modalTypes.AUTH : modalTypes.SWIPER);
}

/** Sends a step's requests and goes on with their answer. */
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
  /** Where nobody knows yet whether it was made, the step that asked for it looks. */
  checkAgain: () => Promise<void>;
  goOn: () => void;
  /** What the customer reads where it wasn't. */
  refusal: string;
}

/** The same for a change. */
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
