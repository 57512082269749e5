import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** Mandate that lets a merchant debit the card regularly. */
export interface CardMandate {
  /** Key of the row in the subscription list. */
  id: string;
  mandate_id: string;
  merchant?: string;
  merchantLogo?: string;
  category?: string;
  amount?: number;
  /** Maximum amount that the merchant can debit without the customer's approval. */
  max_amount?: number;
  /** The mandate is active only if the status is "activated". */
  status?: string;
  custNickName: string;
  /** Text about the next debit, for example "Renews in 3 days". */
  mandateRenewal?: string;
  startdate?: string;
  frequency?: string;
  /**
   * Number of periods between two debits. `frequency` is the period: with 3 and "MONTHLY", the merchant debits every
   * three months.
   */
  interval?: number;
  /** Payment gateway that manages the mandate. */
  mandaterequest?: string;
  isOptIn?: undefined;
}

/** Debit that needs the customer's approval. */
export interface WaitingDebit extends Omit<CardMandate, 'isOptIn'> {
  isOptIn: true;
  notification_id: string;
  /** Date of the debit, for example "7 March". */
  afaTime: string;
  mandateAmount?: number;
}

export const isActive = ({ status }: Pick<CardMandate, 'status'>): boolean => status === 'activated';

export function mandateOf(record: unknown): CardMandate {
  const mandate_id = idAt('mandate_id', record) ?? '';
  return {
    id: idAt('id', record) ?? mandate_id,
    mandate_id,
    merchant: stringAt('merchant', record),
    merchantLogo: stringAt('merchantLogo', record),
    category: stringAt('category', record),
    amount: amountAt('amount', record),
    max_amount: amountAt('max_amount', record),
    status: stringAt('status', record),
    custNickName: stringAt('custNickName', record) ?? '',
    mandateRenewal: stringAt('mandateRenewal', record),
    startdate: stringAt('startdate', record),
    frequency: stringAt('frequency', record),
    interval: amountAt('interval', record),
    mandaterequest: stringAt('mandaterequest', record),
  };
}

export function waitingDebitOf(mandate: CardMandate, request: unknown): WaitingDebit {
  const [day, month] = [amountAt('debit_day', request), amountAt('debit_month', request)];
  return {
    ...mandate,
    isOptIn: true,
    notification_id: idAt('notification_id', request) ?? '',
    // The backend sends no year. 2024 is a leap year, so 29 February is valid.
    afaTime: day && month ? formatDateToDayOfMonthAndMonthName(new Date(2024, month - 1, day)) : '',
    mandateAmount: amountAt('amount', request),
  };
}
