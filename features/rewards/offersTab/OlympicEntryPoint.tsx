/*
 * Takes the first entry of `visibleCampaigns` and reads its banner address and button text from
 * the campaign's `record`. `mayJoin` decides which part reacts to a press: the button if the
 * customer can join, otherwise the banner. Both log an event first and then call `openCampaign`,
 * and the button passes `true` as an extra argument.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { openCampaign } from '../../../shared/campaigns/openCampaign';
import { toNavigate } from '../../../shared/campaigns/toNavigate';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { mayJoin } from './mayJoin';

/**
 * Shows the first campaign as a large banner. If the customer can join the campaign, there is a button below the
 * banner.
 */
export function OlympicEntryPoint({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Undefined while nothing is loaded and also for an empty list. The component renders nothing in
  // both cases.
  const campaign = visibleCampaigns.useData((state) => state.data?.[0]);
  if (!campaign) return null;
  const { campaignUUId, name = 'Your offer', type, status, customerStatus, record } = campaign;
  // Common path of this screen's settings in `record`, used for the banner here and for the
  // button's text below.
  const entry = 'appMetaData.entryPoints.OFFERS_SCREEN';
  const bannerURL = stringAt(`${entry}.bannerURL`, record);
  const isOpen = mayJoin(campaign);
  // One of the two parts is enough. After this check, a campaign that can't be joined has a
  // banner, so the touchable area below is never empty.
  if (!bannerURL && !isOpen) return null;

  const open = () => {
    EventLogger.actionEvent({ action: 'CampaignBanner_Pressed', pageName: 'OffersScreen', campaignUUId });
    openCampaign(navigation, campaign);
  };
  const join = () => {
    EventLogger.actionEvent({
      action: 'CampaignButton_Pressed',
      pageName: 'VynEngageCampaign',
      redirectType: 'SCREEN',
      redirectValue: toNavigate({ type, status, ...customerStatus }),
    });
    openCampaign(navigation, campaign, true);
  };
  const banner = bannerURL && (
    <VynStoreImage uri={bannerURL} containerStyle={styles.banner} showPlaceholder />
  );
  return (
    <View style={styles.block}>
      {/*
       * The banner can't be pressed before the campaign starts, or while the customer can still join with the button
       * below.
       */}
      {isOpen || status === 'PUBLISHED' ? (
        banner
      ) : (
        <Touchable label={name} onPress={open}>
          {banner}
        </Touchable>
      )}
      {isOpen && <VynButton text={stringAt(`${entry}.text`, record) ?? 'Join now'} onPress={join} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  banner: { borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
