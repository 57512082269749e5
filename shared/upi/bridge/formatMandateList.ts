import { getFormattedDate } from '../../../core/helpers/dates';
import { textAt } from '../../../core/helpers/lookups';
import type { PendingRequest } from './upiRunners';

const dateOf = (date: string | undefined, format: string) =>
  getFormattedDate({ date: date ?? '', dateFormat: 'YYYY/MM/DD', format });

/** Gives each mandate what its card shows. */
export const formatMandateList = (list: readonly PendingRequest[]) =>
  list.map((mandate) =>
    Object.assign(mandate, {
      uiData: {
        name: textAt('payeeName', mandate) ?? textAt('mandateName', mandate) ?? 'Autopay',
        vpa: textAt('payeeVpa', mandate) ?? '',
        amount: mandate.amount,
        expiry: dateOf(textAt('expiry', mandate), 'MMM DD, YYYY hh:mm A'),
        infoList: [
          { label: 'Start Date', value: dateOf(textAt('validityStart', mandate), 'MMM DD, YYYY') },
          { label: 'End Date', value: dateOf(textAt('validityEnd', mandate), 'MMM DD, YYYY') },
          { label: 'Frequency', value: textAt('recurrencePattern', mandate) ?? '' },
        ],
      },
    }),
  );
