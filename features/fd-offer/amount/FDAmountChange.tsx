/*
 * Shows the current deposit with its credit limit and lets the applicant type another amount and
 * confirm it. The amount starts from the loaded offer and is held in `fdAmount`. Gaining focus or
 * typing an amount requests a price through `handleCalculateData`. The result isn't stored here:
 * rendering looks it up in `prices` under the current amount, so the limit on screen belongs to
 * the amount on screen. Confirming sends the change and then moves on to the status page.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { creditOffer, forgetDeposit } from '../../../shared/decision/offer/CreditOffer';
import { getMetalStatus } from '../../../shared/fd/depositFigures';
import { FdCustomAmountDrawer } from '../../../shared/fd/FdCustomAmountDrawer';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { MultiplierNudge } from '../../../shared/fd/MultiplierNudge';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MetalUnlocked } from '../MetalUnlocked';
import { needsCardHoldersOffer } from '../neededOffer';
import { changeDeposit } from '../price/changeDeposit';
import { cardHoldersOffer } from '../price/PricedOffer';
import { useConfirmation } from '../price/useConfirmation';
import { useFdPrices } from '../price/useFdPrices';

const pageName = 'FDAmountChange';

/** Lets the applicant change the amount of a deposit that is confirmed but not paid yet. */
function AmountChange() {
  const navigation = useNavigation();
  // A number when it comes from the offer, a string once the applicant has typed, and null without
  // an offer. Code that needs a number therefore converts it first, and null then becomes 0.
  const [fdAmount, setFdAmount] = useState<number | string | null>(
    () => creditOffer.getData()?.fdAmount ?? null,
  );
  const [isModalVisible, setIsModalVisible] = useState(false);
  // Separates a failed request from one that is still running. In both cases there is no price to
  // show, but only a failure offers a retry.
  const [hasNoPrice, setHasNoPrice] = useState(false);
  const { prices, priceOf } = useFdPrices({
    pageName,
    funcName: 'calculateFd',
    offer: cardHoldersOffer,
    canWait: true,
  });
  const { isBusy, confirm } = useConfirmation(pageName, 'Error in Service');

  // Has three outcomes. No price shows the retry option, a price without a limit or without
  // deposit bounds leads to the error page, and a complete price needs no action because rendering
  // picks it up from `prices`. A value of 0 counts as absent in these checks.
  async function handleCalculateData(amount: number): Promise<void> {
    // Clears an earlier failure first, so that a retry shows the placeholder again.
    setHasNoPrice(false);
    const price = await priceOf(amount);
    // The request may end after the applicant has moved to another page. The error page therefore
    // opens through `whenFocused` and not directly.
    if (!price) setHasNoPrice(true);
    else if (!price.creditLimit || !price.minFdAmount || !price.maxFdAmount)
      navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
  }
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    handleCalculateData(Number(fdAmount));
  });
  // Passes `typed` on directly. `setFdAmount` takes effect only with the next render, so reading
  // `fdAmount` here would request the price of the previous amount.
  const onContinueHandler = (typed: string) => {
    setFdAmount(typed);
    setIsModalVisible(false);
    handleCalculateData(Number(typed));
  };

  // Hands the separate steps of the confirmation to `confirm`, which also supplies the `isBusy`
  // flag that blocks going back.
  const confirmFdAmount = () =>
    confirm({
      // Sends the amount as it is held, so a typed amount goes out as a string.
      send: () => changeDeposit(fdAmount),
      // Reduces the answer to a yes or nothing: a limit for this amount gives true, while a
      // missing limit or 0 gives undefined.
      find: async () => ((await cardHoldersOffer().limitFor(Number(fdAmount))) ? true : undefined),
      keep: forgetDeposit,
      goOn: () => navigation.navigate('StatusScreen'),
    });
  // Returns true even while busy. The back press then counts as handled, and the system doesn't
  // close the page during a confirmation.
  const goBack = () => {
    if (!isBusy) navigation.goBack();
    return true;
  };

  // Converting the amount makes different spellings find the same entry: "025000" and 25000 both
  // look up 25000. The result is undefined until the price has arrived.
  const price = prices[Number(fdAmount)];
  // `MetalUnlocked` has the amount as its key, so it starts afresh for each new amount instead of
  // keeping its state from the last one.
  return (
    <Screen
      navigation={navigation}
      onBackPress={goBack}
      isLoading={isBusy}
      footer={<VynButton text="Confirm FD Amount" onPress={confirmFdAmount} />}
    >
      <CommonHeader text="Change your FD Amount" onBackPress={goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.block}>
          <VynText color={THEME.text_body_main}>Fixed Deposit Amount</VynText>
          <Touchable
            label="Change your FD Amount"
            onPress={() => setIsModalVisible(true)}
            style={styles.amount}
          >
            <MoneyComp amount={fdAmount} size="xl" />
            <Icon name="edit" size={20} color={THEME.waitlist_blue} />
          </Touchable>
          <MetalUnlocked
            key={fdAmount}
            isDrawer
            isMetalUnlocked={getMetalStatus({ amount: fdAmount, forAmt: true })}
          />
        </View>
        <DashedLine style={styles.rule} />
        <View style={styles.block}>
          <VynText color={THEME.text_body_main}>Approved Credit Card Limit</VynText>
          <QueryContent
            what="your new limit"
            hasFailed={hasNoPrice}
            onRetry={() => handleCalculateData(Number(fdAmount))}
            placeholder={<Skeleton style={styles.limit} />}
          >
            {price?.creditLimit ? (
              <>
                <MoneyComp amount={price.creditLimit} size="xl" />
                <MultiplierNudge multiplier={price.multiplier} maxMultiplier={price.maxMultiplier} />
              </>
            ) : null}
          </QueryContent>
        </View>
        <BrandAndBankContainer
          bankLogoSize={{ width: 80, height: 40 }}
          brandLogoSize={{ width: 50, height: 40 }}
        />
      </ScrollView>
      <FdCustomAmountDrawer
        isVisible={isModalVisible}
        closeModal={() => setIsModalVisible(false)}
        onContinue={onContinueHandler}
        fdAmount={fdAmount}
        bounds={FdDetailsState.config.onboarding}
      />
    </Screen>
  );
}

/**
 * The page reads the offer on its first render, so it is wrapped with the offer that it needs.
 */
const FDAmountChange = forApplicants(AmountChange, needsCardHoldersOffer);
export default FDAmountChange;

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  block: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  amount: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm, minHeight: 44 },
  rule: { alignSelf: 'stretch' },
  limit: { width: '60%', height: 35 },
});
