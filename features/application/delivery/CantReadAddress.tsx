import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Stands where the address would. */
export const CantReadAddress = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.column}>
    <VynText size="s" fontStyle="bold">
      We couldn’t load your address
    </VynText>
    <VynText color={THEME.text_body_main}>Nothing has been changed. Please try again.</VynText>
    <VynButton
      text="Retry"
      type={VynButtonTypes.ACTIVE}
      width={VynButtonWidthSize.MEDIUM}
      onPress={onRetry}
    />
  </View>
);

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
