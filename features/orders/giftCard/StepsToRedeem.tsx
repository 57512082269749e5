/*
 * Turns a text with several lines into a card with a title and a list of steps. Steps are numbered
 * only if there are at least two, and without steps there is no card at all.
 */
import { StyleSheet, View } from 'react-native';
import { StoreCard } from '../../../shared/store/StoreCard';
import { LinkedText } from '../../../ui/LinkedText';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface StepsToRedeemProps {
  title: string;
  /** Steps, one in each line. */
  text: string | undefined;
}

export function StepsToRedeem({ title, text = '' }: StepsToRedeemProps) {
  // Blank lines are dropped before numbering: "Open the page\n\nEnter the PIN" gives two steps, 1
  // and 2. An undefined text becomes "", which leaves no steps.
  const steps = text.split('\n').filter((line) => line.trim() !== '');
  if (steps.length === 0) return null;
  return (
    <StoreCard>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
      {steps.map((step, index) => (
        // The index is a stable key, because the sequence of the steps never changes.
        <View key={`${index} ${step}`} style={styles.step}>
          {steps.length > 1 && (
            <View style={styles.number}>
              <VynText size="xxxs" fontStyle="bold" color="primary">
                {index + 1}
              </VynText>
            </View>
          )}
          <LinkedText size="xxs" textAlign="left" style={styles.text}>
            {step}
          </LinkedText>
        </View>
      ))}
    </StoreCard>
  );
}

/**
 * The radius of `number` is half its width, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  number: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.bg_blue_tint,
  },
  text: { flex: 1, lineHeight: 20 },
});
