import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { KydStatusCases } from '../../../../shared/kyc-hub/KydStatusCases';
import { readCuring } from '../../../../shared/kyc-hub/readCuring';

/**
 * Fetches the KYC restriction of the card, with the link to the page where the customer can complete the KYC. Returns
 * null if the card isn't restricted.
 */
async function readRestriction() {
  const curing = await readCuring();
  const details = curing && KydStatusCases[curing.status]?.additionalDetails;
  return details && details.show !== false ? { ...curing, details } : null;
}

export type Restriction = NonNullable<Awaited<ReturnType<typeof readRestriction>>>;

/** Returns the KYC restriction of the card. Null if there is none, undefined while this is unknown. */
export function useCuring(): Restriction | null | undefined {
  const [restriction, setRestriction] = useState<Restriction | null>();
  useEffect(() => {
    readRestriction().then(setRestriction, (error) => {
      if (!isSessionExpired(error)) sendErrorToFirebase(error);
    });
  }, []);
  return restriction;
}
