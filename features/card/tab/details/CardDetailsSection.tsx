import { StyleSheet, View } from 'react-native';
import type { CardDetails } from '../../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { CardsToggle } from '../../../../shared/controls/CardsToggle';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { type CardRequest, CardView } from './CardView';

interface CardDetailsSectionProps {
  card?: CardDetails;
  request: CardRequest;
}

const keyOf = ({ network, cardToken, cardNumber }: CardDetails) =>
  `${network} ${cardToken} ${cardNumber?.slice(-4)}`;

/** Top of the card tab: the selected card, and a switch between cards if the customer has several. */
export const CardDetailsSection = ({ card, ...rest }: CardDetailsSectionProps) => (
  <View style={styles.section}>
    {card ? (
      <>
        {/*
         * The key mounts a new `CardView` for each card, so that the number of the previous card doesn't stay visible.
         */}
        <CardView key={keyOf(card)} card={card} {...rest} />
        <CardsToggle key={`of ${new CardDetailsList().getAllCardsNetworkList()}`} logoColorType="WHITE" />
      </>
    ) : (
      <VynText color="white" style={styles.none}>
        You don’t have a card yet. You’ll see your card here when it is ready.
      </VynText>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: DIMENSIONS.SPACING.m,
    paddingTop: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
    backgroundColor: THEME.tabs_top_primary,
  },
  none: { marginVertical: DIMENSIONS.SPACING.xxl, paddingHorizontal: DIMENSIONS.SPACING.l },
});
