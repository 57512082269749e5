import type { ComponentType } from 'react';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import type { OrderStatusRecord } from './getStatus';
import type { OrderData } from './orderBody';

/** An order that is paid, or a merchant's standing debit that needs a second proof. */
export const FLOW_TYPES = keysAsValues('PAYMENT', 'SUBSCRIPTION');

/** What customers decide before an order is made. */
export type StepName = 'CHECKOUT' | 'PHYSICAL_CHECKOUT';

export interface Purchase {
  flowType: 'PAYMENT';
  /** A word of `Payment.services`. */
  service: string;
  /** Left out, the order is made at once. */
  sequence?: readonly StepName[];
  /**
   * Comes right before the order is made, for what may have been paid elsewhere, and answers what has changed in the
   * order since. Undefined: nothing is ordered, and the host has said why.
   */
  refetch?: () => Promise<OrderData | undefined>;
  /** The order's own data: `orderBody.ts` tells which a service knows. */
  [data: string]: unknown;
}

export interface MandateApproval {
  flowType: 'SUBSCRIPTION';
  reqBody: { mandateId: string; optinStatus: string; notificationId: string };
  vendor?: string;
  sequence?: undefined;
}

export type PaymentFlowOptions = Purchase | MandateApproval;

interface NoError {
  errorType?: undefined;
}

interface NoOrder {
  orderNo?: undefined;
}

/** How a payment has ended; `errorType` tells those apart that have no outcome. */
export type PaymentCompletionResult =
  /** What the backend says of the order last. */
  | (OrderStatusRecord & NoError)
  /** Of a merchant's debit; "PENDING": it still waits for the proof. */
  | ({ status: 'SUCCESS' | 'PENDING'; data: unknown } & NoError & NoOrder)
  /** On the gateway's page, and by the backend's word nothing was paid. */
  | ({ status: 'CANCEL' } & NoError & NoOrder)
  /** Nothing was ordered, or the session is over. */
  | ({
      status: 'ERROR';
      errorType: 'API_ERROR';
      data: { errorMessage: string; errorCode: string };
    } & NoOrder)
  /** Nobody knows whether there is an order, and with it whether points have moved. */
  | ({
      status: 'ERROR';
      errorType: 'WEB_LOAD_ERROR';
      data: { description: string };
    } & NoOrder);

export interface StepProps {
  options: OrderData;
  /** The customer confirms: what was decided is laid over the order. */
  getNextState: (decided: OrderData) => void;
  onBackPress: () => void;
  /** The order is being made of what was confirmed: nothing can be changed any more. */
  isOrdering: boolean;
}

export type Step = ComponentType<StepProps>;
