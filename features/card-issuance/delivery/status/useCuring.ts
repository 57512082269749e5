import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { KydStatusCases } from '../../../../shared/kyc-hub/KydStatusCases';
import { readCuring } from '../../../../shared/kyc-hub/readCuring';

/** What the KYC holds back, and where that is lifted; null for a card without such a restriction. */
async function readRestriction() {
  const curing = await readCuring();
  const details = curing && KydStatusCases[curing.status]?.additionalDetails;
  return details && details.show !== false ? { ...curing, details } : null;
}

export type Restriction = NonNullable<Awaited<ReturnType<typeof readRestriction>>>;

/** Undefined while nobody knows. */
export function useCuring(): Restriction | null | undefined {
  const [restriction, setRestriction] = useState<Restriction | null>();
  useEffect(() => {
    readRestriction().then(setRestriction, (error) => {
      if (!isSessionExpired(error)) sendErrorToFirebase(error);
    });
  }, []);
  return restriction;
}
