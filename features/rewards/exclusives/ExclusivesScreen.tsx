/*
 * Combines two queries, the leagues and the prize campaigns, into one page with a section to
 * unlock and a section of active offers. `refresh` refetches both on focus, on return to the
 * foreground, on a pull and on a retry. The render then derives everything else from the query
 * data and from `hasFetched`, which tells when both requests have ended. Nothing is shown until
 * both lists are known, or until both requests have ended and at least one offer exists.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { openCampaign } from '../../../shared/campaigns/openCampaign';
import { type Campaign, isCampaign, visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import {
  type PrizeCampaign,
  prizeCampaigns,
  runningIn,
} from '../../../shared/rewards/exclusives/prizeCampaigns';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CampaignTile } from './CampaignTile';
import { ExclusiveOffer } from './ExclusiveOffer';

const pageName = 'ExclusivesScreen';

/** Lists all campaigns: those that the customer takes part in, and those that the customer can unlock. */
export default function ExclusivesScreen() {
  const navigation = useNavigation();
  /** True after both requests have ended, even if they have failed. Stays true while visible offers are refetched. */
  const [hasFetched, setHasFetched] = useState(false);
  // Reads `isShown`, which is declared further down, so it must not be called during the render
  // itself: the constant would not be initialised yet. It sees the value of the render that
  // created it.
  const refresh = async () => {
    // If no offers are visible, hides the first list that arrives until both requests have ended.
    if (!isShown) setHasFetched(false);
    // Invalidating first makes `fetchIfNeeded` load the list again although data is present. `map`
    // starts both requests before anything is awaited, so they run side by side.
    const requests = [visibleCampaigns, prizeCampaigns].map((query) => {
      query.invalidate();
      return query.fetchIfNeeded();
    });
    // Counts on a failed request being reported through `hasFailed` of its query. A rejected
    // promise would skip the next line, and the placeholder would stay.
    await Promise.all(requests);
    setHasFetched(true);
  };
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    refresh();
  });
  // The focus check keeps this page from refetching while another page covers it. Unlike the focus
  // effect, this logs no page event.
  useOnForeground(() => navigation.isFocused() && refresh());
  const leagues = visibleCampaigns.useData();
  const campaigns = prizeCampaigns.useData();
  // Leagues that the customer hasn't joined are left out of the page altogether, because the
  // section to unlock holds prize campaigns only.
  const joined = (leagues.data ?? []).filter(({ customerStatus }) => customerStatus.optIn);
  const running = runningIn(campaigns.data);
  // Uses `isPaid` from the query, not the local state of a tile. A campaign that was just unlocked
  // therefore stays in this section until the refetched list moves it to the active offers.
  const toUnlock = running.filter(({ isPaid }) => !isPaid);
  const active = [...joined, ...running.filter(({ isPaid }) => isPaid)];
  const hasOffers = toUnlock.length + active.length > 0;
  // An empty list counts as loaded; only `undefined` doesn't. If the leagues have loaded and the
  // campaigns have failed, this is false, and the leagues appear only once `hasFetched` is true.
  const areLoaded = leagues.data !== undefined && campaigns.data !== undefined;
  // Both lists appear together, because a late list would move the tiles under the customer's finger.
  const isShown = areLoaded || (hasFetched && hasOffers);
  // Without `hasFetched`, a failure left over from another page would show an error while this
  // page is still loading.
  const hasFailed = hasFetched && (leagues.hasFailed || campaigns.hasFailed);

  const draw = (item: Campaign | PrizeCampaign) => {
    if (!isCampaign(item)) return <ExclusiveOffer data={item} navigation={navigation} />;
    const open = () => {
      EventLogger.actionEvent({ action: 'VynEngageCampaign_Clicked', pageName });
      openCampaign(navigation, item);
    };
    return <CampaignTile name={item.name ?? 'Your offer'} url={item.bannerURL} onPress={open} />;
  };
  // The active offers are the rows of the list, and everything else is in its header, so that both
  // sections scroll as one page. While the offers are hidden, the list gets no rows and only the
  // header is drawn.
  return (
    <ScreenWithHeader navigation={navigation} title="Quorvel Exclusives">
      <FlatList
        data={isShown ? active : []}
        numColumns={2}
        keyExtractor={(item, index) => idOf(item) ?? String(index)}
        renderItem={({ item }) => draw(item)}
        refreshControl={<PullToRefresh title="Refreshing" onRefresh={refresh} />}
        ListHeaderComponent={
          <QueryContent
            isWholePage
            what="your campaigns"
            hasFailed={hasFailed}
            onRetry={refresh}
            placeholder={<Skeleton style={styles.placeholder} />}
          >
            {isShown && (
              <>
                {toUnlock.length > 0 && (
                  <>
                    <Title text="Activate Offers" />
                    <View style={styles.row}>
                      {toUnlock.map((item) => (
                        <ExclusiveOffer key={item.uid} data={item} navigation={navigation} />
                      ))}
                    </View>
                  </>
                )}
                {active.length > 0 && <Title text="Active Offers" />}
                {!hasOffers && <ListError header="There are no offers for you right now" description="" />}
              </>
            )}
          </QueryContent>
        }
        ListHeaderComponentStyle={styles.header}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
    </ScreenWithHeader>
  );
}

/**
 * The two kinds of offers keep their id in different fields. If an item has none, the list uses
 * its index as the key.
 */
const idOf = (item: Campaign | PrizeCampaign) => (isCampaign(item) ? item.campaignUUId : item.uid);

const Title = ({ text }: { text: string }) => (
  <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
    {text}
  </VynText>
);

const styles = StyleSheet.create({
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  header: { gap: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  placeholder: { width: '80%', height: 25 },
});
