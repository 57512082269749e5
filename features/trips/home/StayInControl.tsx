/*
 * Shows a titled row that opens the `QuorvelControls` page. The row passes `VynTripsHome` as
 * `calledFrom`, a fixed value that doesn't follow the current route, so using this section on
 * another page would still report the travel planner's home page.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';

/** Section with a link to the card's usage controls for payments abroad. */
export function StayInControl() {
  const navigation = useNavigation();
  return (
    <View style={styles.section}>
      <SectionTitle title="Stay in Control" />
      <ActionRow
        icon="language"
        title="Manage international transaction controls"
        onPress={() => navigation.navigate('QuorvelControls', { calledFrom: 'VynTripsHome' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.sm } });
