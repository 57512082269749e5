/*
 * Loads the document lists for a page and keeps them in its state. Each focus is logged, but once
 * the lists are there, no further request is made. After a failure `docs` is still null, so the
 * next focus tries again.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../../core/requests/fetchWithRetry';
import { logVisitPage } from '../logVisitPage';
import { getDocsList, type ProofDocs } from './proofDocs';

/** Fetches the documents that the applicant can choose from. Returns null while they are loading. */
export function useProofDocs(url: string): ProofDocs | null {
  const navigation = useNavigation();
  const [docs, setDocs] = useState<ProofDocs | null>(null);

  useFocusEffect(() => {
    logVisitPage('PkycDocumentSelection');
    if (docs) return;
    // Keeps a late failure from opening the error page over another page. A late success is still
    // stored.
    let isInFront = true;
    fetchWithRetry(() => getDocsList(url))
      .then(setDocs)
      .catch((error) => {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in getDocList in PkycDocumentSelection ${error}`);
        if (isInFront) navigation.navigate('ErrorScreen');
      });
    return () => {
      isInFront = false;
    };
  });

  return docs;
}
