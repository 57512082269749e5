/*
 * Prepares pending mandates for display by attaching the texts that a mandate card shows. Missing
 * names fall back from payee to mandate name to "Autopay". `Object.assign` writes `uiData` into
 * the mandates themselves, so the returned array is new but holds the caller's objects, and
 * holders of the old list see the change too.
 */
import { getFormattedDate } from '../../../core/helpers/dates';
import { stringAt } from '../../../core/helpers/lookups';
import type { PendingRequest } from './upiRunners';

/**
 * The three dates share one input format, so callers choose only the output format.
 */
const dateOf = (date: string | undefined, format: string) =>
  getFormattedDate({ date: date ?? '', dateFormat: 'YYYY/MM/DD', format });

/** Adds `uiData`, the formatted texts of the mandate card, to each mandate. */
export const formatMandateList = (list: readonly PendingRequest[]) =>
  list.map((mandate) =>
    Object.assign(mandate, {
      uiData: {
        name: stringAt('payeeName', mandate) ?? stringAt('mandateName', mandate) ?? 'Autopay',
        vpa: stringAt('payeeVpa', mandate) ?? '',
        amount: mandate.amount,
        expiry: dateOf(stringAt('expiry', mandate), 'MMM DD, YYYY hh:mm A'),
        infoList: [
          { label: 'Start Date', value: dateOf(stringAt('validityStart', mandate), 'MMM DD, YYYY') },
          { label: 'End Date', value: dateOf(stringAt('validityEnd', mandate), 'MMM DD, YYYY') },
          { label: 'Frequency', value: stringAt('recurrencePattern', mandate) ?? '' },
        ],
      },
    }),
  );
