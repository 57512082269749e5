import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { idAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';

/** A standing instruction by which a merchant debits the card. */
export interface CardMandate {
  /** Of the row in a list. */
  id: string;
  mandate_id: string;
  merchant?: string;
  merchantLogo?: string;
  category?: string;
  amount?: number;
  /** The most that one debit may take without being asked for. */
  max_amount?: number;
  /** Only "activated" is active. */
  status?: string;
  custNickName: string;
  /** "Renews in 3 days" */
  mandateRenewal?: string;
  startdate?: string;
  frequency?: string;
  /** How many of these lie between two debits. */
  interval?: number;
  /** The gateway that holds it. */
  mandaterequest?: string;
  isOptIn?: undefined;
}

/** A debit that waits for the customer's yes. */
export interface WaitingDebit extends Omit<CardMandate, 'isOptIn'> {
  isOptIn: true;
  notification_id: string;
  /** "7 March" */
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
    interval: numberAt('interval', record),
    mandaterequest: stringAt('mandaterequest', record),
  };
}

export function waitingDebitOf(mandate: CardMandate, request: unknown): WaitingDebit {
  const [day, month] = [numberAt('debit_day', request), numberAt('debit_month', request)];
  return {
    ...mandate,
    isOptIn: true,
    notification_id: idAt('notification_id', request) ?? '',
    // Nobody names the year; in this one February has 29 days.
    afaTime: day && month ? formatDateToDayOfMonthAndMonthName(new Date(2024, month - 1, day)) : '',
    mandateAmount: amountAt('amount', request),
  };
}
