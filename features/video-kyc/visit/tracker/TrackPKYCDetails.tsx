import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { analytics } from '../../../../platform/analytics';
import { ScreenWithHeader } from '../../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { NoSteps } from './NoSteps';
import { TrackPKYCStatus } from './TrackPKYCStatus';
import { useTracking } from './useTracking';

/** Shows all steps and events of the agent's visit as a timeline. */
export default function TrackPKYCDetails() {
  const navigation = useNavigation();
  const steps = useTracking();
  useEffect(() => analytics.event('Page_TrackPKYCDetails'), []);
  return (
    <ScreenWithHeader title="Appointment Tracker" navigation={navigation} isLoading={!steps} hasSafeArea>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {steps?.length === 0 && <NoSteps />}
        {steps && steps.length > 1 && <View style={styles.line} />}
        {steps?.map((item, index) => (
          <TrackPKYCStatus key={`${index} ${item.titleCode}`} item={item} />
        ))}
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  // The view is twice as wide as its border. Otherwise, iPhones would draw a solid line instead of a dashed line.
  line: {
    position: 'absolute',
    top: 50,
    bottom: 50,
    left: 27,
    width: 2,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#a6b1c0',
  },
});
