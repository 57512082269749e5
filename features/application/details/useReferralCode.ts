import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { isMigrationOffer } from '../../../core/session/migrationOffer';
import { sendReferral } from '../../../shared/application/sendReferral';

const FEATURE = 'CARD_REF';

const report = (funcName: string, page: string) => (error: unknown) => {
  if (!isSessionExpired(error)) sendErrorToFirebase(`${funcName} in ${page}, ${error}`);
};

/** Checks if the applicant should be asked for a friend's referral code, and sends the code to the backend. */
export function useReferralCode() {
  const [showReferralCodeContainer, setShown] = useState(true);
  const acceptedCode = useRef('');

  useEffect(() => {
    if (isMigrationOffer()) return;
    apiFetchInstance(`${API_URLS.referralStatus}/?featureName=${FEATURE}`, 'GET').then(
      ({ status, data }) => status === 200 && setShown(booleanAt('isValidAssociation', data) ?? false),
      report('Error in getReferralCodeStatus', 'OccupationType index'),
    );
  }, []);

  /** Sends the referral code in the background, because the applicant can continue even if the request fails. */
  const postReferralUserData = (referralCode: string) => {
    // If the backend has already accepted the code, the code isn't sent again when the applicant returns to this form.
    if (!showReferralCodeContainer || !referralCode || referralCode === acceptedCode.current) return;
    sendReferral({
      referralCode,
      featureName: FEATURE,
      source: 'QUORVEL',
      isReferralThroughCode: true,
    }).then(
      (isTaken) => {
        if (isTaken) acceptedCode.current = referralCode;
      },
      report('Error postReferralUserData', 'OccupationTypeScreen'),
    );
  };

  return { showReferralCodeContainer, postReferralUserData };
}
