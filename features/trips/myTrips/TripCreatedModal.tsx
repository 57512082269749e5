import { StyleSheet } from 'react-native';
import { Button } from '../../../ui/buttons/Button';
import { Confetti } from '../../../ui/Confetti';
import { Dialog } from '../../../ui/sheets/Dialog';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TripIllustration } from '../TripIllustration';
import { useMyTripsStore } from '../trip/useMyTripsStore';

/** Dialog that congratulates the customer once after a trip was created. */
export function TripCreatedModal({ onGreeted }: { onGreeted: () => void }) {
  const { isNewTripCreated, setNewTripCreated } = useMyTripsStore();
  const close = () => setNewTripCreated(false);
  return (
    <Dialog
      isVisible={isNewTripCreated}
      onClose={close}
      entrance="fade"
      backdropColor={`${THEME.bg_black}B3`}
      label="Bon Voyage!"
      // Calls `onGreeted` only if the customer has closed the dialog. If the customer has left the page instead, the
      // dialog opens again on the next visit.
      onHidden={() => !useMyTripsStore.getState().isNewTripCreated && onGreeted()}
      boxStyle={styles.card}
    >
      <Confetti height={220} />
      <TripIllustration width={200} />
      <VynText size="r" fontStyle="semiBold" accessibilityRole="header">
        Bon Voyage!
      </VynText>
      <VynText>Yay... Your Trip is created successfully!</VynText>
      <Button text="Done" shadow={false} onPress={close} />
    </Dialog>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 18, overflow: 'hidden' } });
