import type { ComponentType } from 'react';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import type { OrderStatusRecord } from './getStatus';
import type { OrderData } from './orderBody';

/**
 * "PAYMENT" pays an order. "SUBSCRIPTION" approves a merchant's recurring debit that needs additional authentication.
 */
export const FLOW_TYPES = keysAsValues('PAYMENT', 'SUBSCRIPTION');

/** Pages where the customer chooses payment options before the order is created. */
export type StepName = 'CHECKOUT' | 'PHYSICAL_CHECKOUT';

export interface Purchase {
  flowType: 'PAYMENT';
  /** One of `Payment.services`. */
  service: string;
  /** Checkout pages to show before the order is created. If undefined, the order is created immediately. */
  sequence?: readonly StepName[];
  /**
   * Called right before the order is created, for example to check that a bill hasn't been paid elsewhere. Returns
   * changed order fields, or undefined to cancel the order after telling the customer why.
   */
  refetch?: () => Promise<OrderData | undefined>;
  /** Order data. `orderBody.ts` lists the fields for each kind of order. */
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

/** Result of a payment. `errorType` is only set if the payment ended without an order status. */
export type PaymentCompletionResult =
  /** The order exists. This is its last status in the backend. */
  | (OrderStatusRecord & NoError)
  /** Result of a recurring debit. "PENDING" if the customer must still authenticate the debit. */
  | ({ status: 'SUCCESS' | 'PENDING'; data: unknown } & NoError & NoOrder)
  /** The customer cancelled on the payment gateway's page, and the backend confirms that nothing was paid. */
  | ({ status: 'CANCEL' } & NoError & NoOrder)
  /** No order was created, or the session has expired. */
  | ({
      status: 'ERROR';
      errorType: 'API_ERROR';
      data: { errorMessage: string; errorCode: string };
    } & NoOrder)
  /** The result is unknown. The backend may have created an order and deducted reward points. */
  | ({
      status: 'ERROR';
      errorType: 'WEB_LOAD_ERROR';
      data: { description: string };
    } & NoOrder);

export interface StepProps {
  options: OrderData;
  /**
   * Adds the selected payment options to the order. The payment then continues with the next checkout page or creates
   * the order.
   */
  getNextState: (decided: OrderData) => void;
  onBackPress: () => void;
  /** True while the order is being created. The customer can't change the payment options then. */
  isOrdering: boolean;
}

export type Step = ComponentType<StepProps>;
