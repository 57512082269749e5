import { FlatList, StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { openCampaign } from '../../../shared/campaigns/openCampaign';
import { type Campaign, isCampaign, visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { type Festival, festivals, runningIn } from '../../../shared/rewards/exclusives/festivals';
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
  const refresh = () => {
    for (const query of [visibleCampaigns, festivals]) {
      query.invalidate();
      query.fetchIfNeeded();
    }
  };
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    refresh();
  });
  useOnForeground(() => navigation.isFocused() && refresh());
  const leagues = visibleCampaigns.use();
  const festival = festivals.use();
  const joined = (leagues.data ?? []).filter(({ customerStatus }) => customerStatus.optIn);
  const running = runningIn(festival.data);
  const toUnlock = running.filter(({ isPaid }) => !isPaid);
  const active = [...joined, ...running.filter(({ isPaid }) => isPaid)];
  const isKnown = leagues.data !== undefined || festival.data !== undefined;

  const draw = (item: Campaign | Festival) => {
    if (!isCampaign(item)) return <ExclusiveOffer data={item} navigation={navigation} />;
    const open = () => {
      EventLogger.actionEvent({ action: 'VynEngageCampaign_Clicked', pageName });
      openCampaign(navigation, item);
    };
    return <CampaignTile name={item.name ?? 'Your offer'} url={item.bannerURL} onPress={open} />;
  };
  return (
    <ScreenWithHeader navigation={navigation} title="Quorvel Exclusives">
      <FlatList
        data={active}
        numColumns={2}
        keyExtractor={(item, index) => idOf(item) ?? String(index)}
        renderItem={({ item }) => draw(item)}
        refreshControl={<PullToRefresh title="Refreshing" onRefresh={refresh} />}
        ListHeaderComponent={
          <QueryContent
            isWholePage
            what="your campaigns"
            hasFailed={leagues.hasFailed || festival.hasFailed}
            onRetry={refresh}
            placeholder={<Skeleton style={styles.placeholder} />}
          >
            {isKnown && (
              <View style={styles.header}>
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
                {toUnlock.length + active.length === 0 && (
                  <ListError header="There are no offers for you right now" description="" />
                )}
              </View>
            )}
          </QueryContent>
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
    </ScreenWithHeader>
  );
}

const idOf = (item: Campaign | Festival) => (isCampaign(item) ? item.campaignUUId : item.uid);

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
