/*
 * Admits the customer only with an offer, then runs the choice of an amount. Without a multiplier
 * and token in CreditLimitIncreaseState, the page reports an error and goes to the profile;
 * otherwise Choice takes over. There, a tile or the drawer for typed amounts sets selectedAmount
 * and asks useTopUpLimits for the matching limit, which NewLimit displays. Proceed needs that
 * limit and the customer's consent and opens the confirmation sheet, whose continue handler passes
 * the amount to confirmFdDetails.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useObserved } from '../../../core/records/observable';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { balances } from '../../../shared/cardBill/balances';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { FdAmountSelector } from '../../../shared/fd/FdAmountSelector';
import { FdCustomAmountDrawer } from '../../../shared/fd/FdCustomAmountDrawer';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { MultiplierNudge } from '../../../shared/fd/MultiplierNudge';
import { TermsConsent } from '../../../shared/fd/TermsConsent';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { PageColumn } from '../PageColumn';
import { ConfirmationModal } from './ConfirmationModal';
import { FixedDepositModal } from './FixedDepositModal';
import { NewLimit } from './NewLimit';
import { openDepositTerms } from './openDepositTerms';
import { toProfile } from './toProfile';
import { useTopUpConfirmation } from './useTopUpConfirmation';
import { useTopUpLimits } from './useTopUpLimits';
import { useTopUpStatus } from './useTopUpStatus';

/**
 * In rupees. The note appears on a tile only if the offered amounts contain exactly this value.
 */
const RECOMMENDED = 20_000;

/**
 * Lets the customer choose the amount that they add to the FD (top-up), and shows the new credit limit for each amount.
 */
export default function SelectFDScreen() {
  const navigation = useNavigation();
  // Evaluated once, on the first render, so the offer must have been read before this page opens.
  // Later changes to CreditLimitIncreaseState don't remove Choice and the customer's input.
  const [isOffered] = useState(
    () => CreditLimitIncreaseState.multiplier !== null && CreditLimitIncreaseState.token !== null,
  );
  // Navigation has to happen in an effect, not while rendering, so the loader fills the page until
  // the profile opens.
  useEffect(() => {
    if (isOffered) return;
    sendErrorToFirebase('multiplier or token not found in SelectFDScreen');
    toProfile(navigation);
  }, [isOffered, navigation]);
  return isOffered ? <Choice /> : <VynLoader />;
}

function Choice() {
  const navigation = useNavigation();
  const { topUp } = useObserved(() => FdDetailsState.config);
  // Keeps the list from the first render, so the tiles don't change under the customer when the
  // observed config does. The minimum and the drawer's bounds still follow topUp.
  const [amounts] = useState(topUp.FD_SELECTION);
  const presentLimit = useSession((data) => data.cardLimit[0]);
  /**
   * Selected amount in rupees. Null until the page gets the focus for the first time and selects the smallest amount.
   */
  const [selectedAmount, select] = useState<number | null>(null);
  const [isTyping, setIsTyping] = useState(false);
  const [hasAgreed, setHasAgreed] = useState(false);
  // One value for both sheets, so they can't be open together.
  const [sheet, setSheet] = useState<'why' | 'confirm' | null>(null);
  const { limits, ask } = useTopUpLimits();
  const { isBusy, confirmFdDetails } = useTopUpConfirmation();
  const { state } = useTopUpStatus('SelectFDScreen');

  // Selecting and asking belong together: without ask, limits would have no entry for a new amount
  // and Proceed would stay inactive. The tiles and the drawer both go through here.
  const setSelectedAmount = (amount: number) => {
    select(amount);
    ask(amount);
  };
  useFocusEffect(() => {
    analytics.event('Page_ModifyFd', { flow: 'fd_topup' });
    analytics.event('Onboarding_Status', { page: 'ModifyFd', flow: 'fd_topup' });
    setSelectedAmount(topUp.FD_MINIMUM);
    // Fetches the balances, because a push notification may have opened this page before the home page has loaded them.
    balances.fetchIfNeeded();
  });

  // limits is keyed by the amount in rupees. An amount without an entry yields undefined, so the
  // limit of the previous amount doesn't stay on screen.
  const newLimit = selectedAmount === null ? undefined : limits[selectedAmount];
  // An amount outside the list gets a tile of its own. With the amounts 2,000 and 10,000, typing
  // 12,000 adds a third, selected tile, while typing 10,000 selects the existing one.
  const isTyped = selectedAmount !== null && !amounts.includes(selectedAmount);
  // Only a number counts as a known limit, so the button stays inactive without one even when the
  // customer has agreed.
  const canConfirm = selectedAmount !== null && typeof newLimit === 'number' && hasAgreed;
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Open a new FD"
      {...state}
      isLoading={isBusy || state.isLoading}
      footer={
        <>
          <TermsConsent
            isChecked={hasAgreed}
            onChecked={setHasAgreed}
            before="I agree to the "
            after=" of the fixed deposit"
            onOpen={openDepositTerms}
          />
          <VynButton
            text="Proceed"
            type={canConfirm ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => setSheet('confirm')}
          />
        </>
      }
    >
      <PageColumn isCentred>
        <NewLimit
          newLimit={newLimit}
          presentLimit={presentLimit}
          onRetry={() => selectedAmount !== null && ask(selectedAmount)}
        />
        <MultiplierNudge multiplier={CreditLimitIncreaseState.multiplier ?? undefined} />
        <SectionTitle
          title="Choose the FD amount"
          more={{ text: 'Why an FD?', onPress: () => setSheet('why') }}
        />
        <View style={styles.amounts}>
          {amounts.map((amount, index) => (
            <FdAmountSelector
              // The key contains the index, because two suggested amounts can be equal.
              key={`amount ${index + 1}`}
              amount={amount}
              isSelected={amount === selectedAmount}
              setSelected={setSelectedAmount}
              note={amount === RECOMMENDED ? 'Recommended' : undefined}
            />
          ))}
          {isTyped && <FdAmountSelector amount={selectedAmount} isSelected setSelected={setSelectedAmount} />}
        </View>
        <UnderlineButton text="Enter another amount" onPress={() => setIsTyping(true)} />
      </PageColumn>
      <FdCustomAmountDrawer
        isVisible={isTyping}
        closeModal={() => setIsTyping(false)}
        bounds={topUp}
        fdText="The more money you add, the higher your credit limit."
        onContinue={(typed) => {
          setIsTyping(false);
          // The conversion matters, because amounts.includes and the isSelected comparison would
          // not match a string with a number.
          setSelectedAmount(Number(typed));
        }}
      />
      <FixedDepositModal isVisible={sheet === 'why'} closeModal={() => setSheet(null)} />
      <ConfirmationModal
        isVisible={sheet === 'confirm'}
        closeModal={() => setSheet(null)}
        fdAmount={selectedAmount ?? 0}
        creditLimit={typeof newLimit === 'number' ? newLimit : 0}
        continueHandler={() => {
          setSheet(null);
          // Null is excluded here, because the 0 that the sheet receives instead is for display
          // and must not be confirmed.
          if (selectedAmount !== null) confirmFdDetails(selectedAmount);
        }}
      />
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  amounts: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.sm,
    rowGap: DIMENSIONS.SPACING.r,
  },
});
