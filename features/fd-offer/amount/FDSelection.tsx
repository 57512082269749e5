/*
 * Runs the deposit choice for an approved card and leaves the drawing to `AmountPage`. A price
 * that an earlier page has fetched is passed to `useAmountChoice` as already known. On
 * confirmation, the amount and its price are recorded in shared offer data before the summary page
 * opens.
 */
import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { loadPage } from '../../../core/navigation/loadPage';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { needsOffer } from '../neededOffer';
import { type FdPrice, recordPrice } from '../price/calculateFd';
import { approvedOffer } from '../price/PricedOffer';
import { AmountPage } from './AmountPage';
import { useAmountChoice } from './useAmountChoice';

const pageName = 'FDSelection';

/**
 * Returns the credit limit and interest that an earlier page has fetched, keyed by deposit amount. Returns {} if they
 * haven't been fetched yet.
 */
function recordedPrice(): Record<number, FdPrice> {
  const { pricedAmount, creditLimit, multiplier, interestRate, tenureYears } = FD_OFFER_DATA;
  // A partial record is worthless here: without the amount there is no key, and without limit or
  // multiplier there is no full price.
  if (!pricedAmount || !creditLimit || !multiplier) return {};
  // The bounds come from the configuration, because the recorded offer data read above has none.
  const { FD_MINIMUM: minFdAmount, FD_MAXIMUM: maxFdAmount } = FdDetailsState.config.onboarding;
  const price = {
    creditLimit,
    multiplier,
    interestRate: interestRate ?? undefined,
    tenureYears: tenureYears ?? undefined,
    minFdAmount,
    maxFdAmount,
  };
  return { [pricedAmount]: price };
}

/** Lets the applicant choose the deposit for the approved card. */
function Selection() {
  const navigation = useNavigation();
  const proposed = useParams('FDSelection')?.fdAmount;
  // A missing, zero or unreadable parameter becomes NaN or 0, and the minimum deposit takes its
  // place. The start is fixed on the first render, so later parameter changes don't move it.
  const [start] = useState(() => Number(proposed) || FdDetailsState.config.onboarding.FD_MINIMUM);
  // A snapshot from the first render. Prices that are recorded later don't change it.
  const [known] = useState(recordedPrice);
  const choice = useAmountChoice({ start, pageName, offer: approvedOffer, known });

  useFocusEffect(() => {
    analytics.event('Onboarding_Status', { page: pageName });
    EventLogger.pageEvent({ pageName });
  });
  // Runs once after mounting. It starts the choice with the initial amount and loads the summary
  // page ahead of time.
  useEffect(() => {
    choice.begin(start);
    loadPage('LiteFdSummary');
  }, []);

  const navigateToFdSummary = () => {
    // Without a price there is nothing to record, so the press has no effect.
    if (!choice.price) return;
    recordPrice(choice.amount, choice.price);
    FD_OFFER_DATA.fdAmount = choice.amount;
    navigation.navigate('LiteFdSummary');
  };

  return (
    <AmountPage
      choice={choice}
      creditLimit={choice.price?.creditLimit}
      terms={FD_OFFER_DATA}
      isBusy={false}
      onConfirm={navigateToFdSummary}
    />
  );
}

const FDSelection = forApplicants(Selection, needsOffer);
export default FDSelection;
