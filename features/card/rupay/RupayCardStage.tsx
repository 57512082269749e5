/*
 * Draws the top of the RuPay page: a gradient with the customer's card and, below it, numbered
 * steps. The name on the card comes from the session, so the parent passes only the steps.
 * `RupayInfo` passes an empty list once the card is active, which removes the whole row of steps,
 * including the gap above it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The numbers come from the position in `steps`, starting at 1. The texts are the React keys, so
 * they must differ.
 */
export function RupayCardStage({ steps }: { steps: readonly string[] }) {
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  return (
    <LinearGradient colors={[palette.ink, palette.deepBlue]} style={styles.stage}>
      <View style={styles.card}>
        <QuorvelFront firstName={firstName} lastName={lastName} network="RUPAY" material="PLASTIC" />
      </View>
      {steps.length > 0 && (
        <View style={styles.steps}>
          {steps.map((text, index) => (
            <Step key={text} index={index + 1} text={text} />
          ))}
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * `accessible` joins the number and the text into one element, so a screen reader doesn't stop at
 * the bare number.
 */
const Step = ({ index, text }: { index: number; text: string }) => (
  <View accessible style={styles.step}>
    <View style={styles.number}>
      <VynText size="xs" fontStyle="bold" color="white">
        {index}
      </VynText>
    </View>
    <VynText size="xxs" fontStyle="bold" color="white">
      {text}
    </VynText>
  </View>
);

/**
 * Takes 30% of the screen height, but at most 260: a height of 800 gives 240, and a height of 900
 * gives 260 instead of 270.
 */
const CARD_HEIGHT = Math.min(260, SCREEN_HEIGHT * 0.3);
/**
 * Each step takes 40% of the row, so two fit. A third would need 120% and overflow, because views
 * don't shrink by default in React Native.
 */
const styles = StyleSheet.create({
  stage: {
    width: SCREEN_WIDTH,
    alignItems: 'center',
    gap: 20,
    paddingBottom: 24,
    borderBottomLeftRadius: 28,
    borderBottomRightRadius: 28,
  },
  card: { height: CARD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  steps: { flexDirection: 'row', justifyContent: 'center', width: '85%' },
  step: { width: '40%', alignItems: 'center', gap: 8 },
  number: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: palette.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
