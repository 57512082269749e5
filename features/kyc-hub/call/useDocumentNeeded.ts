/*
 * Fetches the details once on mount, reduces them to the fields of `deltaObj` and hands them to
 * the page together with the dialog's state. If the request fails, `deltaData` stays null and
 * `loading` stays true, and the way out is the error handling.
 */
import { useEffect, useState } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { consumeKycError } from '../../../shared/kyc-hub/consumeKycError';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { deltaObj } from './deltaObj';

/**
 * Loads the personal details that the applicant has entered earlier, and asks the applicant to check them before the
 * video call.
 */
export function useDocumentNeeded() {
  const navigation = useNavigation();
  const [deltaData, setDeltaData] = useState<Record<string, string> | null>(null);
  const [showConfimationModal, setShowConfimationModal] = useState(false);

  useEffect(() => {
    KycAPI.getDeltaDetails()
      .then((answer) => {
        const given = Object.keys(deltaObj).flatMap((field) => {
          const value = idAt(field, answer);
          // `flatMap` removes one array level: an empty array drops the field, and the nested pair
          // adds one entry. Starting from `deltaObj` keeps its display order and leaves out other
          // fields of the answer.
          return value === undefined ? [] : [[field, value]];
        });
        setDeltaData(Object.fromEntries(given));
      })
      .catch((error) =>
        navigation.whenFocused(() =>
          consumeKycError({
            error,
            showMessage: true,
            navigationCallBack: () => navigation.navigate('KycLandingPage'),
          }),
        ),
      );
  }, [navigation]);

  return {
    deltaData,
    loading: deltaData === null,
    showConfimationModal,
    handleModalAction: (action: 'OPEN' | 'CLOSE') => setShowConfimationModal(action === 'OPEN'),
    handleProceed: () => navigation.navigate('DocumentNeeded'),
  };
}
