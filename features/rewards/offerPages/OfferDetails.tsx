/*
 * Lays out one offer as a page that scrolls vertically, from the pictures down to the terms.
 * Optional parts such as the title, the code and the buttons appear only if the offer has data for
 * them. Pressing the code or a button calls a function of `redeemOffer` with the page name and the
 * offer, so this component holds no redemption logic. It also keeps no state of its own, because
 * the parent controls the section with the amounts.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Offer } from '../../../shared/rewards/offers/Offer';
import { OfferPicture } from '../../../shared/rewards/offers/OfferPicture';
import { OfferDescription } from '../../../shared/rewards/storeOffer/OfferDescription';
import { CodeBox } from '../../../ui/boxes/CodeBox';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { LoopingPager } from '../../../ui/LoopingPager';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { MoreInfo } from './MoreInfo';
import { copyRedemptionCode, handleRedeemButton, handleRedeemButtonRD, type OfferPage } from './redeemOffer';

interface OfferDetailsProps {
  /**
   * `gallery`, `redemptionButtons` and `termsAndConditions` must be lists, even if they are empty,
   * because they are read without a check. With an empty `gallery`, the page shows the picture
   * from `bannerUrl` instead.
   */
  offer: Offer;
  /**
   * Only passed on to the functions that handle presses. It doesn't change the layout.
   */
  pageName: OfferPage;
  /**
   * `MerchantOffers` keeps one flag for its whole list, so a section that was opened on one offer
   * is also open on the next.
   */
  showMoreInfo: boolean;
  toggleMoreInfo: () => void;
}

export function OfferDetails({ offer, pageName, showMoreInfo, toggleMoreInfo }: OfferDetailsProps) {
  const navigation = useNavigation();
  // `redemptionCode` and `redemptionUrl` don't exclude each other: an offer with both shows the
  // code box and the button, in addition to its `redemptionButtons`.
  const { merchantName, offerTitle, expiryDate, redemptionCode, redemptionUrl, gallery } = offer;
  // Stays empty if the offer has no expiry date, and the line "Valid till" is then left out.
  const until = expiryDate && getFormattedDate({ date: expiryDate, format: 'MMM DD, YYYY' });
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.top}>
        {gallery.length > 0 ? (
          // Uses a `LoopingPager` for the images, because a second horizontal list would also react when the customer
          // swipes to the next offer.
          <LoopingPager
            data={gallery}
            renderItem={(url) => (
              <View style={styles.picture}>
                <OfferPicture url={url} />
              </View>
            )}
          />
        ) : (
          <View style={styles.picture}>
            <OfferPicture url={offer.bannerUrl} randomImageIndex={offer.randomImageIndex} />
          </View>
        )}
      </View>
      <View style={styles.column}>
        <View style={styles.merchant}>
          <View style={styles.logo}>
            <VynStoreImage uri={offer.logUrl} containerStyle={styles.logoPicture} />
          </View>
          <View style={styles.names}>
            <VynText size="r" fontStyle="bold" textAlign="left" accessibilityRole="header">
              {merchantName}
            </VynText>
            {until ? (
              <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
                {`Valid till ${until}`}
              </VynText>
            ) : null}
          </View>
        </View>
        {offerTitle && (
          <VynText size="m" textAlign="left">
            {offerTitle}
          </VynText>
        )}
        {redemptionCode && (
          <CodeBox
            code={redemptionCode}
            label="Copy the offer code"
            onPress={() => copyRedemptionCode(pageName, offer, redemptionCode)}
          />
        )}
        {offer.redemptionButtons.map((button, place) => (
          <VynButton
            // The index can be part of the `key` prop, because the order of the buttons never changes.
            key={`${place} ${button.text}`}
            text={button.text ?? 'Redeem'}
            width={VynButtonWidthSize.LARGE}
            onPress={() => handleRedeemButtonRD(navigation, pageName, offer, button)}
          />
        ))}
        {redemptionUrl && (
          <VynButton
            text="Use this offer"
            width={VynButtonWidthSize.LARGE}
            onPress={() => handleRedeemButton(navigation, pageName, offer, redemptionUrl)}
          />
        )}
        <MoreInfo offer={offer} isOpen={showMoreInfo} toggle={toggleMoreInfo} />
        {offer.termsAndConditions.length > 0 && (
          <OfferDescription title="Terms" data={offer.termsAndConditions} isOpen />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * On a screen that is 400 wide, the picture is 248 high. The area behind it uses the same value as
 * its minimum height.
 */
const PICTURE = SCREEN_WIDTH * 0.62;
/**
 * Outer size of the logo. The picture is 8 smaller, because the frame adds a padding of 4 on each
 * side: 52 + 2 * 4 = 60.
 */
const LOGO = 60;
/**
 * `page` must be exactly as wide as the screen, because `MerchantOffers` computes the position of
 * each offer from `SCREEN_WIDTH`. At a width of 400, the third offer starts at 800, and a
 * different page width would shift it.
 */
const styles = StyleSheet.create({
  page: { width: SCREEN_WIDTH },
  content: { paddingBottom: DIMENSIONS.SPACING.xl },
  top: { minHeight: PICTURE, backgroundColor: THEME.bg_grey },
  picture: { width: SCREEN_WIDTH, height: PICTURE },
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginTop: DIMENSIONS.SPACING.r,
  },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  names: { flex: 1, gap: 2 },
  logo: { padding: 4, borderRadius: 12, backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  logoPicture: { width: LOGO - 8, height: LOGO - 8, borderRadius: 10 },
});
