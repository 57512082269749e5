import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { FdApiService } from '../FdApiService';
import { nameOf, type PaidElsewhere, renewDeposits } from '../payment/pendingDeposits';

export interface TopUpStatus {
  status: string;
  /** Credit limit after the FD top-up, in rupees. */
  newFDLimit?: number;
  /** Amount of the FD top-up that the backend has confirmed, in rupees. */
  newFDAmount?: number;
}

export const readTopUpStatus = (): Promise<TopUpStatus> =>
  new FdApiService(API_URLS.fd_cli_status, {
    pathParams: '/',
    queryParams: { token: CreditLimitIncreaseState.token || 'null', isTopUp: true },
    validator: (answer) => ({
      status: required(stringAt('status', answer), 'status'),
      newFDLimit: amountAt('newFDLimit', answer) || undefined,
      newFDAmount: amountAt('newFDAmount', answer) || undefined,
    }),
  }).sendRequest();

type Lead = (navigation: Pick<ScreenNavigation, 'replace'>, topUp: TopUpStatus) => void;

const pay =
  (isRefunded?: true): Lead =>
  (navigation, { newFDAmount }) =>
    newFDAmount
      ? navigation.replace('PaymentScreen', { status: 'CREATE', newFDAmount, isRefunded })
      : navigation.replace('SelectFDScreen');
const waitForPayment: Lead = (navigation, { newFDAmount }) =>
  navigation.replace('PaymentScreen', { status: 'PENDING', newFDAmount });
const waitForBank: Lead = (navigation) => navigation.replace('FDConfirmationPending');
const toNewLimit: Lead = (navigation) => navigation.replace('PostIncreaseFD');
const toProfile: Lead = (navigation) => navigation.replace('Profile');

/**
 * Next step of an FD top-up, by page and by the status that the backend sends. If a page has no entry for a status, the
 * customer stays on the page.
 */
const ways = {
  LimitIncreaseLandingPage: {
    FD_CONFIRMED_BY_CUSTOMER: pay(),
    REFUNDED: pay(true),
    PAYMENT_PENDING: waitForPayment,
    PAYMENT_RECEIVED: waitForBank,
    FD_PENDING: waitForBank,
    FD_CREATED: toNewLimit,
  },
  /**
   * Has no entry for "FD_CONFIRMED_BY_CUSTOMER", so that customers can still change an amount that they have confirmed.
   */
  SelectFDScreen: {
    PAYMENT_PENDING: waitForPayment,
    PAYMENT_RECEIVED: waitForBank,
    FD_PENDING: waitForBank,
    FD_CREATED: toNewLimit,
  },
  PostIncreaseFD: {
    FD_NOT_CONFIRMED_BY_CUSTOMER: toProfile,
    FD_CONFIRMED_BY_CUSTOMER: toProfile,
    REFUNDED: pay(true),
    PAYMENT_PENDING: waitForPayment,
    PAYMENT_RECEIVED: waitForBank,
    FD_PENDING: waitForBank,
  },
} satisfies Record<string, Record<string, Lead>>;

export function wayOnFrom(page: keyof typeof ways, { status }: TopUpStatus): Lead | undefined {
  const own: Record<string, Lead> = ways[page];
  return Object.hasOwn(own, status) ? own[status] : undefined;
}

const isPaid = ['PAYMENT_RECEIVED', 'FD_PENDING', 'FD_CREATED'];

/**
 * Finds an FD top-up that the customer has paid on another phone. A successful payment must have the amount `amount`. A
 * pending payment can have any amount.
 */
export async function findTopUp(amount: number | null): Promise<PaidElsewhere | undefined> {
  const { status, newFDAmount = amount } = await readTopUpStatus();
  const isMade = isPaid.includes(status);
  if (isMade) renewDeposits();
  if (isMade ? newFDAmount !== amount : status !== 'PAYMENT_PENDING') return undefined;
  return { name: nameOf(newFDAmount), isMade };
}
