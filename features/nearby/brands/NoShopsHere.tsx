import { StyleSheet, View } from 'react-native';
import { EmptyListPicture } from '../../../ui/placeholders/EmptyListPicture';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** In the place of the brands, where there are none. */
export const NoShopsHere = () => (
  <View style={styles.column}>
    <EmptyListPicture size={100} />
    <VynText size="xxs" fontStyle="semiBold" style={styles.text}>
      We are yet to come up with offers at your current location! Try changing your location to explore more
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', gap: DIMENSIONS.SPACING.r, width: '80%' },
  text: { lineHeight: 18 },
});
