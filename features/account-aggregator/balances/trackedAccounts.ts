import { required } from '../../../core/errors/basicValidators';
import { createTrackBalanceError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { formatDate } from '../../../core/helpers/dates';
import { idAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt, sumRupees } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

const service = services.AccountAggregator;

/** Formats a time in the phone's time zone: "05/03/2026 01:30 PM". Returns "" if the field isn't a valid time. */
function timeAt(path: string, record: unknown): string {
  const date = new Date(stringAt(path, record) ?? '');
  return Number.isNaN(date.getTime()) ? '' : formatDate(date, 'DD/MM/YYYY hh:mm A');
}

/** Account at another bank that the customer has shared with this app. */
export interface TrackedAccount {
  /**
   * Id of the customer's consent for this account. The request for the transactions needs `consentId` and
   * `linkedRefNumber`.
   */
  consentId?: string;
  linkedRefNumber?: string;
  bankName: string;
  maskedAccNumber: string;
  /** Balance in rupees. Negative for an overdraft, undefined if the bank hasn't sent it. */
  balance?: number;
  lastUpdatedAt: string;
  logo?: string;
}

const accountOf = (record: Record<string, unknown>): TrackedAccount => ({
  consentId: idAt('consentHandle', record),
  linkedRefNumber: idAt('linkRefNumber', record),
  bankName: stringAt('fipName', record) ?? 'Bank account',
  maskedAccNumber: stringAt('maskedAccNumber', record) ?? '',
  balance: numberAt('balance', record) ?? amountAt('balance', record),
  lastUpdatedAt: timeAt('fetchedAt', record),
  logo: stringAt('logo', record),
});

export const accountsBalances = createQuery({
  request: () =>
    new APIService(API_URLS.fiAccountBalances, {
      service,
      validator: (answer) => required(objectsAt('accounts', answer), 'accounts').map(accountOf),
    }).sendRequest(),
});

/** Returns the total of all balances. Undefined if a balance is unknown, because the total would be wrong. */
export const totalBalanceOf = (accounts: readonly TrackedAccount[]): number | undefined =>
  accounts.some(({ balance }) => balance === undefined)
    ? undefined
    : sumRupees(accounts.map(({ balance }) => balance));

export interface BankTransaction {
  narration: string;
  amount?: number;
  /** Payment method, such as UPI. */
  mode: string;
  date: string;
  /** Arrow for incoming or outgoing money. Undefined if the bank hasn't sent the direction. */
  icon?: { name: IconName; color: string };
  amountColor: string;
}

const looks: Readonly<Record<string, Pick<BankTransaction, 'icon' | 'amountColor'>>> = {
  DEBIT: { icon: { name: 'arrow-upward', color: '#E13535' }, amountColor: THEME.text_black },
  CREDIT: {
    icon: { name: 'arrow-downward', color: THEME.state_success },
    amountColor: THEME.state_success,
  },
};

/**
 * Returns the icon and colour for a transaction type. Only "CREDIT" may look like income, not other types such as "TDS"
 * or "INSTALLMENT".
 */
function lookOf(type = '') {
  return Object.hasOwn(looks, type) ? looks[type] : { amountColor: THEME.text_black };
}

const transactionOf = (record: Record<string, unknown>): BankTransaction => ({
  narration: stringAt('narration', record) ?? '',
  amount: amountAt('amount', record),
  mode: stringAt('mode', record) ?? '',
  date: timeAt('transactionTimestamp', record),
  ...lookOf(stringAt('type', record)?.toUpperCase()),
});

/** Returns the query for an account's transactions. They are only refetched when the customer presses "Refresh". */
export const transactionsOf = memoize((queryParams: { consentHandlerId: string; linkedRef: string }) =>
  createQuery({
    async request() {
      const missing = [
        ...(queryParams.consentHandlerId ? [] : ['consentId']),
        ...(queryParams.linkedRef ? [] : ['linkedRefNumber']),
      ];
      if (missing.length > 0)
        throw createTrackBalanceError(
          `${missing.join(', ')} in getTransactions`,
          errorNames.MissingArguments,
        );
      return new APIService(API_URLS.fiAccountAndTransactions, {
        service,
        queryParams,
        validator: (answer) => required(objectsAt('transactions', answer), 'transactions').map(transactionOf),
      }).sendRequest();
    },
  }),
);
