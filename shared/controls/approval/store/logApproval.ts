import { EventLogger } from '../../../../core/logging/EventLogger';

/** Follows one approval, by the id of its purchase. */
export const logApproval = (
  statusValue: string,
  acsTransactionId: string,
  extra: { controls?: string } = {},
) => EventLogger.statusEvent({ statusKey: 'SWIPE_TO_PAY', statusValue, acsTransactionId, ...extra });
