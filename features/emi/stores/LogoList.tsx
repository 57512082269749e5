/*
 * Shows the offers of a store as a horizontal strip of logos that works like a radio group. The
 * parent owns the selection: it passes `picked` and gets the pressed offer through `pick`. A press
 * is logged before it is passed on.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { logStorePress } from '../../../shared/nearby/stores/logStoreEvent';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';

type Details = Record<string, unknown>;

interface LogoListProps {
  offers: readonly Details[];
  picked?: Details;
  pick: (offer: Details) => void;
}

/**
 * Undefined if there is no offer or it has no ID. The list then uses the offer's position as the
 * key.
 */
const idOf = (offer?: Details) => stringAt('offerUUId', offer);

export const LogoList = ({ offers, picked, pick }: LogoListProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.logos}
  >
    {offers.map((offer, index) => {
      // Compares IDs and not objects, so the mark stays on the right logo even if the parent holds
      // another copy of the offer.
      const isPicked = idOf(offer) === idOf(picked);
      return (
        <Touchable
          key={idOf(offer) ?? index}
          role="radio"
          label={stringAt('metaData.data.merchantName', offer) ?? `Offer ${index + 1}`}
          state={{ checked: isPicked }}
          onPress={() => {
            logStorePress('EmiStoreDetails', 'AvailableOfferClick', {
              offerID: idAt('metaData.data.offerId', offer),
            });
            pick(offer);
          }}
          style={styles.offer}
        >
          <VynStoreImage uri={stringAt('metaData.data.logUrl', offer)} containerStyle={styles.logo} />
          <View style={[styles.bar, isPicked && styles.picked]} />
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * Each logo has a bar below it, white unless the offer is picked, so picking an offer changes a
 * colour and not the layout. `flexGrow: 0` keeps the strip from taking up spare height. The logo's
 * radius of 24 is half of its size, which makes it a circle.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, width: SCREEN_WIDTH },
  logos: {
    gap: DIMENSIONS.SPACING.r,
    paddingHorizontal: (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
  },
  offer: { gap: DIMENSIONS.SPACING.xs },
  logo: { width: 48, height: 48, borderRadius: 24 },
  bar: { width: 48, height: 3, backgroundColor: THEME.bg_white },
  picked: { backgroundColor: THEME.bg_button },
});
