/*
 * Shows one delivery address as a bordered card with the applicant's name above the address lines.
 * `ConfirmAddress` uses it when the applicant can't choose, so it takes a single record and has no
 * press handler.
 */
import { StyleSheet, View } from 'react-native';
import {
  type AddressRecord,
  addressLines,
  applicantsName,
} from '../../../shared/application/delivery/addressTexts';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The name comes from `applicantsName`, not from `address`, so it stays the same whichever record
 * is passed in.
 */
export const AddressContainer = ({ address }: { address: AddressRecord }) => (
  <View style={styles.card}>
    <RoundIcon name="location-on" />
    <View style={styles.texts}>
      <VynText size="s" fontStyle="bold" textAlign="left">
        {applicantsName()}
      </VynText>
      <VynText textAlign="left" color={THEME.text_body_main} style={styles.address}>
        {addressLines(address)}
      </VynText>
    </View>
  </View>
);

/**
 * `flex: 1` on `texts` gives the text column the width left beside the icon, so long address lines
 * wrap inside the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.r,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  address: { lineHeight: 21 },
});
