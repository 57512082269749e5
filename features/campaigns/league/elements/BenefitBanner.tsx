import { StyleSheet } from 'react-native';
import { arrayAt, objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { benefitHistory } from '../leagueQueries';
import type { CampaignElement } from './CampaignElement';

/** Shows a banner about a prize that the customer has won in a league. Each status of the prize has its own banner. */
export function BenefitBanner({ compDetails, campaignUUId }: CampaignElement) {
  const navigation = useNavigation();
  const history = benefitHistory(campaignUUId).useData((state) => state.data);
  // `history` contains a list for each prize id. Only the first entry of each list is valid.
  const [benefit] = objectsAt('', history?.[stringAt('benefitUUId', compDetails) ?? '']) ?? [];
  const status = stringAt('status', benefit);
  if (!status || status !== stringAt('benefitStatus', compDetails)) return null;
  const open = () => {
    EventLogger.actionEvent({ action: 'BenefitBanner_Pressed', pageName: 'CampaignDashboard' });
    navigation.navigate('BenefitDetails');
  };
  return (
    <Touchable label="See your benefits in this contest" onPress={open} style={styles.card}>
      <VynStoreImage uri={stringAt('', arrayAt('bannerURLs', compDetails)?.[0])} showPlaceholder />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, overflow: 'hidden' },
});
