/*
 * Renders the UPI logo and the RuPay logo side by side as one centred row.
 */
import { StyleSheet, View } from 'react-native';
import { UpiLogo } from '../../../shared/upi/home/UpiLogo';
import { getNetworkLogo } from '../../../ui/branding/getNetworkLogo';
import { FULL_SIZE } from '../../../ui/branding/WordMark';
import { DIMENSIONS } from '../../../ui/theme/THEME';

/**
 * The bottom margin is on by default; pass noMargin where the surrounding layout already leaves
 * room below the logos. The top margin stays in both cases.
 */
export const BottomLogo = ({ noMargin = false }: { noMargin?: boolean }) => (
  <View style={[styles.row, !noMargin && { marginBottom: DIMENSIONS.SPACING.s }]}>
    <UpiLogo height={16} />
    {getNetworkLogo(FULL_SIZE, 'RUPAY', 14)}
  </View>
);

const styles = StyleSheet.create({
  row: {
    marginTop: DIMENSIONS.SPACING.r,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
});
