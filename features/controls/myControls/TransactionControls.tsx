import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { CardDetails } from '../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { CardsToggle } from '../../../shared/controls/CardsToggle';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { THEME } from '../../../ui/theme/THEME';
import { CardLockRow } from './CardLockRow';
import { CardPinBar } from './CardPinBar';
import { ChannelSections } from './ChannelSections';
import { ControlsPage } from './ControlsPage';
import { ControlsSection } from './ControlsSection';

/**
 * Returns the first non-empty value of `asked` if the customer has a card of this network. Otherwise returns the
 * network of the customer's first card. `asked` can contain any text, because its values can come from deep links.
 */
function chosenNetwork(...asked: (string | undefined)[]): CardNetwork | undefined {
  const networks = new CardDetailsList().getAllCardsNetworkList();
  return networks.find((network) => network === asked.find(Boolean)) ?? networks[0];
}

/** Page with all controls of a card. Customers with several cards can choose the card at the top. */
export default function TransactionControls() {
  const navigation = useNavigation();
  const params = useParams('TransactionControls');
  const asked = chosenNetwork(params?.network, params?.cardNetwork);
  const selected = useCardControls((state) => state.cardControlsUiData.selectedNetwork);

  useEffect(() => EventLogger.pageEvent({ pageName: 'TransactionControls' }), []);
  useEffect(() => {
    const { setSelectedCardNetwork, getAllCardStatus } = useCardControls.getState();
    getAllCardStatus();
    if (asked) setSelectedCardNetwork(asked);
  }, [asked]);

  const cards = new CardDetailsList().getAllCardsList();
  const card = cards.find(({ network }) => network === selected);
  const toggle = cards.length > 1 && (
    <View style={styles.toggle}>
      <CardsToggle logoColorType={CardDetails.logoColorType.WHITE} network={asked} />
    </View>
  );

  return (
    <ControlsPage title="Quorvel Controls" onBack={navigation.goBack} top={toggle}>
      {card && (
        <>
          <ControlsSection title="Card Controls">
            <CardLockRow card={card} />
            <CardPinBar card={card} />
          </ControlsSection>
          <ChannelSections card={card} />
        </>
      )}
    </ControlsPage>
  );
}

const styles = StyleSheet.create({
  toggle: { borderRadius: 20, backgroundColor: THEME.tabs_top_primary },
});
