/*
 * Renders the loan step in which the customer picks how many months to repay over. The quotes, the
 * chosen tenure and the costs live in the `application` object, so they outlast this page, while
 * the page itself holds just the state of its open sheet. A press on a tile or a choice in the
 * tenure sheet sets the tenure, from which `application` derives the costs. With costs, "Proceed"
 * opens the summary sheet, and continuing there moves the application on to the account step.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import type { InstalmentDetail } from '../../../shared/emi/conversion/calculateInstalments';
import { tenureInWords } from '../../../shared/emi/tenures';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction, logLoanPage } from '../logLoan';
import { CustomTenureSelector } from './CustomTenureSelector';
import { LoanSummary } from './LoanSummary';
import { StepPage } from './StepPage';
import type { LoanApplication } from './useLoanApplication';

const pageName = 'TenureInput';
/**
 * Zero-based place among the shown tiles, so the second tile gets the ribbon whatever its tenure
 * or cost. A list with a single quote has no recommended tile.
 */
const RECOMMENDED_INDEX = 1;
/**
 * Number of quotes shown as tiles from the start. "More Options" appears from the fourth quote on,
 * because with three or fewer the tenure sheet would add nothing.
 */
const VISIBLE_TENURES = 3;

interface TenureInputProps {
  application: LoanApplication;
  /** Interest rate, such as "1.5% p.m". */
  interest: string | undefined;
}

export function TenureInput({ application, interest }: TenureInputProps) {
  const { quotes, selectedTenure, chooseTenure, costs, isLoading, hasFailed, reason } = application;
  // One state for both sheets, so that they can't be open at the same time. Null means that both
  // are closed.
  const [sheet, setSheet] = useState<'tenures' | 'summary' | null>(null);
  useEffect(() => logLoanPage(pageName), []);

  // Doesn't change the step yet: the customer first sees the costs in the summary sheet. The
  // button stays inactive while `costs` is undefined, which is the case until a quote matches the
  // selected tenure.
  const proceed = () => {
    logLoanAction(pageName, 'Proceed');
    logAppsFlyerEvent('VYNCASH_TENURE_SELECTED');
    setSheet('summary');
  };
  const back = () => {
    logLoanAction(pageName, 'BackToLoanAmount');
    // Keeps the tenure and the account. `chooseAmount` clears them if the customer then picks a
    // different amount.
    application.setStep('amount');
  };
  const showMore = () => {
    logLoanAction(pageName, 'ShowMoreOptions');
    setSheet('tenures');
  };

  // Keeps a tenure visible that was chosen in the sheet. With six quotes and the fifth selected,
  // the places 0, 1, 2 and 4 pass, so four tiles are shown. The first three stay in place, which
  // keeps the ribbon on the same quote.
  const isShown = ({ tenure }: InstalmentDetail, place: number) =>
    place < VISIBLE_TENURES || tenure === selectedTenure;
  return (
    <StepPage
      title="Select tenure"
      onBack={back}
      footer={
        quotes.length > 0 && (
          <VynButton
            text="Proceed"
            type={costs ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={proceed}
          />
        )
      }
    >
      <QueryContent
        what="your EMIs"
        failure="We couldn’t calculate your EMIs."
        hasFailed={hasFailed}
        onRetry={application.askForQuotes}
        placeholder={isLoading ? <Loading /> : <VynText color={THEME.text_body_main}>{reason}</VynText>}
      >
        {quotes.length > 0 && (
          <View accessibilityRole="radiogroup" style={styles.tiles}>
            {quotes.filter(isShown).map((quote, place) => (
              <TenureListItem
                key={quote.tenure}
                quote={quote}
                interest={interest}
                isRecommended={place === RECOMMENDED_INDEX}
                isChosen={quote.tenure === selectedTenure}
                onPress={() => chooseTenure(quote.tenure)}
              />
            ))}
            {quotes.length > VISIBLE_TENURES && (
              <Touchable onPress={showMore} style={[styles.tile, styles.more]}>
                <VynText fontStyle="semiBold" color="primary">
                  More Options
                </VynText>
                <Icon name="tune" size={20} color={THEME.waitlist_blue} />
              </Touchable>
            )}
          </View>
        )}
      </QueryContent>
      <CustomTenureSelector
        isVisible={sheet === 'tenures'}
        quotes={quotes}
        chosen={selectedTenure}
        closeModal={() => setSheet(null)}
        onContinue={(tenure) => {
          // Sets the same state as a press on a tile, so the choice shows up as a checked tile
          // once the sheet is closed.
          chooseTenure(tenure);
          setSheet(null);
        }}
      />
      <LoanSummary
        isVisible={sheet === 'summary'}
        costs={costs}
        interest={interest}
        closeModal={() => setSheet(null)}
        onContinue={() => {
          setSheet(null);
          application.setStep('account');
        }}
      />
    </StepPage>
  );
}

interface TenureListItemProps {
  quote: InstalmentDetail;
  /**
   * Undefined if the rate isn't known. The tile then leaves out the line with "@".
   */
  interest: string | undefined;
  isRecommended: boolean;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Tile for one quote, with a text such as "₹ 1,755 x 6 months". It holds no state: the checked
 * state comes from the parent, so choosing one tile unchecks the previous one.
 */
const TenureListItem = ({ quote, interest, isRecommended, isChosen, onPress }: TenureListItemProps) => (
  <Touchable
    role="radio"
    state={{ checked: isChosen }}
    onPress={onPress}
    style={[styles.tile, isChosen && styles.chosen]}
  >
    {isRecommended && (
      <View style={styles.ribbon}>
        <VynText size="xxxs" color="white">
          Recommended
        </VynText>
      </View>
    )}
    <VynText size="m" textAlign="left">
      {`${getMoney(quote.instalmentAmount, true)} x `}
      <VynText size="m" fontStyle="semiBold">
        {tenureInWords(quote.tenure, quote.tenureUnit)}
      </VynText>
    </VynText>
    {interest && (
      <VynText size="xxs" color={THEME.text_body_main}>
        {`@${interest}`}
      </VynText>
    )}
  </Touchable>
);

/**
 * Shows as many placeholders as there are tiles at first, each as high as a tile's minimum height,
 * so that the page hardly moves when the quotes arrive.
 */
const Loading = () => (
  <View role="status" aria-busy accessibilityLabel="Loading your EMIs" style={styles.tiles}>
    {[0, 1, 2].map((tile) => (
      <Skeleton key={tile} style={styles.loading} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { gap: DIMENSIONS.SPACING.sm },
  loading: { height: 64, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  more: { borderStyle: 'dashed' },
  ribbon: {
    position: 'absolute',
    top: -9,
    right: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: 2,
    borderRadius: 9,
    backgroundColor: THEME.plcc_recommended,
  },
});
