/*
 * Renders a merchant as a row with logo, name and arrow, and passes the whole merchant to
 * `onPress` when the card is tapped. The row has a fixed height, which the merchant list uses as
 * its `rowHeight`.
 */
import { StyleSheet, View } from 'react-native';
import { OperatorLogo } from '../../../shared/bills/OperatorLogo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Merchant } from './Merchant';

const CARD_HEIGHT = 64;
const GAP = 15;
/**
 * Height of a row including the gap below the card: 64 + 15 = 79. The row's style uses the same
 * constant, so the height given to the list can't differ from the rendered one.
 */
export const MERCHANT_HEIGHT = CARD_HEIGHT + GAP;

interface MerchantCardProps {
  merchant: Merchant;
  onPress: (merchant: Merchant) => void;
}

export const MerchantCard = ({ merchant, onPress }: MerchantCardProps) => (
  <View style={styles.row}>
    <Touchable onPress={() => onPress(merchant)} style={styles.card}>
      <OperatorLogo operatorLogoUri={merchant.merchantIconUrl} />
      <VynText fontStyle="semiBold" textAlign="left" numberOfLines={1} style={styles.name}>
        {merchant.name}
      </VynText>
      <Icon name="chevron-right" size={16} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { height: MERCHANT_HEIGHT },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: CARD_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  name: { flex: 1 },
});
