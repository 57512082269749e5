/*
 * Finds the old card first, because its tenant id and product are needed to request the deposits,
 * and then stores the converted result or the reason why there is none.
 */
import { useCallback, useEffect, useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { findOldCard } from '../../../../shared/repayment/oldCard/findOldCard';
import { MigrationApi } from '../closure/MigrationApi';
import { type DatatoMap, datatoMapOf } from './datatoMapOf';

type Read = DatatoMap | 'noOldCard' | 'unread';

/** Loads the closed FDs of the customer's previous card. `read` is undefined while they are loading. */
export function useFdDetails() {
  const navigation = useNavigation();
  const [read, setRead] = useState<Read>();

  const load = useCallback(async () => {
    // Clears the previous result, so a retry shows the loading state again.
    setRead(undefined);
    try {
      const card = await findOldCard();
      if (!card) return setRead('noOldCard');
      const deposits = await MigrationApi.getFdDetailsData(card.tenantId, card.product);
      // An empty list still counts as an answer and gives a summary in progress. A missing answer
      // leaves the flow instead.
      if (deposits) setRead(datatoMapOf(deposits));
      else navigation.leave();
    } catch (error) {
      // An expired session is neither logged nor shown as an error, and `read` stays undefined.
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(error);
      setRead('unread');
    }
  }, [navigation]);
  useEffect(() => {
    load();
  }, [load]);

  return { read, load };
}
