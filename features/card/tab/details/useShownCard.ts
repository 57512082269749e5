import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { CardDetails } from '../../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { useCardControls } from '../../../../shared/controls/useCardControls';

/** Returns the card that the card tab shows: the selected card, or the primary card if none is selected. */
export function useShownCard(): CardDetails | undefined {
  const selected = useCardControls((state) => state.cardControlsUiData.selectedNetwork);
  const setSelectedCardNetwork = useCardControls((state) => state.setSelectedCardNetwork);
  // The return values of these two hooks aren't needed. The hooks only re-render the component, because the list of
  // cards may have changed after a card was locked, or while another page was open.
  useCardControls((state) => state.locks);
  useIsFocused();

  const list = new CardDetailsList();
  const card = list.findCard(selected) ?? list.getPrimaryCardDetails();
  const network = card?.network;
  useEffect(() => {
    if (network) setSelectedCardNetwork(network);
  }, [network, setSelectedCardNetwork]);
  return card;
}
