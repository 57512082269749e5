import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { CardDetails } from '../../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { useCardControls } from '../../../../shared/controls/useCardControls';

/** The card that the customer has chosen, else the primary one. */
export function useShownCard(): CardDetails | undefined {
  const selected = useCardControls((state) => state.cardControlsUiData.selectedNetwork);
  const setSelectedCardNetwork = useCardControls((state) => state.setSelectedCardNetwork);
  // A lock shows at once; an activation or a new card on the return to the tab.
  useCardControls((state) => state.locks);
  useIsFocused();

  const list = new CardDetailsList();
  const chosen = list.getAllCardsList().find(({ network }) => network === selected);
  const card = chosen ?? list.getPrimaryCardDetails();
  const network = card?.network;
  useEffect(() => {
    if (network) setSelectedCardNetwork(network);
  }, [network, setSelectedCardNetwork]);
  return card;
}
