/*
 * Merges two separately loaded lists into one strip: joined campaigns first, then running prize
 * campaigns, then leagues that are open to join. Either list may still be missing, and the section
 * renders nothing while there are no items. A prize campaign draws its own tile; the other
 * campaigns share a tile whose press opens a joined campaign or sends the opt-in.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { openCampaign } from '../../../shared/campaigns/openCampaign';
import { type Campaign, isCampaign, visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import {
  jackpotsIn,
  type PrizeCampaign,
  prizeCampaigns,
  runningIn,
} from '../../../shared/rewards/exclusives/prizeCampaigns';
import { Strip } from '../../../ui/Strip';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CampaignTile } from '../exclusives/CampaignTile';
import { ExclusiveOffer } from '../exclusives/ExclusiveOffer';
import { mayJoin } from './mayJoin';
import { OffersSection, stripMargins } from './OffersSection';
import { postCampaignOptIn } from './postCampaignOptIn';

/**
 * Section of the offers tab with the campaigns that the customer has joined, campaigns with prizes, and leagues that
 * the customer can join.
 */
export function CampaignArea({
  navigation,
}: {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
}) {
  const campaigns = visibleCampaigns.useData((state) => state.data) ?? [];
  const { isBusy: isJoining, run } = useTask();
  const withPrizes = prizeCampaigns.useData((state) => state.data);
  const hasJoined = ({ customerStatus }: Campaign) => customerStatus.optIn === true;
  // The first jackpot is left out of the strip. It is compared by reference, so both helpers must
  // return the same objects from `withPrizes`, not copies. Without a jackpot, `inBanner` is
  // undefined and nothing is left out.
  const [inBanner] = jackpotsIn(withPrizes);
  const items = [
    ...campaigns.filter(hasJoined),
    ...runningIn(withPrizes).filter((each) => each !== inBanner),
    // Leaves out the first campaign, because `OlympicEntryPoint` already shows it on this tab.
    ...campaigns.slice(1).filter((campaign) => campaign.type === 'LEAGUE' && mayJoin(campaign)),
  ];
  // This return must stay below the hooks, because React needs the same hooks in the same order in
  // each render.
  if (items.length === 0) return null;

  // While a join is running, `isJoining` disables the tiles of all visible campaigns in the strip,
  // not just the pressed one.
  const join = ({ campaignUUId }: Campaign) => run(() => postCampaignOptIn(navigation, campaignUUId));
  const draw = (item: Campaign | PrizeCampaign) => {
    if (!isCampaign(item)) return <ExclusiveOffer data={item} navigation={navigation} />;
    const joined = hasJoined(item);
    // If the campaign has no name, the tile is called "Your offer" after joining and "Join this
    // offer" before.
    const { name = joined ? 'Your offer' : 'this offer' } = item;
    return (
      <CampaignTile
        name={joined ? name : `Join ${name}`}
        url={item.bannerURL}
        disabled={isJoining}
        onPress={() => (joined ? openCampaign(navigation, item) : join(item))}
      >
        {!joined && (
          <View style={styles.join}>
            <VynText size="xxs" fontStyle="bold">
              Join now
            </VynText>
          </View>
        )}
      </CampaignTile>
    );
  };
  return (
    <OffersSection title="Quorvel Exclusives">
      <Strip
        data={items}
        renderItem={draw}
        // The key is the id, not the index, because the campaign's position can change while the customer unlocks it.
        keyExtractor={(item, index) => (isCampaign(item) ? item.campaignUUId : item.uid) ?? String(index)}
        gap={12}
        indicatorFrom={Number.POSITIVE_INFINITY}
        contentStyle={stripMargins}
      />
    </OffersSection>
  );
}

const styles = StyleSheet.create({
  join: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14, backgroundColor: THEME.bg_white },
});
