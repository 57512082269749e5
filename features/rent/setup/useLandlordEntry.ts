import { useEffect, useState } from 'react';
import { lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { checkMobileNumber } from '../../../core/validators/checkMobileNumber';
import { isValidPan } from '../../../core/validators/pan';
import type { LandlordEntry } from '../pan/landlordPan';

const isWhole = (text: string) => text.length >= 10;

/** Returns the error message for a customer who has entered their own name, PAN or number instead of the landlord's. */
export const ownEntry = (what: string) => `This is your own ${what}. Please enter your landlord’s ${what}.`;

/**
 * Returns the customer's name in lower case, to compare it with the landlord's. Customers can't pay rent to themselves.
 */
const ownName = () =>
  `${(GLOBAL_DATA.firstName ?? '').toLowerCase()} ${(GLOBAL_DATA.lastName ?? '').toLowerCase()}`;

export function useLandlordEntry() {
  const [entry, setEntry] = useState<LandlordEntry>({ name: '', pan: '', mobile: '' });
  const phoneNo = useParams('LandlordDetails')?.phoneNo;
  const enter = (more: Partial<LandlordEntry>) => setEntry((known) => ({ ...known, ...more }));
  useEffect(() => {
    if (phoneNo) setEntry((known) => ({ ...known, mobile: lastTenDigits(phoneNo) }));
  }, [phoneNo]);

  const { name, pan, mobile } = entry;
  const panVerdict = isValidPan(pan, 'pan');
  const mobileVerdict = checkMobileNumber({ mobileNumber: mobile });
  const isOwnName = name === ownName();
  const isOwnMobile = mobile === GLOBAL_DATA.mobileNumber;
  const canConfirm =
    name.trim() !== '' && !panVerdict.isError && !mobileVerdict.isError && !isOwnName && !isOwnMobile;
  return {
    entry,
    enter,
    canConfirm,
    // Shows an error only when the value is complete, so that no error appears while the customer is typing.
    panError: isWhole(pan) ? panVerdict.errMsg : null,
    nameError: isOwnName ? ownEntry('name') : null,
    mobileError: isOwnMobile ? ownEntry('mobile number') : isWhole(mobile) ? mobileVerdict.errMsg : null,
  };
}
