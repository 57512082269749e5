import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { PkycAddressCard } from '../PkycAddressCard';
import { VkycAppointmentState } from '../VkycAppointmentState';
import { RescheduleButton } from './RescheduleButton';

/** Shows the address of the agent's visit, and a button to reschedule the visit as long as the bank allows this. */
export function PkycAddressReschedule() {
  const summary = VkycAppointmentState.useData(({ data }) => data);
  if (!summary) return null;
  return (
    <View style={styles.block}>
      <VynText fontStyle="bold" textAlign="left">
        Address
      </VynText>
      <PkycAddressCard description={summary.pickUpAddress.description} />
      <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
        Please confirm OTP with pick up Agent at the time of Pick up
      </VynText>
      <RescheduleButton {...summary} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: DIMENSIONS.SPACING.s, marginTop: DIMENSIONS.SPACING.s } });
