/*
 * Builds one status event for each call, with a fixed status key and optional extra fields.
 */
import { EventLogger } from '../../../../core/logging/EventLogger';

export const logApproval = (
  statusValue: string,
  acsTransactionId: string,
  extra: { controls?: string } = {},
) => EventLogger.statusEvent({ statusKey: 'SWIPE_TO_PAY', statusValue, acsTransactionId, ...extra });
