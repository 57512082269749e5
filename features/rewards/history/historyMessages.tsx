import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ErrorPicture } from '../../../ui/illustrations/ErrorPicture';
import { EmptyListPicture } from '../../../ui/placeholders/EmptyListPicture';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** In the place of a list that has nothing in it. */
export const NoHistory = ({ text }: { text: string }) => (
  <View style={styles.column}>
    <EmptyListPicture size={SCREEN_WIDTH * 0.45} />
    <VynText color={THEME.text_body_main} style={styles.text}>
      {text}
    </VynText>
  </View>
);

/** In the place of a list that couldn't be read. */
export const HistoryError = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.column}>
    <ErrorPicture width={SCREEN_WIDTH * 0.5} />
    <VynText size="l" fontStyle="bold">
      Oh no!
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      We are unable to proceed with your request. Please Retry
    </VynText>
    <VynButton text="Retry" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.xl },
  text: { width: '75%' },
});
