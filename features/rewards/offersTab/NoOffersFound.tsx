import { StyleSheet, View } from 'react-native';
import { EmptyListPicture } from '../../../ui/placeholders/EmptyListPicture';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** The filters have left nothing. */
export const NoOffersFound = () => (
  <View style={styles.column}>
    <EmptyListPicture size={180} />
    <VynText size="m" fontStyle="bold">
      No Offers found
    </VynText>
    <VynText color={THEME.text_body_main}>We are working hard to get offers for you in this category</VynText>
  </View>
);

const styles = StyleSheet.create({
  column: {
    width: '90%',
    height: 400,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
});
