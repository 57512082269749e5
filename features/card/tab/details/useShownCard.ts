import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { useCardControls } from '../../../controls/useCardControls';
import type { CardDetails } from '../../details/CardDetails';
import { CardDetailsList } from '../../details/CardDetailsList';

/** The card that the customer has chosen, else the primary one. */
export function useShownCard(): CardDetails | undefined {
  const selected = useCardControls((state) => state.cardControlsUiData.selectedNetwork);
  const setSelectedCardNetwork = useCardControls((state) => state.setSelectedCardNetwork);
  // A lock, an activation or a new card elsewhere shows on the return to the tab at the latest.
  useIsFocused();
  useSession((data) => data.cardStatus[0]);

  const list = new CardDetailsList();
  const chosen = list.getAllCardsList().find(({ network }) => network === selected);
  const card = chosen ?? list.getPrimaryCardDetails();
  const network = card?.network;
  useEffect(() => {
    if (network) setSelectedCardNetwork(network);
  }, [network, setSelectedCardNetwork]);
  return card;
}
