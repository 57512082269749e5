import { statusOf } from '../../../../core/errors/tellFailure';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { makeChange } from '../../../../core/requests/makeChange';
import { onSessionEnd } from '../../../../core/session/endSession';
import type { StoreAccess } from '../../../../core/stores/storeHelpers';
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

/** The customer can still approve the purchase or cancel it; an expired session asks who it is first. */
function failStep(store: Store, funcName: string, error: unknown): void {
  const isExpired = statusOf(error) === 401;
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

/** The same for a change. Where nobody knows whether it was made, the step that asked for it checks again. */
export async function changeInStep(
  store: Store,
  funcName: string,
  send: () => Promise<unknown>,
  checkAgain: () => Promise<void>,
  goOn: () => void,
): Promise<void> {
  const isNewest = beginStep();
  const outcome = await makeChange(send, async () => isNewest() && checkAgain());
  if (!isNewest()) return;
  if (outcome.is === 'made') goOn();
  else failStep(store, funcName, outcome.is === 'refused' ? outcome.error : 'No answer');
}
