/*
 * Draws the two sheets of a foreclosure: first the quote with its breakdown, then the question
 * whether to go ahead. Both are controlled by the `step` from `useForeclosure`, so at most one is
 * visible, and during the step "between" neither is. "Foreclose" in the first sheet calls `goOn`,
 * which leads to the second after a pause, and confirming there calls `close`. Dismissing either
 * calls `leave`.
 */
import { StyleSheet, View } from 'react-native';
import { ForeCloseModal } from '../../../shared/emi/details/ForeCloseModal';
import type { Emi } from '../../../shared/emi/Emi';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { Button } from '../../../ui/buttons/Button';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import type { useForeclosure } from './useForeclosure';

interface ForeclosureDrawersProps {
  emi: Emi;
  /**
   * Derived from the hook, so a change to what it returns is checked here by the compiler.
   */
  foreclosure: ReturnType<typeof useForeclosure>;
}

/** Shows the cost of a foreclosure and asks the customer to confirm. */
export const ForeclosureDrawers = ({ emi, foreclosure }: ForeclosureDrawersProps) => (
  <>
    <QuoteDrawer emi={emi} foreclosure={foreclosure} />
    <ForeCloseModal
      isVisible={foreclosure.step === 'question'}
      question="Sure about foreclosing this EMI?"
      amount={foreclosure.quote?.foreclosureAmount}
      isLoading={foreclosure.isClosing}
      closeModal={foreclosure.leave}
      confirmPressed={foreclosure.close}
    />
  </>
);

/**
 * The sheet opens as soon as the customer asks, before the quote has arrived. Until then `quote`
 * is null and a loader takes the place of the rows and the "Foreclose" button, so nobody can go on
 * without having seen the amount.
 */
function QuoteDrawer({ emi, foreclosure }: ForeclosureDrawersProps) {
  const { step, quote, goOn, leave } = foreclosure;
  // Instalments not billed yet: 12 in total with 3 posted leave 9, shown as the instalment amount
  // followed by " x9".
  const pending = emi.totalInstalments - emi.postedInstalments;
  return (
    <Drawer isVisible={step === 'quote'} closeModal={leave} label="Foreclosure Details">
      <DrawerMarker />
      <View style={styles.column}>
        <Title text="Foreclosure Details" />
        {quote ? (
          <>
            <View>
              <Row title="Pending EMIs" amount={emi.instalmentAmount} times={pending} />
              <Row title="Principal" amount={quote.principal} />
              <Row title="Interest" amount={quote.interest} />
              <Row title="Foreclosure fee (inc. GST)" amount={quote.fees} />
              <Row title="Foreclosure Amount" amount={quote.foreclosureAmount} isSum />
            </View>
            <InfoContainer>
              <VynText size="xxs" textAlign="left" style={styles.note}>
                Foreclosure amount will be added to your next statement upon confirmation.
              </VynText>
            </InfoContainer>
            <Button text="Foreclose" shadow={false} onPress={goOn} />
          </>
        ) : (
          <Waiting />
        )}
      </View>
    </Drawer>
  );
}

const Title = ({ text }: { text: string }) => (
  <VynText size="s" fontStyle="semiBold" accessibilityRole="header">
    {text}
  </VynText>
);

/**
 * Has a fixed height, so the sheet keeps some room while the quote is loading.
 */
const Waiting = () => (
  <View style={styles.waiting}>
    <LoaderAnimation height={64} width={64} />
  </View>
);

interface RowProps {
  title: string;
  amount: number;
  /**
   * Shown after the amount as a multiplier. Only undefined hides it, so 0 would appear as " x0".
   */
  times?: number;
  isSum?: boolean;
}

/**
 * The title takes the free width and shrinks to stay on one line, which keeps the amounts at the
 * right edge. `isSum` sets off the total with a bolder title and a tinted background.
 */
const Row = ({ title, amount, times, isSum = false }: RowProps) => (
  <View style={[styles.row, isSum && styles.sum]}>
    <VynText
      fontStyle={isSum ? 'semiBold' : 'normal'}
      textAlign="left"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.title}
    >
      {title}
    </VynText>
    <MoneyComp amount={amount} size="xs" />
    {times !== undefined && <VynText fontStyle="semiBold">{` x${times}`}</VynText>}
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  note: { lineHeight: 18 },
  waiting: { height: 160, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 36,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  sum: { backgroundColor: THEME.bg_light_blue },
  title: { flex: 1 },
});
