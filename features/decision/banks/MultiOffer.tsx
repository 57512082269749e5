/*
 * Lists the offers of several banks as a radio group and lets the applicant accept one.
 * `useMultiOffer` holds the list, the selected index and the consent dialog, while this page draws
 * them and passes presses back. `LockFailureModal` stays mounted even when hidden, because its
 * effect compares each new list with the earlier one after an offer was chosen.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { VynButton } from '../../../ui/buttons/VynButton';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, IS_SMALL_PHONE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ConsentLine } from './ConsentLine';
import { LockFailureModal } from './LockFailureModal';
import { SoftOfferBanner } from './SoftOfferBanner';
import { ModalAction, TncModal } from './TncModal';
import { useMultiOffer } from './useMultiOffer';

/** Page with the offers of several banks. The applicant can accept one of them. */
export default function MultiOffer() {
  const navigation = useNavigation();
  // `choice` collects the remaining values of the hook, such as the state of the button and the
  // handlers of both dialogs.
  const { offersData, selectedOfferIndex, isBtnLoading, ...choice } = useMultiOffer({ navigation });

  // Runs again when `offersData` is a different array, even if its content is equal. The list must
  // therefore keep its identity between renders, or the page event would be repeated.
  // `LockFailureModal` relies on the same identity.
  useEffect(() => {
    const bankList = offersData.map((offer) => stringAt('bankCode', offer));
    EventLogger.pageEvent({ pageName: 'MultiOffer', bankList });
  }, [offersData]);

  // Presses on an offer are ignored while `isBtnLoading` is true, so the selection can't change
  // while a choice is being processed. The index is part of the React key, which keeps offers
  // apart if their `decisionId` is missing or repeated: two offers without one get the keys " 0"
  // and " 1".
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <ConsentLine onReadMore={() => choice.handleModalAction(ModalAction.OPEN)} />
          <VynButton text="Continue" type={choice.handleButtonState()} onPress={choice.confirmOffer} />
          <ContinueUPI />
        </>
      }
    >
      <ScrollView>
        <View style={styles.head}>
          {!IS_SMALL_PHONE && (
            <RoundIcon
              name="check"
              size={48}
              color={THEME.text_white}
              backgroundColor={THEME.state_success}
            />
          )}
          <PageTitle size="xl" fontStyle="bold" color="white">
            Congratulations!
          </PageTitle>
          <VynText color="white" style={styles.approved}>
            Your Metal Quorvel Credit Card is approved.
          </VynText>
        </View>
        <View style={styles.offers} accessibilityRole="radiogroup">
          <VynText size="xxs" fontStyle="bold" color="inactive" textAlign="left">
            CHOOSE YOUR OFFER
          </VynText>
          {offersData.map((offer, index) => (
            <SoftOfferBanner
              key={`${stringAt('decisionId', offer) ?? ''} ${index}`}
              data={offer}
              isSelected={index === selectedOfferIndex}
              onClick={() => isBtnLoading || choice.handlerForofferSelection(index)}
            />
          ))}
        </View>
      </ScrollView>
      <TncModal showModal={choice.showTncModal} handleModalAction={choice.handleModalAction} />
      <LockFailureModal
        lockedOfferError={choice.lockedOfferError}
        handelModalClose={choice.handelModalClose}
        offersData={offersData}
      />
    </Screen>
  );
}

/**
 * The header and the list are separate blocks: the header's background spans the full width, while
 * the offers are centered within the container width.
 */
const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    // Uses less space on small phones, so that a part of the second offer is visible.
    paddingVertical: IS_SMALL_PHONE ? DIMENSIONS.SPACING.s : DIMENSIONS.SPACING.l,
    backgroundColor: THEME.tabs_top_primary,
  },
  approved: { width: DIMENSIONS.CONTAINER_WIDTH },
  offers: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.m,
  },
});
