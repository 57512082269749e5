/*
 * Shows a fixed text card that explains how the deposit secures the credit card. It takes no props
 * and keeps no state, and it uses InfoHeader for the same heading as the calculator card.
 */
import { StyleSheet, View } from 'react-native';
import { BorderedBox } from '../../../ui/boxes/BorderedBox';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InfoHeader } from './InfoHeader';

export const QuorvelInfo = () => (
  <BorderedBox borderRadius={10} style={styles.card}>
    <InfoHeader text="A credit card for everyone" logo={<RoundIcon name="credit-card" />} />
    <View style={styles.texts}>
      <VynText size="xs" textAlign="left" color={THEME.text_body_main}>
        Your FD secures the card. It stays yours and earns interest. Each bill you pay builds your credit
        score.
      </VynText>
    </View>
  </BorderedBox>
);

/**
 * The text's padding of 5% equals the left margin of the title in InfoHeader, so both begin at the
 * same edge.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH * 0.85, alignSelf: 'center' },
  texts: { paddingHorizontal: '5%', paddingBottom: DIMENSIONS.SPACING.r },
});
