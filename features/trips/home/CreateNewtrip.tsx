import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Icon } from '../../../ui/icons/Icon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { logTripAction } from '../logTripAction';
import { EntryCard } from './EntryCard';

/** Where a new trip begins. */
export function CreateNewtrip() {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const begin = () => {
    logTripAction(pageName, 'CreateNewTrip');
    navigation.navigate('SelectDestination');
  };
  return (
    <View style={styles.section}>
      <SectionTitle title="Create a new trip" />
      <EntryCard text="Where are you planning to travel?" badgeColor={THEME.bg_blue_fd} onPress={begin}>
        <Icon name="add" size={16} color={THEME.text_white} strokeWidth={3} />
      </EntryCard>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.sm } });
