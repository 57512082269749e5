/*
 * Lists numbered steps and, below them, a sentence about the bank's proposal if the response
 * contains one. The steps come from the caller or from `usual`, while the amounts and the bank's
 * name are read from the unparsed `data`.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { TitleComponent } from '../../../shared/decision/offer/TitleComponent';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface HowToGetQvComponentProps {
  /**
   * Affects only the spacing: without the reason box above, the block gets a margin at the top.
   */
  isReasonPresent: boolean;
  /**
   * The texts serve as React keys, so no text may occur twice. If this is undefined, `usual` is
   * shown; an empty array shows no steps.
   */
  textObj?: readonly string[];
  /** Unparsed offer from the backend's response. */
  data?: Record<string, unknown>;
}

const usual = ['Choose your FD amount', 'Accept the offer', 'Pay for your FD to get your card'];

/** Shows the steps to get the card, and the deposit that the bank proposes. */
export function HowToGetQvComponent({ isReasonPresent, textObj = usual, data }: HowToGetQvComponentProps) {
  // Both amounts are needed for the sentence below. If one is missing or 0, the sentence is left
  // out. A missing bank name only changes its beginning to "The bank".
  const [fdAmount, limit] = ['fdAmount', 'limit'].map((key) => amountAt(key, data));
  const bankName = stringAt('bankName', data);
  return (
    <View style={[styles.block, !isReasonPresent && styles.first]}>
      <TitleComponent text="How to get your Quorvel card" />
      {textObj.map((text, index) => (
        <View key={text} style={styles.step}>
          <View style={styles.number}>
            <VynText size="xs" fontStyle="bold" color="white">
              {index + 1}
            </VynText>
          </View>
          <VynText textAlign="left" style={styles.text}>
            {text}
          </VynText>
        </View>
      ))}
      {fdAmount && limit ? (
        <VynText size="xs" color={THEME.text_body_main} style={styles.proposal}>
          {`${bankName ?? 'The bank'} offers you a credit limit of ${getMoney(limit, true)} for an FD of ${getMoney(fdAmount, true)}.`}
        </VynText>
      ) : null}
    </View>
  );
}

/**
 * Diameter of the circle behind a step's number. Half of it is the corner radius, which makes the
 * square round.
 */
const NUMBER = 28;
const styles = StyleSheet.create({
  block: { width: SCREEN_WIDTH * 0.8, gap: DIMENSIONS.SPACING.r },
  first: { marginTop: DIMENSIONS.SPACING.l },
  step: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  number: {
    width: NUMBER,
    height: NUMBER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: NUMBER / 2,
    backgroundColor: THEME.waitlist_blue,
  },
  text: { flex: 1 },
  proposal: { lineHeight: 20 },
});
