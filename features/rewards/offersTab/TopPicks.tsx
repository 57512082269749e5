import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';
import { OfferPicture } from '../../../shared/rewards/offers/OfferPicture';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { type TopPick, topCustomerOffers } from '../../../shared/rewards/offers/offerReadings';
import { countPress } from '../../../shared/rewards/offers/openMerchantOffer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { OffersSection } from './OffersSection';

type Navigation = Pick<AppNavigator, 'navigate'>;

function openPick(navigation: Navigation, pick: TopPick, index: number): void {
  const { offerUUId: offerId } = pick;
  Object.assign(CAMPAIGN_DATA, {
    selectedMerchantOffer: pick,
    selectedMerchantId: offerId,
    offerType: offerChannels.card,
  });
  countPress('Action_TopPicksForYouClicked', { offerId, index: index + 1 });
  navigation.navigate('TopOfferDetails');
}

/** Three offers that the company picked for this customer. */
export function TopPicks({ navigation }: { navigation: Navigation }) {
  const picks = topCustomerOffers.use((state) => state.data) ?? [];
  if (picks.length === 0) return null;
  return (
    <OffersSection title="Top Picks For You">
      <View style={styles.row}>
        {picks.map((pick, index) => (
          <Touchable
            key={pick.offerUUId}
            onPress={() => openPick(navigation, pick, index)}
            style={styles.pick}
          >
            <View style={styles.banner}>
              <OfferPicture url={pick.topOfferBannerUrl} randomImageIndex={index} />
            </View>
            <View style={styles.logo}>
              <VynStoreImage uri={pick.topOfferLogoUrl} containerStyle={styles.logoPicture} />
            </View>
            <VynText size="xxxs" fontStyle="bold" numberOfLines={1} style={styles.name}>
              {pick.merchantName}
            </VynText>
            {pick.offerShortTitle && (
              <VynText size="xxxs" color={THEME.text_body_main} numberOfLines={2}>
                {pick.offerShortTitle}
              </VynText>
            )}
          </Touchable>
        ))}
      </View>
    </OffersSection>
  );
}

const WIDTH = DIMENSIONS.CONTAINER_WIDTH / 3 - 7.5;
const LOGO = WIDTH * 0.4;
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  pick: { width: WIDTH },
  banner: { height: WIDTH * 1.3, overflow: 'hidden', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  logo: {
    position: 'absolute',
    top: -1,
    left: 0,
    width: LOGO,
    height: LOGO,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.bg_white,
  },
  logoPicture: {
    width: LOGO * 0.9,
    height: LOGO * 0.9,
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: THEME.divider_grey,
  },
  name: { marginTop: 5 },
});
