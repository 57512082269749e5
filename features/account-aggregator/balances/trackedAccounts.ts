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

/** "05/03/2026 01:30 PM", in the phone's own time; empty for what is no time. */
function timeAt(path: string, record: unknown): string {
  const date = new Date(stringAt(path, record) ?? '');
  return Number.isNaN(date.getTime()) ? '' : formatDate(date, 'DD/MM/YYYY hh:mm A');
}

/** An account at another bank whose balance the customer follows. */
export interface TrackedAccount {
  /** Under which consent its data was fetched. Without it or the next there are no transactions to be had. */
  consentId?: string;
  linkedRefNumber?: string;
  bankName: string;
  maskedAccNumber: string;
  /** Below 0 on an overdraft; undefined where the bank hasn't said. */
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

/** All followed accounts. */
export const accountsBalances = createQuery({
  request: () =>
    new APIService(API_URLS.fiAccountBalances, {
      service,
      validator: (answer) => required(objectsAt('accounts', answer), 'accounts').map(accountOf),
    }).sendRequest(),
});

/** Nothing where a bank hasn't said what is there: no sum is better than a wrong one. */
export const totalBalanceOf = (accounts: readonly TrackedAccount[]): number | undefined =>
  accounts.some(({ balance }) => balance === undefined)
    ? undefined
    : sumRupees(accounts.map(({ balance }) => balance));

export interface BankTransaction {
  narration: string;
  amount?: number;
  /** By which way the money went. */
  mode: string;
  date: string;
  /** Which way it went; none where the bank hasn't said. */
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

/** Banks also name a deposit's "TDS" or "INSTALLMENT", and what is no income must not look like it. */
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

/** What came and went on an account. It is asked for once, and again when the customer wants to know anew. */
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
