/*
 * Derives the customer's UPI identity for the management state from an SDK session, without
 * changing the session. `noIdentity` has the same fields with empty values.
 */
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { isTrue } from '../../paymentSdk/sdkMessages';
import type { UpiSession } from '../bridge/sessionToken';
import type { UpiManagementData } from './UpiManagement';

type Identity = Pick<
  UpiManagementData,
  'upiNumber' | 'isMobileUpiNumber' | 'showUpiNumber' | 'upiId' | 'upiIdList' | 'showScanAndPayButton'
>;

export const noIdentity: Identity = {
  upiNumber: undefined,
  isMobileUpiNumber: false,
  showUpiNumber: false,
  upiId: undefined,
  upiIdList: [],
  showScanAndPayButton: false,
};

/** Returns the customer's UPI ID and UPI number from the SDK's session. */
export function identityOf({ vpaAccounts, upiNumbers = [] }: UpiSession, mobileNumber: string): Identity {
  const active = upiNumbers.filter(({ upiNumberStatus }) => upiNumberStatus === 'ACTIVE');
  const isMobileUpiNumber = active.some(({ upiNumber }) => upiNumber === mobileNumber);
  // The mobile number wins over other active numbers, whatever its position, and only it is
  // masked. Without any active number, the result is undefined and `showUpiNumber` becomes true.
  const upiNumber = isMobileUpiNumber ? getMaskedNumber(mobileNumber) : active[0]?.upiNumber;
  // Without a primary account, `upiId` is undefined and the scan button stays hidden, even if
  // `upiIdList` has entries.
  const upiId = vpaAccounts.find(({ account }) => isTrue(account.isPrimary))?.vpa;
  return {
    upiNumber,
    isMobileUpiNumber,
    showUpiNumber: upiNumber === undefined,
    upiId,
    upiIdList: [...new Set(vpaAccounts.map(({ vpa }) => vpa))],
    showScanAndPayButton: upiId !== undefined,
  };
}
