/*
 * Lays out the page for choosing a deposit: a fixed band with the credit limit on top, the
 * interest figures and the amount field in a scrolling column, and a drawer for typing an amount.
 * The page stores nothing itself. Amounts go into `choice`, and the price that comes back from it
 * decides whether figures or placeholders are shown and whether the deposit can be confirmed. The
 * caller supplies the limit and decides what confirming does.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { calculateFdInterest, getMetalStatus } from '../../../shared/fd/depositFigures';
import { FdCustomAmountDrawer } from '../../../shared/fd/FdCustomAmountDrawer';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { Confetti } from '../../../ui/Confetti';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MainButton } from '../MainButton';
import { AmountField } from './AmountField';
import { InterestCard } from './InterestCard';
import { MetalStrip } from './MetalStrip';
import type { AmountChoice } from './useAmountChoice';

interface AmountPageProps {
  choice: AmountChoice;
  /** Credit limit for the chosen deposit. Undefined while it is loading. */
  creditLimit: number | undefined;
  /** Interest rate and tenure that are shown if the backend returns none for the chosen amount. */
  terms: { interestRate: number | null; tenureYears: number | null };
  /**
   * While true, the header arrow does nothing, so the applicant can't leave in the middle of a
   * confirmation.
   */
  isBusy: boolean;
  onConfirm: () => void;
}

/**
 * Page to choose the amount of the deposit. Shows the credit limit and the interest for the chosen amount, and
 * placeholders until they are loaded.
 */
export function AmountPage({ choice, creditLimit, terms, isBusy, onConfirm }: AmountPageProps) {
  const navigation = useNavigation();
  const { amount, isChosen, price } = choice;
  const { onboarding } = FdDetailsState.config;
  // Waits for the price, so that the metal strip and the confetti don't appear before the figures
  // for the amount.
  const isMetal = price !== undefined && getMetalStatus({ amount, forAmt: true });
  // The rate for this amount comes first, then the one from `terms`. The final step turns null
  // into undefined, which is what `InterestCard` accepts.
  const interestRate = price?.interestRate ?? terms.interestRate ?? undefined;
  // Falls back to one year, so that the maturity amount can be calculated even if no source gives
  // a tenure.
  const tenure = price?.tenureYears ?? terms.tenureYears ?? 1;
  // Both limits are allowed. With 20,000 and 100,000, an amount of 20,000 passes and 19,999
  // doesn't. This matters for amounts that didn't come from the suggestions.
  const isTaken = amount >= onboarding.FD_MINIMUM && amount <= onboarding.FD_MAXIMUM;
  // Requiring the price keeps the button from confirming an amount whose limit and interest the
  // applicant hasn't seen yet.
  const canConfirm = isChosen && isTaken && price !== undefined;

  // The system back press is reported as handled but does nothing, so only the header arrow leaves
  // the page. The confetti has the amount as its key, so another metal amount mounts it anew and
  // plays it again. Both metal elements wait until typing has ended.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title=""
      onBackPress={() => true}
      onArrowPress={() => !isBusy && navigation.goBack()}
      isLoading={!choice.hasPrices}
      footer={
        <MainButton text="Confirm FD Amount" isBusy={isBusy} isReady={canConfirm} onPress={onConfirm} />
      }
    >
      {/* This section doesn't scroll, so that the credit limit stays visible on small phones. */}
      <View style={styles.band}>
        <VynText size="m" color="white">
          Approved Credit Limit
        </VynText>
        {creditLimit === undefined ? (
          <Skeleton style={styles.limit} />
        ) : (
          <MoneyComp amount={creditLimit} size="t36" textColor={THEME.text_white} hideSuperScript />
        )}
        {isMetal && !choice.isTyping && (
          <>
            <Confetti key={amount} height={BAND} style={styles.confetti} />
            <MetalStrip />
          </>
        )}
      </View>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.column}>
          <InterestCard
            isKnown={price !== undefined}
            interestRate={interestRate}
            multiplier={price?.multiplier}
            maturityAmount={calculateFdInterest({ fdAmount: amount, rateOfInt: interestRate, tenure })}
            tenure={tenure}
          />
          <View style={styles.card}>
            <AmountField choice={choice} presets={onboarding} />
          </View>
          <BrandAndBankContainer
            brandLogoSize={{ width: 60, height: 40 }}
            bankLogoSize={{ width: 90, height: 40 }}
          />
        </View>
      </ScrollView>
      <FdCustomAmountDrawer
        isVisible={choice.isTyping}
        closeModal={choice.stopTyping}
        onContinue={(typed) => choice.choose(Number(typed))}
        bounds={onboarding}
      />
    </ScreenWithHeader>
  );
}

/**
 * Shared by the band and the confetti, so that both have the same height. The metal strip covers
 * the lowest 34, which leaves 82 for the label and the limit.
 */
const BAND = 116;
const styles = StyleSheet.create({
  band: {
    height: BAND,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    backgroundColor: THEME.tabs_top_primary,
    overflow: 'hidden',
  },
  limit: { width: 180, height: 40, marginTop: 5, opacity: 0.3 },
  confetti: { left: 0 },
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginTop: DIMENSIONS.SPACING.r,
  },
  card: { ...PANEL_STYLE, padding: DIMENSIONS.SPACING.r },
});
