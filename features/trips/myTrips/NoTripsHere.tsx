import { StyleSheet, View } from 'react-native';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ExploreDestinationEntry } from '../home/ExploreDestinationEntry';
import { TripIllustration } from '../TripIllustration';
import { tripsTagData } from '../trip/tripLabels';

interface NoTripsHereProps {
  /**
   * "UPCOMING" if the customer has no upcoming trips, "COMPLETED" if there are no completed trips. Undefined if the
   * customer has no trips at all.
   */
  status: 'UPCOMING' | 'COMPLETED' | undefined;
  /** False until the app knows which trips the customer has. */
  isKnown: boolean;
  /**
   * True if the trips couldn't be loaded. This component then renders nothing, because the top of the page shows the
   * error.
   */
  hasFailed: boolean;
}

/** Shown instead of a list of trips that is empty or still loading. */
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
