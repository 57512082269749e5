import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Screen } from '../../../ui/Screen';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

/** The planner's head without its tabs. */
const TabTopContainer = () => (
  <>
    <View style={styles.band} />
    <View style={styles.strip} />
  </>
);

/** Kept for what will celebrate a customer's trips. */
export default function TripsMilestone() {
  return (
    <Screen navigation={useNavigation()} barStyle="light-content" statusBgColor="#080E15">
      <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
        <TabTopContainer />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { width: SCREEN_WIDTH, height: 80, backgroundColor: THEME.tabs_top_primary },
  strip: {
    height: 16,
    marginTop: -16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: THEME.bg_white,
  },
});
