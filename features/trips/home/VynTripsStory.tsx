/*
 * Plays a fixed set of slides as a page of its own, with the status bar turned off.
 * `StoryContainer` runs the slides, and `navigation.leave` is its finish handler, so this page
 * keeps no state.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { StoryContainer } from '../../../shared/stories/StoryContainer';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';

/**
 * Defined outside the component, so that each render passes the same array to `StoryContainer`.
 */
const slides = ['destinations', 'costs', 'money', 'card'];

/** Story that explains the benefits of the travel planner in several slides. */
export default function VynTripsStory() {
  const navigation = useNavigation();
  return (
    <Screen navigation={navigation} showStatusBar={false}>
      <StoryContainer
        visible
        images={slides}
        duration={50}
        barStyle={{ barInActiveColor: THEME.bg_grey, barActiveColor: THEME.tabs_top_primary, barHeight: 5 }}
        containerStyle={styles.page}
        calledFrom="vynTrips"
        onFinish={navigation.leave}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
