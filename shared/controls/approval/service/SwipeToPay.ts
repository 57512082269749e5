import { recordValidator } from '../../../../core/errors/basicValidators';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { THEME } from '../../../../ui/theme/THEME';
import type { LimitChanges } from '../../../card/details/cardChanges';
import { sendLimits } from '../../sendLimits';
import { approvalChannel } from './approvalRequests';
import { SwipeToPayApiService } from './SwipeToPayApiService';
import { type PendingTransaction, readTransaction, type Transaction } from './Transaction';
import type { VelocityLimit } from './transactionLimit';

/** The customer's decision to approve or cancel a purchase, in the format of the backend. */
export interface Approval {
  tranId: string;
  result: boolean;
  authMode: 'SWIPE2PAY';
  emiPlanDetails?: { plan_id?: string; tenure: number; instalment_amount?: number };
}

/**
 * Requests and texts of Swipe to Pay, with which customers approve purchases in the app. All instances share one event
 * channel.
 */
export class SwipeToPay {
  readonly eventSubscriber = approvalChannel;

  /**
   * Texts of the dialog that asks the customer to confirm a change of the Swipe to Pay switch. The keys are the new
   * state.
   */
  static readonly ACTIVATION_MODAL_DATA = Object.freeze({
    ENABLED: {
      header: 'Activate Swipe to Pay',
      subHeader:
        "Don't wait for OTPs, activate Swipe to Pay & authenticate your payments with just a swipe.\nYou can anytime opt for OTP while making a payment.",
      btnText: 'Activate',
      icon: 'lock-open',
    },
    DISABLED: {
      header: 'Are you sure you want to deactivate Swipe to Pay?',
      subHeader:
        'This will disable payment authentication with a simple swipe. OTP option will be available for you as alternative.',
      btnText: 'Deactivate',
      icon: 'lock',
    },
  } as const);

  /** Label of the Swipe to Pay switch, by its current state. */
  static readonly TOGGLE_STATE = Object.freeze({
    ENABLED: { text: 'Active', color: THEME.text_status_good },
    DISABLED: { text: 'Locked', color: THEME.text_error },
  } as const);

  /** Fetches the newest purchase that the customer still has to approve. Resolves to undefined if there is none. */
  static getPendingTransactions(isInSheet = false): Promise<PendingTransaction | undefined> {
    return new SwipeToPayApiService(API_URLS.s2pPendingTransaction, {
      hasOwn401: isInSheet,
      successResp: [200, 404],
      validator: (answer, { status }) => {
        const isNone = status === 404 || Object.keys(recordValidator(answer)).length === 0;
        return isNone ? undefined : readTransaction(answer);
      },
    }).sendRequest();
  }

  static getVelocityControls(transaction: Transaction): Promise<VelocityLimit> {
    const { acsTransactionId, amount, currency, cardNetwork } = transaction;
    return new SwipeToPayApiService(API_URLS.s2pVelocityControls, {
      method: 'POST',
      body: { transactionId: acsTransactionId, amount, currency, network: cardNetwork },
      validator: SwipeToPayApiService.velocityValidator,
    }).sendRequest();
  }

  static updateVelocityControls(token: string | undefined, changes: LimitChanges): Promise<unknown> {
    return sendLimits(token, changes, true);
  }

  static authorizeTransaction(approval: Approval): Promise<unknown> {
    return new SwipeToPayApiService(API_URLS.s2pAuthorize, {
      method: 'POST',
      body: approval,
      validator: recordValidator,
    }).sendRequest();
  }
}
