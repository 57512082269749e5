import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface ConsentTextsProps {
  by: 'Fingerprint/FaceID' | 'App PIN';
  subtitle: string;
  hasFailed: boolean;
}

/**
 * Asks for the consent to tokenise the card. `by` is the login method that confirms the consent: the PIN or biometrics.
 */
export const ConsentTexts = ({ by, subtitle, hasFailed }: ConsentTextsProps) => (
  <View style={styles.column}>
    <VynText size="xxs">{`Tokenise your card using ${by}`}</VynText>
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      {hasFailed ? 'Not Recognised' : 'Tokenise your card?'}
    </VynText>
    <VynText size="xxs" color={THEME.text_gray} style={styles.subtitle}>
      {hasFailed ? 'Your authorization failed, we cannot proceed with card tokenization ' : subtitle}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  subtitle: { lineHeight: 18 },
});
