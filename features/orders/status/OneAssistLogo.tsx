/*
 * Shows the text "Powered By" beside a logo that is loaded from the asset server.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '../../../core/settings';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

/** Logo of the company that provides the home services. */
export const OneAssistLogo = () => (
  <View style={styles.row}>
    <VynText>Powered By</VynText>
    <VynStoreImage
      uri={`${settings.assetUrl}/assets/icons/partners/oneassist.svg`}
      containerStyle={styles.logo}
    />
  </View>
);

/**
 * The logo's container has a fixed size, so its space in the row doesn't depend on the dimensions
 * of the loaded picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
  logo: { width: 90, height: 24 },
});
