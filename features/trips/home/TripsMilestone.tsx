import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Screen } from '../../../ui/Screen';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

/** Header for travel planner pages without tabs. Includes the rounded top edge of the page's content. */
const TabTopContainer = ({ onBackPress }: { onBackPress: () => void }) => (
  <>
    <View style={styles.band}>
      <TopHeader text="VynTrips" onBackPress={onBackPress} paddingBottom={false} />
    </View>
    <View style={styles.strip} />
  </>
);

/** Empty page for a future feature that celebrates the customer's trips. No other page opens it yet. */
export default function TripsMilestone() {
  const navigation = useNavigation();
  return (
    <Screen navigation={navigation} barStyle="light-content" statusBgColor={THEME.tabs_top_primary}>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
        <TabTopContainer onBackPress={navigation.goBack} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { width: SCREEN_WIDTH, minHeight: 80, paddingBottom: 24, backgroundColor: THEME.tabs_top_primary },
  strip: {
    height: 16,
    marginTop: -16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: THEME.bg_white,
  },
});
