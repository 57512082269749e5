/*
 * Shows the highest amount the customer can borrow, with a picture next to it that remote config
 * can switch off.
 */
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { CashPicture } from '../../../shared/card/banners/bannerPictures';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Sets no background of its own, so the white text depends on the colored band that StepPage draws
 * behind its banner.
 */
export const LoanBanner = ({ limit }: { limit: number }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <VynText size="xs" color="white" textAlign="left">
        You can get a loan of up to
      </VynText>
      <MoneyComp amount={limit} size="xxl" textColor="white" hideSuperScript />
      <VynText size="xs" color="white" textAlign="left">
        in your bank account within 48-72 hours
      </VynText>
    </View>
    {remoteConfigValues.showVynCashLottieBanner && <CashPicture />}
  </View>
);

/**
 * The texts take all the width that is left, so they fill the row when the picture is hidden.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
