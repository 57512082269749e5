/*
 * Loads the top destinations and shows them as a horizontal strip that snaps from card to card.
 * `QueryContent` receives the placeholder, the failure flag and the retry function, and the list
 * is passed to it only once there is data. An empty result removes the whole section, including
 * its title.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { DESTINATION_HEIGHT, DestinationCountryCard } from '../destinations/DestinationCountryCard';
import { topDestinations } from '../destinations/destinationQueries';

/** Shows some suggested destinations, and a link to the page with all destinations. */
export function ExploreDestinationEntry() {
  const navigation = useNavigation();
  const { data, hasFailed } = topDestinations.useData();
  // Runs once after the first render. `void` discards the returned promise, because an effect may
  // return only a cleanup function or nothing. The result arrives through `useData` instead.
  useEffect(() => void topDestinations.fetchIfNeeded(), []);
  // Must stay below the hooks, which have to run in the same order on each render. Undefined data
  // doesn't end here, so the section stays visible while loading or after a failure.
  if (data?.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle
        title="Explore destinations"
        more={{
          text: 'See all',
          label: 'See all destinations',
          onPress: () => navigation.navigate('TopDestinations'),
        }}
      />
      <QueryContent
        what="the destinations"
        hasFailed={hasFailed}
        onRetry={topDestinations.fetchIfNeeded}
        placeholder={<Skeleton style={styles.placeholder} />}
      >
        {data && (
          <FlatList
            horizontal
            data={data}
            keyExtractor={({ destination }) => String(destination.id)}
            renderItem={({ item }) => <DestinationCountryCard item={item} />}
            getItemLayout={(_, index) => ({ index, length: STEP, offset: STEP * index })}
            initialNumToRender={2}
            windowSize={3}
            snapToInterval={STEP}
            decelerationRate="fast"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.strip}
          />
        )}
      </QueryContent>
    </View>
  );
}

const GAP = DIMENSIONS.SPACING.sm;
/**
 * Distance from the start of one card to the start of the next. The list uses it for both layout
 * and snapping, so it must match the card width plus the gap in `strip`. With a screen of 400,
 * cards of 360 and a gap of 12, the side padding is 20 and the step 372: the second card starts at
 * 392, and after scrolling by 372 it sits at 20, centred again.
 */
const STEP = DIMENSIONS.CONTAINER_WIDTH + GAP;
const styles = StyleSheet.create({
  section: { gap: GAP },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: DESTINATION_HEIGHT,
    alignSelf: 'center',
    borderRadius: 14,
  },
  strip: { gap: GAP, paddingHorizontal: (DIMENSIONS.SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2 },
});
