/*
 * Draws the first step of the loan application, where an amount and a purpose must both be present
 * before the tenure step opens. The answers live in the application object that the parent
 * creates, so they outlast this component when another step replaces it. An amount comes from a
 * suggested chip or from the amount sheet, a purpose from the category sheet, and each goes
 * straight into the application. Local state holds just the open sheet and whether the customer
 * tried to proceed too early.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { EventLogger } from '../../../core/logging/EventLogger';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import type { LoanOffer, LoanPlan } from '../../../shared/loans/loanOffer';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Chip } from '../../../ui/forms/Chip';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction, logLoanPage } from '../logLoan';
import { PurposePicture } from '../PurposePicture';
import { CustomAmountDrawer } from './CustomAmountDrawer';
import { LoanBanner } from './LoanBanner';
import { LoanCatgeorySelector } from './LoanCatgeorySelector';
import { StepPage } from './StepPage';
import type { LoanApplication } from './useLoanApplication';

/**
 * Every event logged here carries this name, so the page view and its actions can be matched.
 */
const pageName = 'LoanAmount';

interface LoanAmountProps {
  application: LoanApplication;
  /**
   * The plan is required here although an offer can lack one. The parent checks for it before
   * rendering this step, so the limits can be read without a guard.
   */
  offer: LoanOffer & { plan: LoanPlan };
  onBack: () => void;
}

/** Asks for the amount and the purpose of the loan. */
export function LoanAmount({ application, offer, onBack }: LoanAmountProps) {
  const { selectedAmount, selectedCategory, chooseAmount, chooseCategory, openTenures } = application;
  const { minWithdrawalLimit, amountList } = offer.plan;
  // A single value for both sheets means that they can't be open at the same time. Null closes
  // both.
  const [sheet, setSheet] = useState<'amount' | 'category' | null>(null);
  // Stays true after the first early press. Each message also checks its own field, so filling the
  // amount removes the amount message while the category message remains.
  const [wasTooEarly, setWasTooEarly] = useState(false);
  // Runs once per mount, so coming back from a later step logs the page again.
  useEffect(() => logLoanPage(pageName), []);

  // The button always reacts. Both events are logged even if an answer is missing, and the
  // messages then tell the customer what to fill in. An amount of 0 counts as missing because it
  // is falsy.
  const proceed = () => {
    logLoanAction(pageName, 'Proceed');
    logAppsFlyerEvent('VYNCASH_AMOUNT_ENTERED');
    if (selectedAmount && selectedCategory) openTenures();
    else setWasTooEarly(true);
  };
  const suggest = (amount: number) => {
    logLoanAction(pageName, 'SelectSuggestedAmount');
    // Drops any fraction, so 2500.75 becomes 2500, because loan amounts are kept in whole rupees.
    chooseAmount(Math.trunc(amount));
  };
  const typeAmount = () => {
    logLoanAction(pageName, 'CustomAmountCta');
    setSheet('amount');
  };

  // Serves as the placeholder of the amount box and as part of its spoken label until there is an
  // amount. Limits of 1000 and 50000 give "Min. ₹ 1000 & Max. ₹ 50000", without digit grouping.
  const range = `Min. ₹ ${minWithdrawalLimit} & Max. ₹ ${offer.totalApprovedLimit}`;
  return (
    <StepPage
      title="Select amount"
      onBack={onBack}
      banner={<LoanBanner limit={offer.totalApprovedLimit} />}
      footer={<VynButton text={remoteConfigValues.vynCashProceedCtaText.amount} onPress={proceed} />}
    >
      <Touchable
        label={selectedAmount ? `Amount ${getMoney(selectedAmount, true)}` : `Enter a loan amount. ${range}`}
        onPress={typeAmount}
        style={[styles.box, styles.amount, selectedAmount !== undefined && styles.chosen]}
      >
        {selectedAmount ? (
          <MoneyComp amount={selectedAmount} size="xl" hideSuperScript />
        ) : (
          <VynText color="inactive">{range}</VynText>
        )}
      </Touchable>
      {wasTooEarly && !selectedAmount && <Missing text="Please fill an amount before you can proceed" />}
      {amountList.length > 0 && (
        <ScrollView
          accessibilityRole="radiogroup"
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.amounts}
          style={styles.strip}
        >
          {amountList.map((amount) => (
            <Chip
              key={amount}
              role="radio"
              title={getMoney(amount, true, true)}
              isSelected={amount === selectedAmount}
              onPress={() => suggest(amount)}
            />
          ))}
        </ScrollView>
      )}
      {selectedCategory && (
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          Selected Category
        </VynText>
      )}
      <Touchable
        onPress={() => setSheet('category')}
        style={[styles.box, selectedCategory !== undefined && styles.chosen]}
      >
        {selectedCategory && <PurposePicture purpose={selectedCategory} size={32} />}
        <VynText
          fontStyle={selectedCategory ? 'semiBold' : 'normal'}
          color={selectedCategory ? 'black' : 'inactive'}
          textAlign="left"
          numberOfLines={1}
          style={styles.category}
        >
          {selectedCategory ?? 'Select a category'}
        </VynText>
        <Icon name="keyboard-arrow-down" size={22} color={THEME.waitlist_blue} />
      </Touchable>
      {wasTooEarly && !selectedCategory && <Missing text="Please choose a category before you proceed." />}
      <CustomAmountDrawer
        isVisible={sheet === 'amount'}
        least={minWithdrawalLimit}
        most={offer.totalApprovedLimit}
        closeModal={() => setSheet(null)}
        onContinue={(amount) => {
          EventLogger.actionEvent({ pageName, action: 'SelectCustomAmount' });
          // The amount reaches the application when the sheet confirms it. Closing the sheet in
          // another way leaves the previous amount in place.
          chooseAmount(amount);
          setSheet(null);
        }}
      />
      <LoanCatgeorySelector
        isVisible={sheet === 'category'}
        chosen={selectedCategory}
        closeModal={() => setSheet(null)}
        onContinue={(category) => {
          EventLogger.actionEvent({ pageName, action: 'SelectCategory' });
          chooseCategory(category);
          setSheet(null);
        }}
      />
    </StepPage>
  );
}

/**
 * Error line below an unanswered field, shared by the amount and the category.
 */
const Missing = ({ text }: { text: string }) => (
  <AnnouncedText size="xxs" color="error">
    {text}
  </AnnouncedText>
);

/**
 * With a screen of 360 and a container of 320, the strip gets a margin of -20 on both sides and
 * its content a padding of 20. The first chip therefore lines up with the boxes, yet chips can
 * scroll to the screen's edge.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  amount: { minHeight: 72, justifyContent: 'center' },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  // Negative margins extend the list of amounts to both edges of the screen.
  strip: { marginHorizontal: (DIMENSIONS.CONTAINER_WIDTH - DIMENSIONS.SCREEN_WIDTH) / 2 },
  amounts: {
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: (DIMENSIONS.SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
  },
  category: { flex: 1 },
});
