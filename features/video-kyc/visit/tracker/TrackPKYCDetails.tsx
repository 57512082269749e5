import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { analytics } from '../../../../platform/analytics';
import { TopHeader } from '../../../../ui/headers/TopHeader';
import { Screen } from '../../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { TrackPKYCStatus } from './TrackPKYCStatus';
import { useTracking } from './useTracking';

/** All that has happened with the visit so far. */
export default function TrackPKYCDetails() {
  const navigation = useNavigation();
  const steps = useTracking();
  useEffect(() => analytics.event('Page_TrackPKYCDetails'), []);
  return (
    <Screen
      navigation={navigation}
      isLoading={!steps}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      hasSafeArea
    >
      <TopHeader text="Appointment Tracker" onBackPress={navigation.goBack} />
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        {steps?.length === 0 && (
          <VynText color={THEME.text_body_main}>Nothing has happened with your visit yet.</VynText>
        )}
        {steps && steps.length > 1 && <View style={styles.line} />}
        {steps?.map((item, index) => (
          <TrackPKYCStatus key={`${index} ${item.titleCode}`} item={item} />
        ))}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  line: {
    position: 'absolute',
    top: 50,
    bottom: 50,
    left: 27,
    width: 1,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#a6b1c0',
  },
});
