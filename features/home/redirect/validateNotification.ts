import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Whoever uses the app for UPI only has no other pages. */
export const validateNotification = (redirectionType: unknown): boolean =>
  GLOBAL_DATA.skipToUpi !== 'APPROVED' || redirectionType === 'UPI' || redirectionType === 'WEB';
