/*
 * Shows the tracking number from the session together with the logo of the courier, if there is
 * one. The two come from different places: the number from the session data and the logo from the
 * parent.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { DeliveryCard } from './DeliveryCard';

/** Shows the courier and the tracking number. Renders nothing until the courier has picked up the card. */
export function CardDeliveryUpdatesView({ delPartnerLogo }: { delPartnerLogo?: string }) {
  const awbNumber = useSession((data) => data.awbNumber);
  // The number decides about the whole card: without it, even a known logo isn't shown. `String`
  // below turns the number into text, whatever type the session holds.
  if (!awbNumber) return null;
  return (
    <DeliveryCard title="Delivery Updates">
      <View style={styles.row}>
        <VynText color={THEME.text_gray}>AWB Number</VynText>
        <VynText fontStyle="bold" selectable>
          {String(awbNumber)}
        </VynText>
      </View>
      {delPartnerLogo && (
        <View style={styles.row}>
          <VynText color={THEME.text_gray}>Shipping Partner</VynText>
          <VynStoreImage uri={delPartnerLogo} width={32} containerStyle={styles.logo} />
        </View>
      )}
    </DeliveryCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { width: 32, height: 32 },
});
