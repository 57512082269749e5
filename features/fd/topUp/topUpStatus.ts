import { needed } from '../../../core/errors/basicValidators';
import { textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { CreditLimitIncreaseState } from '../../../shared/card/banners/CreditLimitIncreaseState';
import { FdApiService } from '../FdApiService';
import { type OrderState, unsettledOrders } from '../payment/orders';

/** How far more money for the deposit has got. */
export interface TopUpStatus {
  status: string;
  /** The card's limit with it. */
  newFDLimit?: number;
  /** What was confirmed. */
  newFDAmount?: number;
}

export const readTopUpStatus = (): Promise<TopUpStatus> =>
  new FdApiService(API_URLS.fd_cli_status, {
    pathParams: '/',
    queryParams: { token: CreditLimitIncreaseState.token || 'null', isTopUp: true },
    validator: (answer) => ({
      status: needed(textAt('status', answer), 'status'),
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
const toProfile: Lead = (navigation) => navigation.replace('Profile');

/** Where a top-up that is under way goes on. A status without an entry leaves the customer on the page. */
const ways = {
  LimitIncreaseLandingPage: {
    FD_CONFIRMED_BY_CUSTOMER: pay(),
    REFUNDED: pay(true),
    PAYMENT_PENDING: waitForPayment,
    PAYMENT_RECEIVED: waitForBank,
    FD_PENDING: waitForBank,
    FD_CREATED: (navigation) => navigation.replace('PostIncreaseFD'),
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

/** A payment that only the company knows of is unsettled too: whoever pays again is asked whether they mean it. */
export function notePayment({ status }: TopUpStatus): void {
  const known = unsettledOrders.topUp;
  if (known?.txnId) return;
  if (status === 'PAYMENT_PENDING') unsettledOrders.topUp = {};
  // A transfer may still come in.
  else if (!known?.isTransfer || isPaid.includes(status)) unsettledOrders.topUp = null;
}

/** The payment of a top-up that this session knows no order of. */
export async function askTopUpPayment(): Promise<OrderState> {
  const { status } = await readTopUpStatus();
  if (isPaid.includes(status)) return { status: 'SUCCESS', txnId: '' };
  return { status: status === 'PAYMENT_PENDING' ? 'PENDING' : 'CREATED', txnId: '' };
}
