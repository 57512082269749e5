/*
 * Requests the activity history whenever the page gets the focus and shows the result of the
 * shared query `activityHistory`. The page has three states: loading, a list with one section for
 * each date, and an error with a button that sends the same request again. `sectionsOf` does the
 * grouping during the render, and `HistoryCard` draws each entry.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { activityHistory, sectionsOf } from './activityHistory';
import { HistoryCard } from './HistoryCard';

// Ignores the error here, because the page shows an error message if the query has failed.
const read = () => void activityHistory.refetch().catch(() => {});

/** Lists the store offers that the customer has activated, grouped by date. */
export default function AroundYouActivityHistory() {
  const navigation = useNavigation();
  // The list adds this inset to its own padding, because the screen's safe area is off. With an
  // inset of 34, the padding below the last card is 36 + 34 = 70.
  const { bottom } = useInsets();
  // Entries take precedence over `hasFailed`: if both are set, the list is shown and not the
  // error.
  const { data: entries, hasFailed } = activityHistory.useData();
  // `read` is defined outside the component, so it's the same function in each render and a render
  // alone doesn't give the effect a reason to run again.
  useFocusEffect(read);
  // An empty array is truthy, so a customer without any history sees the empty text of the list
  // and not the error. The index in the key tells apart two offers from the same store on one
  // date, such as "0 Cafe" and "1 Cafe".
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Activity History"
      isLoading={!entries && !hasFailed}
      screenBgColor={THEME.tabs_top_primary}
      // Turns off the safe area, because the white panel extends to the bottom edge of the screen.
      hasSafeArea={false}
    >
      <View style={styles.panel}>
        {entries ? (
          <SectionList
            sections={sectionsOf(entries)}
            keyExtractor={({ storeName }, index) => `${index} ${storeName}`}
            renderItem={({ item }) => <HistoryCard entry={item} />}
            renderSectionHeader={({ section }) => (
              <VynText fontStyle="semiBold" textAlign="left" accessibilityRole="header">
                {section.title}
              </VynText>
            )}
            stickySectionHeadersEnabled={false}
            ListEmptyComponent={
              <ListError header="Your metal is more rewarding now!" description="Transact to earn more!" />
            }
            contentContainerStyle={[styles.list, { paddingBottom: 36 + bottom }]}
          />
        ) : (
          <ListError
            hasFailed
            header="We couldn’t load your activity history"
            description="Your rewards are safe. Please try again."
          >
            <VynButton text="Retry" onPress={read} />
          </ListError>
        )}
      </View>
    </ScreenWithHeader>
  );
}

/**
 * The panel clips its content, so that cards don't cover the rounded corners while they scroll
 * past the top edge.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: THEME.bg_white,
  },
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: 18,
    paddingTop: DIMENSIONS.SPACING.l,
  },
});
