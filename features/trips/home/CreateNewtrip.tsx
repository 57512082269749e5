/*
 * Shows a titled card that starts the creation of a trip. `EntryCard` does the work on a tap: it
 * logs `CreateNewTrip` and then opens `SelectDestination`. Both `VynTripsHome` and `MyTrips`
 * render this section.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { EntryCard } from './EntryCard';

export const CreateNewtrip = () => (
  <View style={styles.section}>
    <SectionTitle title="Create a new trip" />
    <EntryCard
      text="Where are you planning to travel?"
      to="SelectDestination"
      action="CreateNewTrip"
      badgeColor={THEME.bg_blue_fd}
    >
      <Icon name="add" size={16} color={THEME.text_white} strokeWidth={3} />
    </EntryCard>
  </View>
);

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.sm } });
