/*
 * Loads the offers for an overdue bill and either lists them or moves on to the page that fits the
 * customer’s situation. Each load passes its result to show, which keeps a list of offers in the
 * state and answers every other result with navigation. The list expands at most one offer at a
 * time. Accepting an offer records its type in the shared RepaymentOfferState and then opens the
 * page for that kind of offer.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { stringAt } from '../../../core/helpers/lookups';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { type RepaymentOfferKind, RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { NoticesSummary } from '../notices/NoticesSummary';
import { emiOfferOf } from './emiOffer';
import { OfferContainer } from './OfferContainer';
import { offerData } from './offerData';
import { type OffersView, openOffers } from './openOffers';

const pageName = 'RepaymentAvail';

/**
 * From two offers on there is something to choose, so a single offer gets a text without that
 * advice.
 */
function introOf(offerCount: number): string {
  if (offerCount === 0) return 'You have no offers right now. Please pay your bill as usual.';
  if (offerCount === 1) return 'You can pay your overdue bill this way.';
  return 'Choose the option that suits you. You can change it until you confirm.';
}

/** Lists the offers for an overdue bill. */
export default function RepaymentAvail() {
  const navigation = useNavigation();
  // The page can be opened without parameters. Both values are then undefined.
  const { downPaymentAmt, downPaymentType } = useParams('RepaymentAvail')?.downPaymentMode ?? {};
  // Stays null until offers have been loaded, which keeps the page in its loading state. The type
  // admits no other result, since those leave the page.
  const [view, setView] = useState<Extract<OffersView, { is: 'offers' }> | null>(null);

  // Uses replace for a plan that was already accepted or awaits its payment, so that going back
  // doesn’t lead to this list again. A paid bill and a bill without offers both lead back, but
  // only the paid one is announced.
  const show = (found: OffersView) => {
    if (found.is === 'availed') return navigation.replace('RepaymentTempScreen', found.plan);
    if (found.is === 'awaiting') {
      const { status: paymentStatus, requestData } = found.intent;
      const payment = { madAmount: downPaymentAmt, callBalanceEmiApi: false, downPaymentType };
      return navigation.replace('PaymentConfirmation', {
        paymentInformation: { paymentStatus, requestData, ...payment },
      });
    }
    if (found.is === 'paid') toast.show('Your bill is paid', 'long');
    if (found.is === 'none' || found.is === 'paid') return navigation.goBack();
    // Keeps the same offer expanded when the customer returns to the page.
    setView((before) => ({ ...found, expanded: before ? before.expanded : found.expanded }));
  };
  // The answer can arrive after the customer has moved on. Without the focus check, a late result
  // would navigate away from another page or show an error there.
  const load = () =>
    void openOffers().then(
      (found) => navigation.isFocused() && show(found),
      (error) => {
        if (!navigation.isFocused()) return;
        showErrorToast(error, {}, httpStatusOf(error) ? 'Service Unavailable' : 'Error in Service', 'long');
        // Goes back only if there is nothing to show. Offers that are already listed stay on the
        // page when a later load fails.
        if (!view) navigation.goBack();
      },
    );
  useFocusEffect(load);
  // Returning to the app doesn’t change which page has the focus, so coming to the foreground
  // needs its own reload.
  useOnForeground(load);

  // Tapping the expanded offer collapses it, and tapping another one moves the expansion there.
  // With EMI expanded, a tap on SETTLEMENT leaves only SETTLEMENT expanded.
  const toggle = (kind: RepaymentOfferKind) => {
    if (!view) return;
    // Has to come before setView, because it animates the next layout change.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    const isOpen = view.expanded === kind;
    if (isOpen) EventLogger.actionEvent({ action: 'Action_RepOffer_Details', pageName, offerType: kind });
    setView({ ...view, expanded: isOpen ? null : kind });
  };

  const avail = (kind: RepaymentOfferKind) => {
    const offer = repaymentOffers.getData()?.offers[kind];
    // Set before the navigation below, so the value is in place when the next page opens. An offer
    // without a type resets it to null, which keeps the type of an earlier choice from lingering.
    RepaymentOfferState.type = stringAt('repaymentContextType', offer) ?? null;
    EventLogger.actionEvent({ pageName, action: 'OfferAvailClick', offerType: kind });
    if (kind === 'EMI') openEmi(emiOfferOf(offer));
    else if (kind === 'MULTISHOT_REPAYMENT_PLAN') navigation.navigate('PayInpartsSchedule');
    else if (kind === 'SETTLEMENT') navigation.navigate('SettlementOptionSelect');
    else
      navigation.navigate('OverdueConfirmAmount', {
        flowType: kind,
        amount: offerData[kind].tile(offer)?.amount,
      });
  };
  // Does nothing if the offer’s EMI data can’t be read. If no payment comes first, this page stays
  // in the history and the customer can return to the other offers.
  const openEmi = (emi: ReturnType<typeof emiOfferOf>) => {
    if (!emi) return;
    const { preConversionData, isPaidFirst, amount: downPaymentAmount } = emi;
    if (!isPaidFirst) return navigation.navigate('EmiRepaymentScreen', { preConversionData });
    // Replaces this page, because the offers are no longer valid after the payment.
    const downPaymentData = { downPaymentAmount, downPaymentType: downPaymentType ?? emi.downPaymentType };
    navigation.replace('EmiRepaymentScreen', { preConversionData, downPaymentData });
  };

  return (
    <RepaymentPage title="Easier ways to pay" isLoading={view === null}>
      <VynText color={THEME.text_body_main} textAlign="left">
        {view && introOf(view.kinds.length)}
      </VynText>
      {view?.kinds.map((kind) => (
        <OfferContainer
          key={kind}
          kind={kind}
          isExpanded={view.expanded === kind}
          onToggle={() => toggle(kind)}
          onAvail={() => avail(kind)}
        />
      ))}
      <NoticesSummary />
    </RepaymentPage>
  );
}
