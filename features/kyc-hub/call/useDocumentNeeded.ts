import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { idAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { consumeKycError } from '../consumeKycError';
import { KycAPI } from '../KycAPI';
import { deltaObj } from './deltaObj';

/** The personal details that the applicant gave earlier, by field, and whether they were confirmed. */
export function useDocumentNeeded() {
  const navigation = useNavigation();
  const [deltaData, setDeltaData] = useState<Record<string, string> | null>(null);
  const [showConfimationModal, setShowConfimationModal] = useState(false);
  const isHere = useRef(true);

  useEffect(() => {
    isHere.current = true;
    KycAPI.getDeltaDetails()
      .then((answer) => {
        const given = Object.keys(deltaObj).flatMap((field) => {
          const value = idAt(field, answer);
          return value === undefined ? [] : [[field, value]];
        });
        setDeltaData(Object.fromEntries(given));
      })
      .catch((error) => {
        if (isSessionExpired(error) || !isHere.current) return;
        consumeKycError({
          error,
          showMessage: true,
          navigationCallBack: () => navigation.navigate('KycLandingPage'),
        });
      });
    return () => {
      isHere.current = false;
    };
  }, [navigation]);

  return {
    deltaData,
    loading: deltaData === null,
    showConfimationModal,
    handleModalAction: (action: 'OPEN' | 'CLOSE') => setShowConfimationModal(action === 'OPEN'),
    handleProceed: () => navigation.navigate('DocumentNeeded'),
  };
}
