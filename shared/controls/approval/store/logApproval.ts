import { EventLogger } from '../../../../core/logging/EventLogger';

/** Logs an event of an approval with the id of its purchase. */
export const logApproval = (
  statusValue: string,
  acsTransactionId: string,
  extra: { controls?: string } = {},
) => EventLogger.statusEvent({ statusKey: 'SWIPE_TO_PAY', statusValue, acsTransactionId, ...extra });
