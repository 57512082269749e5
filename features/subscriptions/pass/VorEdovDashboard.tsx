/*
 * Loads the membership pass and shows the active plans in a carousel above a filterable list of
 * the other plans. The data is refreshed on focus, and the backend may answer before its plans are
 * ready, so an empty list first shows a loader for a limited time. The carousel, filters and story
 * link sit in the list's header and scroll with it. Cards and carousel lead to the details page,
 * and the button at the top leads to the history.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynCarousel } from '../../../shared/banners/carousel/VynCarousel';
import { StoriesModal } from '../../../shared/home/prompts/StoriesModal';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RowPlace } from '../../../ui/buttons/taps';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CategoryBadges } from '../../../ui/CategoryBadges';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { Icon } from '../../../ui/icons/Icon';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { NoVorEdov } from './NoVorEdov';
import { idsOf, type Plan } from './Plan';
import { Plancard } from './Plancard';
import { passDashboard } from './passQueries';
import { ALL, filtersOf, plansUnder } from './planFilters';

const pageName = 'VorEdovDashboard';

/** Time for which the loading state is shown while the backend prepares the plans, in milliseconds. */
const LOADING_MS = 2000;

/** Shows the membership pass with the customer's active plans and the plans that they can activate. */
export default function VorEdovDashboard() {
  const navigation = useNavigation();
  const { data, hasFailed } = passDashboard.useData();
  // Needed only to scroll back to the top after a change of filter.
  const list = useRef<FlatList<Plan>>(null);
  const [filter, setFilter] = useState(ALL);
  const [isStoryVisible, setIsStoryVisible] = useState(false);
  // True while an empty list should still show the loader. Starting with true avoids a flash of
  // the "no plans" message before the effect below has run.
  const [isHeld, setIsHeld] = useState(true);
  // Strict comparison, so data without the flag counts as not ready.
  const isReady = data?.isAsynchronousDataAvailable === true;

  // Tied to focus rather than mount, so coming back from a plan's page also refreshes the lists,
  // for example after an activation there. Invalidating first keeps `fetchIfNeeded` from settling
  // for the stored data.
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    passDashboard.invalidate();
    passDashboard.fetchIfNeeded();
  });
  // Limits the wait for plans that aren't ready. If such data arrives at 0 ms, an empty list shows
  // the loader until 2000 ms and the "no plans" message after that. If a refresh brings a new data
  // object that still isn't ready, the cleanup cancels the old timer and the wait starts again.
  useEffect(() => {
    // With ready data no timer is needed, because `isReady` alone is enough to replace the loader.
    // `isHeld` can then keep its old value without effect.
    if (!data || isReady) return;
    setIsHeld(true);
    const timer = setTimeout(() => setIsHeld(false), LOADING_MS);
    // Without this, a timer from earlier data could end the wait for newer data too soon, or fire
    // after the page has unmounted.
    return () => clearTimeout(timer);
  }, [data, isReady]);

  // The empty defaults let the code below run before the first load, when `data` is undefined.
  const { activatedPlans = [], plans = [] } = data ?? {};
  // `index` counts within `activatedPlans`, the array given to the carousel, and not within the
  // filtered list.
  const openActivated = (index: number) => {
    const ids = idsOf(activatedPlans[index]);
    EventLogger.actionEvent({ action: 'ActivatedPlan_Clicked', pageName, ...ids });
    navigation.navigate('PlanDetails', ids);
  };
  // Derived from all plans rather than the filtered ones, so choosing a filter doesn't remove the
  // others from the row.
  const filters = filtersOf(plans);
  const closeStory = () => setIsStoryVisible(false);
  // A failure without data shows the full error with a retry button, while a failure with data
  // keeps the list and reports the problem in its header. The filter row needs more than two
  // filters: two show nothing, three show the row. The badge falls back to `ALL` if a refresh
  // removes the chosen filter. Keys combine plan and enrolment id, so the same plan under two
  // enrolments still has distinct keys.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="VorEdov"
      paddingBottom={false}
      isLoading={!data && !hasFailed}
    >
      <MyPurchases onPress={() => navigation.navigate('VorEdovHistory')} />
      {!data && (
        <ListError hasFailed header="We couldn’t load your plans" description="Please try again in a moment.">
          <VynButton text="Try again" onPress={passDashboard.fetchIfNeeded} />
        </ListError>
      )}
      {data && (
        <FlatList
          ref={list}
          data={plansUnder(filter, plans)}
          keyExtractor={({ uuid, enrollmentStatus }) => `${uuid} ${enrollmentStatus.uuid}`}
          renderItem={({ item, index }) => (
            // Activating a plan also moves the plans above it, because the active plans appear above the list.
            <RowPlace value={`${activatedPlans.length} ${index}`}>
              <Plancard planDetails={item} tagText={item.isNew ? 'New' : undefined} />
            </RowPlace>
          )}
          ItemSeparatorComponent={ItemSeparator}
          ListHeaderComponent={
            <QueryContent
              what="your plans"
              hasFailed={hasFailed}
              onRetry={passDashboard.fetchIfNeeded}
              placeholder={null}
            >
              <WhatisVorEdov onPress={() => setIsStoryVisible(true)} />
              {activatedPlans.length > 0 && (
                <View style={styles.activated}>
                  <VynCarousel
                    data={activatedPlans}
                    cardType="VOREDOV_ACTIVATED_PLANS"
                    pressAction={openActivated}
                  />
                </View>
              )}
              {filters.length > 2 && (
                <View style={styles.filters}>
                  <CategoryBadges
                    categories={filters.map((code) => ({ code }))}
                    titleOf={({ code }) => code}
                    code={filters.includes(filter) ? filter : ALL}
                    onPress={({ code }) => {
                      setFilter(code);
                      // The new selection can be much shorter than the old one, so the list
                      // returns to its start instead of keeping an offset that belonged to the
                      // previous plans.
                      list.current?.scrollToOffset({ offset: 0, animated: true });
                    }}
                  />
                </View>
              )}
            </QueryContent>
          }
          ListEmptyComponent={
            isReady || !isHeld ? (
              <NoVorEdov />
            ) : (
              <View style={styles.waiting}>
                <LoaderAnimation height={72} width={72} />
              </View>
            )
          }
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
      <StoriesModal
        isVisible={isStoryVisible}
        calledFrom="vorEdov"
        onFinish={closeStory}
        onBackButton={closeStory}
      />
    </ScreenWithHeader>
  );
}

/** Shows the button that opens the history of the membership pass. */
const MyPurchases = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.band}>
    <Touchable onPress={onPress} hitSlop={10} style={styles.pill}>
      <VynText size="xxs" fontStyle="semiBold" color="white">
        Activity History
      </VynText>
    </Touchable>
  </View>
);

/**
 * Only reports the tap. The page opens the stories, and both finishing them and going back close
 * them through `closeStory`.
 */
const WhatisVorEdov = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.question}>
    <VynText fontStyle="bold" underline textAlign="left">
      What is VorEdov?
    </VynText>
    <Icon name="info" size={18} />
  </Touchable>
);

/**
 * `question` and `band` differ in reach: the question is held to the container width and centred,
 * while the band sets no width so its background can fill the row. The radius of `pill` is just
 * over half its height of 25, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    paddingVertical: DIMENSIONS.SPACING.sm,
    backgroundColor: THEME.tabs_top_primary,
  },
  pill: {
    height: 25,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.bg_white,
    borderRadius: 13,
  },
  question: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 56,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  activated: { paddingBottom: 30 },
  filters: { paddingBottom: DIMENSIONS.SPACING.r },
  list: { paddingBottom: DIMENSIONS.SPACING.xl },
  waiting: { alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.xxxl },
});
