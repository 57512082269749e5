import { ScrollView, StyleSheet, View } from 'react-native';
import { objectsAt, stringAt } from '../../core/helpers/lookups';
import { VynButton } from '../../ui/buttons/VynButton';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface OfferDetailsModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: false) => void;
  /** Offer as it is in the backend's response. */
  offer: unknown;
}

/** Sheet with the description and the terms of an offer. The texts are in the offer itself or in its `metaData`. */
export function OfferDetailsModal({ isVisible, setIsVisible, offer }: OfferDetailsModalProps) {
  const close = () => setIsVisible(false);
  const find = (name: string) => stringAt(name, offer) ?? stringAt(`metaData.data.${name}`, offer);
  const terms =
    objectsAt('termsAndConditions', offer) ?? objectsAt('metaData.data.termsAndConditions', offer);
  return (
    <Drawer isVisible={isVisible} closeModal={close} label="Offer details" propagateSwipe>
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {find('merchantName') ?? 'Offer details'}
        </VynText>
        <VynText color={THEME.text_body_main}>{find('offerTitle') ?? find('offerShortTitle')}</VynText>
        <ScrollView style={styles.terms}>
          {(terms ?? []).map((term, place) => (
            // The index is a stable key, because the sequence of the terms never changes.
            <VynText key={`${place} ${term.title}`} size="xxs" textAlign="left" style={styles.term}>
              {`•  ${stringAt('title', term) ?? ''}`}
            </VynText>
          ))}
        </ScrollView>
        <VynButton text="Got It" onPress={close} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  terms: { width: '100%', maxHeight: SCREEN_HEIGHT * 0.4 },
  term: { paddingVertical: DIMENSIONS.SPACING.xs },
});
