import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ExploreDestinationEntry } from '../home/ExploreDestinationEntry';
import { TripIllustration } from '../TripIllustration';
import { tripsTagData } from '../trip/tripLabels';

interface NoTripsHereProps {
  /** Status of the missing trips. Undefined if the customer has no trips at all. */
  status: 'UPCOMING' | 'COMPLETED' | undefined;
  /** True if the backend has confirmed that there are no trips. */
  isKnown: boolean;
  /** True if the trips couldn't be loaded. The top of the page shows the error. */
  hasFailed: boolean;
}

/** Shown in place of an empty list of trips. Shows placeholders while the trips are loading. */
export function NoTripsHere({ status, isKnown, hasFailed }: NoTripsHereProps) {
  if (!isKnown) return hasFailed ? null : <Placeholders />;
  if (status)
    return (
      <VynText color="inactive" style={styles.text}>
        {tripsTagData(status)?.emptyText}
      </VynText>
    );
  return (
    <View style={styles.sections}>
      <ExploreDestinationEntry />
      <View style={styles.middle}>
        <TripIllustration />
        <VynText color="inactive">You haven't created any trips yet</VynText>
      </View>
    </View>
  );
}

const Placeholders = () => (
  <View role="status" aria-busy aria-label="Loading" style={styles.rows}>
    {[0, 1, 2].map((row) => (
      <View key={row} style={styles.row}>
        <Skeleton style={styles.half} />
        <Skeleton style={styles.half} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  text: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', lineHeight: 22 },
  sections: { gap: DIMENSIONS.SPACING.l },
  middle: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  rows: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.m },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  half: { flex: 1, height: 40, borderRadius: 8 },
});
