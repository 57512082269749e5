/*
 * Shows the interest rate, credit limit share, maturity amount and tenure of a deposit in two
 * rows. The labels stay in place while the figures load: with `isKnown` false, `Fact` receives
 * false as its content and draws a placeholder instead. The card therefore keeps its layout when
 * the amount changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getTenure, interestText, limitText } from '../../../shared/fd/depositFigures';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface InterestCardProps {
  /** False while the figures for the chosen amount are loading. `InterestCard` then shows no figures. */
  isKnown: boolean;
  /**
   * May be undefined even when `isKnown` is true, because a price can come without a rate.
   */
  interestRate: number | undefined;
  multiplier: number | undefined;
  /**
   * Amount at maturity in rupees. NaN if the interest rate is unknown. `InterestCard` then doesn't show this amount.
   */
  maturityAmount: number;
  tenure: number;
}

/**
 * The maturity amount is left out entirely when it is NaN. The tenure then takes up the whole
 * strip, since each `Fact` stretches to share its row.
 */
export const InterestCard = ({
  isKnown,
  interestRate,
  multiplier,
  maturityAmount,
  tenure,
}: InterestCardProps) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Fact label="Earn Interest on FD">{isKnown && <Share text={interestText(interestRate)} />}</Fact>
      <View style={styles.bar} />
      <Fact label="Credit Limit on FD">{isKnown && <Share text={limitText(multiplier)} />}</Fact>
    </View>
    <View style={[styles.row, styles.strip]}>
      {!Number.isNaN(maturityAmount) && (
        <Fact label="Maturity Amount: ">
          {isKnown && <MoneyComp amount={maturityAmount} hideSuperScript size="xs" />}
        </Fact>
      )}
      <Fact label="Tenure: ">
        {isKnown && (
          <VynText size="xs" fontStyle="bold">
            {getTenure(tenure)}
          </VynText>
        )}
      </Fact>
    </View>
  </View>
);

const Share = ({ text }: { text: string }) => (
  <VynText size="xl" fontStyle="bold" style={styles.share}>
    {text}
  </VynText>
);

/**
 * Any falsy content counts as loading. Figures must be passed as elements, since a bare 0 or an
 * empty string would show the placeholder forever.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <VynText size="xxs" color={THEME.text_body_main}>
      {label}
    </VynText>
    {children || <Skeleton style={styles.waiting} />}
  </View>
);

const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, overflow: 'hidden' },
  row: { flexDirection: 'row', paddingVertical: DIMENSIONS.SPACING.sm },
  strip: { backgroundColor: THEME.bg_blue_tint },
  fact: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xxs },
  share: { lineHeight: 30 },
  waiting: { width: 64, height: 15, marginVertical: 2 },
  bar: { width: 1, backgroundColor: THEME.divider_grey },
});
