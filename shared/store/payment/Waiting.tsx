import { StyleSheet, View } from 'react-native';
import { HeardText } from '../../../ui/HeardText';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';

/** What a customer sees who waits for a payment, and for what it has bought. */
export const Waiting = ({ text }: { text: string }) => (
  <View style={styles.waiting}>
    <LoaderAnimation width={SCREEN_WIDTH / 2} height={SCREEN_WIDTH / 2} />
    <HeardText size="m" fontStyle="bold">
      {text}
    </HeardText>
  </View>
);

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: '5%',
    padding: THEME.SPACING.l,
  },
});
