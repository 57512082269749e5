/*
 * Shows a picture for the first jackpot campaign in the given list and opens the `Jackpot` screen
 * on a press. The parent loads the data: while `isLoading` is set there is a placeholder, and an
 * empty list renders nothing. The picture's address is the same for each campaign, so only the
 * label, the logged event and the opened entry depend on the data.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import type { PrizeCampaign } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';

interface JackpotBannerProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  isLoading: boolean;
  jackpotData: readonly PrizeCampaign[];
}

/**
 * `memo` compares the props by identity, so a new `jackpotData` array renders the banner again
 * even if its content is equal.
 */
export const JackpotBanner = memo(function JackpotBanner({
  navigation,
  isLoading,
  jackpotData: [jackpot],
}: JackpotBannerProps) {
  if (isLoading) return <Skeleton style={styles.placeholder} />;
  if (!jackpot) return null;
  const press = () => {
    // `as const` makes this a tuple, which can be spread into both calls, so that both services
    // get the same event.
    const clicked = ['Action_OfferClicked', { type: 'Jackpot', uid: jackpot.uid }] as const;
    amplitudeLogEvent(...clicked);
    analytics.event(...clicked);
    navigation.navigate('Jackpot', { jackpot: jackpot.entry });
  };
  return (
    <Touchable label={jackpot.name || 'Jackpot'} onPress={press} style={styles.banner}>
      <VynStoreImage uri={API_URLS.jackpotBanner} contentFit="contain" containerStyle={styles.picture} />
    </Touchable>
  );
});

const styles = StyleSheet.create({
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 100, alignSelf: 'center' },
  banner: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    aspectRatio: 316 / 293,
    alignSelf: 'center',
    borderRadius: 15,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
