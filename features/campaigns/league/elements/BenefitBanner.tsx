import { StyleSheet } from 'react-native';
import { listAt, recordsAt, textAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { CARD, DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { benefitHistory } from '../leagueReadings';
import type { CampaignElement } from './CampaignElement';

/** A prize, for a customer who has won it. */
export function BenefitBanner({ compDetails, campaignUUId }: CampaignElement) {
  const navigation = useNavigation();
  const history = benefitHistory(campaignUUId).use((state) => state.data);
  // The first entry of each benefit is the one that counts.
  const [benefit] = recordsAt('', history?.[textAt('benefitUUId', compDetails) ?? '']) ?? [];
  const status = textAt('status', benefit);
  if (!status || status !== textAt('benefitStatus', compDetails)) return null;
  const open = () => {
    EventLogger.actionEvent({ action: 'BenefitBanner_Pressed', pageName: 'CampaignDashboard' });
    navigation.navigate('BenefitDetails');
  };
  return (
    <Touchable label="Your benefit" onPress={open} style={styles.card}>
      <VynStoreImage uri={textAt('', listAt('bannerURLs', compDetails)?.[0])} showPlaceholder />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD, width: DIMENSIONS.CONTAINER_WIDTH, overflow: 'hidden' },
});
