import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logTripAction } from '../logTripAction';
import { EntryCard } from './EntryCard';

/** What the planner is good for, told as a story. */
export function VynTripsStoryBanner() {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const open = () => {
    logTripAction(pageName, 'StoryBannerClick');
    navigation.navigate('VynTripsStory');
  };
  return (
    <View style={styles.section}>
      <VynText size="s" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        Unlock the{' '}
        <VynText size="s" fontStyle="bold" color="primary">
          Vynderlust
        </VynText>{' '}
        in you!
      </VynText>
      <EntryCard text="Why travel with VynTrips" backgroundColor={THEME.bg_blue_tint} onPress={open}>
        <Icon name="chevron-right" size={16} color={THEME.color_spends} />
      </EntryCard>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  title: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
