/*
 * Shows the entry panel of one campaign and lets the customer join it. The panel's texts and
 * colour come from the campaign's `record`, and its `status` decides between countdown and slider.
 * When the countdown ends, `onStart` asks the parent to refetch, and the new `data` and
 * `refetches` then either bring up the slider or start a new countdown.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { campaignDay } from '../../../shared/campaigns/campaignDay';
import { openCampaign } from '../../../shared/campaigns/openCampaign';
import type { Campaign } from '../../../shared/campaigns/visibleCampaigns';
import { Swiper } from '../../../ui/buttons/Swiper';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Countdown } from './Countdown';

interface WrapperEntryProps {
  data: Campaign;
  navigation: Pick<AppNavigation, 'navigate'>;
  /**
   * Number of times that the campaign was refetched since the countdown ended. Each refetch restarts the countdown, so
   * that `onStart` is called again if the campaign still hasn't started.
   */
  refetches: number;
  onStart: () => void;
}

/**
 * Shows a campaign that the customer hasn't joined yet. Before the campaign starts, it shows a countdown. Afterwards,
 * it shows a slider to join.
 */
export function WrapperEntry({ data, navigation, refetches, onStart }: WrapperEntryProps) {
  const { campaignUUId, status, customerStatus, record } = data;
  // Hides the panel at once after the swipe, while `data` may still say that the customer hasn't
  // joined.
  const [isUsed, setIsUsed] = useState(false);
  const entry = 'appMetaData.entryPoints.REWARDS_SCREEN';
  // Both comparisons are strict, so a campaign without the `enabled` flag or without `optIn` isn't
  // offered.
  const isOffered = booleanAt(`${entry}.enabled`, record) === true && customerStatus.optIn === false;

  // Logs the view once for each campaign and status, not on each render. A change from `PUBLISHED`
  // to `ACTIVE` logs it again.
  useEffect(() => {
    if (isOffered) EventLogger.pageEvent({ pageName: 'InsuranceCampaignEntry', campaignUUId, status });
  }, [isOffered, campaignUUId, status]);

  // This return must stay below the hooks, because React needs the same hooks in each render.
  if (!isOffered || isUsed || (status !== 'ACTIVE' && status !== 'PUBLISHED')) return null;

  const join = () => {
    setIsUsed(true);
    EventLogger.actionEvent({ action: 'SwipeOptin', pageName: 'InsuranceCampaign' });
    openCampaign(navigation, data, true);
  };
  // Without a start date, a campaign that isn't active shows its text but no countdown.
  const startDate = campaignDay('startDate', record);
  const isActive = status === 'ACTIVE';
  return (
    <View
      style={[
        styles.panel,
        { backgroundColor: stringAt(`${entry}.backgroundColour`, record) ?? THEME.tabs_top_primary },
      ]}
    >
      <VynText size={isActive ? 's' : 'xs'} fontStyle="bold" color="white" textAlign="left">
        {stringAt(`${entry}.${isActive ? 'statusActiveText' : 'statusCreatedText'}`, record)}
      </VynText>
      {isActive && (
        <Swiper text="Swipe to unlock offer" width={WIDTH} size={52} canDisabled onSwipeComplete={join} />
      )}
      {!isActive && startDate && <Countdown key={refetches} startingDate={startDate} onEnd={onStart} />}
    </View>
  );
}

/**
 * The slider fills the panel between its left and right padding, so this must match `padding` in
 * `styles.panel`.
 */
const WIDTH = DIMENSIONS.CONTAINER_WIDTH - 2 * DIMENSIONS.SPACING.r;
const styles = StyleSheet.create({
  panel: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 15,
  },
});
